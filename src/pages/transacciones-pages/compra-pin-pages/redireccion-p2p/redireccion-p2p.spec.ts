/*
 * Checks when the iframe page moves on to the summary and which addresses it lets in. The page is
 * created directly in an injection context, without rendering, so `ngOnInit` doesn't run and the
 * tests set the inputs and call the methods themselves.
 */
import { TestBed } from '@angular/core/testing';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { RedireccionP2PPage } from './redireccion-p2p';

describe('the frame of the gateway', () => {
  const push = vi.fn();
  const marco = (location: unknown) =>
    ({
      get contentWindow() {
        if (!location) throw new DOMException('Blocked a frame', 'SecurityError');
        return { location };
      },
    }) as HTMLIFrameElement;

  function abrir(): RedireccionP2PPage {
    TestBed.configureTestingModule({
      providers: [
        { provide: NavController, useValue: { push } },
        ...[ModalController, AlertaProvider, CerrarSesionProvider].map((provide) => ({
          provide,
          useValue: {},
        })),
      ],
    });
    const pagina = TestBed.runInInjectionContext(() => new RedireccionP2PPage());
    pagina.transaccionId = 900_000_001;
    return pagina;
  }

  it('opens the summary only after the gateway has returned to the app', () => {
    // Three loads follow each other: a blocked frame, an app address that isn't the return
    // address, and the return address. Only the last one may open the summary.
    const pagina = abrir();
    pagina.funValidarRedireccion(marco(undefined));
    pagina.funValidarRedireccion(marco({ href: 'https://app/#/inicio' }));
    expect(push).not.toHaveBeenCalled();
    pagina.funValidarRedireccion(marco({ href: 'https://app/#/ingresar-numero' }));
    expect(push).toHaveBeenCalledExactlyOnceWith('ResumenCompraPinP2pPage', {
      pago: expect.objectContaining({ id: 900_000_001 }),
    });
  });

  it.each([
    ['https://pagos.ejemplo.co/1', true],
    ['javascript:alert(1)', false],
  ])('can open %s: %s', (direccion, entra) => {
    const pagina = abrir();
    pagina.processUrl = direccion;
    expect(pagina.puedeEntrar()).toBe(entra);
  });
});
