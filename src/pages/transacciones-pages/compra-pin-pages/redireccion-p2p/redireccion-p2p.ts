/*
 * Keeps a payment page in an iframe and checks its address after each load. While the frame shows
 * another origin, the address can't be read and the page keeps waiting. Once the return address
 * appears, it starts the payment record and opens its summary.
 */
import { Component, inject, Input, OnDestroy, OnInit } from '@angular/core';
import { DomSanitizer, SafeResourceUrl } from '@angular/platform-browser';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { empezarPago } from 'src/nucleo/pagos';
import { Cargando } from 'src/plataforma/cargando';
import { esDireccionWeb } from 'src/plataforma/navegador-interno';
import { PaginaBase } from 'src/services/pagina-base';
import { resumenDelPago } from 'src/services/pasarelas/pasarelas';

/**
 * Shows PlacetoPay's page in an iframe until it returns to the app. No page opens it today:
 * `visita-pasarela.ts` opens the gateway.
 */
@Component({
  selector: 'page-redireccion-p2p',
  template: `<iframe
    id="placeToPay"
    title="Place to Pay"
    #marco
    [src]="pagina"
    (load)="funValidarRedireccion(marco)"
  ></iframe>`,
  styles: `
    iframe {
      width: 100%;
      height: 100%;
      border: 0;
    }
  `,
})
export class RedireccionP2PPage extends PaginaBase implements OnInit, OnDestroy {
  static readonly necesita = ['transaccionId', 'processUrl'];
  private readonly cargando = inject(Cargando);
  private readonly sanitizer = inject(DomSanitizer);

  @Input() transaccionId!: Id;
  @Input() processUrl!: string;

  pagina?: SafeResourceUrl;
  /**
   * Appears as soon as the page is constructed, so `cargando` must be declared above it.
   */
  private readonly indicador = this.cargando.mostrar('Redireccionando, por favor espera...');

  override puedeEntrar(): boolean {
    return esDireccionWeb(this.processUrl);
  }

  ngOnInit(): void {
    // Angular rejects a plain string as an iframe's source, so this skips its check. The only test
    // of the address in this class is `puedeEntrar`, which refuses `javascript:` addresses, for
    // example.
    this.pagina = this.sanitizer.bypassSecurityTrustResourceUrl(this.processUrl);
  }

  ngOnDestroy(): void {
    // Needed when the customer leaves before the first load.
    this.cargando.ocultar(this.indicador);
  }

  funValidarRedireccion(marco: HTMLIFrameElement): void {
    // Comes before the address check, so the gateway's own page also removes the loading screen.
    this.cargando.ocultar(this.indicador);
    if (!direccionDe(marco).includes(constantesProviders.URL_RETORNO_P2P)) return;
    const pago = empezarPago(this.transaccionId, 'P2P');
    void this.navCtrl.push(resumenDelPago(pago), { pago });
  }
}

/** Browsers block access to the address while the iframe shows a page of the gateway. */
function direccionDe(marco: HTMLIFrameElement): string {
  try {
    return marco.contentWindow?.location.href ?? '';
  } catch {
    return '';
  }
}
