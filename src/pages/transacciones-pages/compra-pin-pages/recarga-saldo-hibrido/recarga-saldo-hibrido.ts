/*
 * Runs a top-up whose limits, payment methods, links and default gateway come from the back end.
 * The shared component drives it through `camino`, whose callbacks read this page's fields only
 * when called, so they see what `cargarMedios` stored and the method chosen at that moment.
 * `caminoMedio` turns that choice into a consent question and a payment function. The terms and
 * the blocked-IP message load separately in `ngOnInit`, so they can arrive before or after the
 * payment methods.
 */
import { Component, inject, OnInit } from '@angular/core';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import {
  CaminoRecarga,
  RecargaPasarelaComponent,
} from 'src/components/recarga-pasarela/recarga-pasarela';
import { constantesProviders } from 'src/nucleo/constantes';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { AperturaPasarela, conIds } from 'src/services/pasarelas/apertura-pasarela';
import { FORMAS_GLIC } from 'src/services/pasarelas/formulario-glic';
import { PagoGlic } from 'src/services/pasarelas/pago-glic';
import { PagoP2p } from 'src/services/pasarelas/pago-p2p';
import { PagoPorWompi } from 'src/services/pasarelas/pago-wompi';
import { PasarelaContex } from 'src/services/pasarelas/pasarelas';
import {
  RecargaSaldoGlicDto,
  RespuestaPasarelaHibrida,
  TransaccionesPasarelas,
} from 'src/services/pasarelas/transacciones-pasarelas';
import { numeroDe } from 'src/services/precio';
import { enlacesDe } from './enlaces';

type Medio = RespuestaPasarelaHibrida['mediosPago'][number];

/** The consent and the payment of one gateway. */
type CaminoMedio = Pick<CaminoRecarga, 'pagar'> & { pregunta?: number };

const { SUBPRODUCTO_COMPRA_PIN_WOMPI, WOMPI } = constantesProviders;
/**
 * Matched against a method's `codigoPasarela`. A match selects `conTarjeta`, whatever the default
 * gateway is.
 */
const TARJETA_GLIC = '003';
/** On a phone, the in-app browser has a return button. In a browser, a loading screen covers the return. */
const VISITA = { conRetorno: true, conPantallaDeVuelta: true };

/** Tops up the wallet through different gateways. The chosen payment method decides which one. */
@Component({
  selector: 'page-recarga-saldo-hibrido',
  imports: [EnlacePoliticaComponent, RecargaPasarelaComponent],
  templateUrl: './recarga-saldo-hibrido.html',
  styles: `
    .enlaces {
      display: flex;
      flex-wrap: wrap;
      gap: var(--e3) var(--e4);
    }
  `,
})
export class RecargaSaldoHibridoPage extends PaginaBase implements OnInit {
  private readonly aperturaPasarela = inject(AperturaPasarela);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly pagoGlic = inject(PagoGlic);
  private readonly pagoP2p = inject(PagoP2p);
  private readonly pagoPorWompi = inject(PagoPorWompi);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  mediosPago: Medio[] = [];
  medioSeleccionado?: Medio;
  enlaces: ReturnType<typeof enlacesDe> = [];
  mensajeTopeMinimo = '';
  private urlTyC = '';
  private mensajeBloqueoConsultaIp?: string;
  /** The gateway for payment methods that don't have their own. */
  private pasarela?: PasarelaContex;

  readonly camino: CaminoRecarga = {
    limites: { minimo: 0 },
    abrir: (pagina) => this.cargarMedios(pagina),
    ip: 'alPagar',
    // An empty message counts as no message, the same as one that hasn't loaded yet.
    ipBloqueada: () => this.mensajeBloqueoConsultaIp || undefined,
    pregunta: () => this.caminoMedio?.pregunta,
    ventana: 'ConfirmarCodigoVerificacionGlicPage',
    // The path is looked up again at payment time, so the method chosen last decides. Without a
    // path nothing is charged, and the customer only gets a notice.
    pagar: async (recarga, pagina) =>
      this.caminoMedio
        ? this.caminoMedio.pagar(recarga, pagina)
        : void this.alertaProvider.informacion({}),
    tituloCorreo: 'Confirmación de e-mail',
    sufijo: 'SaldoHibrido',
    condiciones: () => this.urlTyC,
  };

  /**
   * A gateway without an entry here leaves `caminoMedio` undefined, so `pagar` stops at the
   * notice.
   */
  private readonly caminos: Partial<Record<PasarelaContex, CaminoMedio>> = {
    GLIC: {
      pregunta: 52,
      pagar: ({ valor, ip }, pagina) => this.pagarPorGlic(pagina, valor, 'PSE', ip),
    },
    // This gateway has no `pregunta`, because `PagoPorWompi` asks for the consent itself.
    WOMPI: {
      pagar: ({ valor, ip, correo }, pagina) =>
        this.pagoPorWompi.pagar(pagina, {
          valor,
          ip,
          correo,
          subproductoId: SUBPRODUCTO_COMPRA_PIN_WOMPI,
          tipoRegistro: WOMPI,
        }),
    },
    P2P: {
      pregunta: 55,
      pagar: (recarga, pagina) => this.pagoP2p.recargar(pagina, recarga, VISITA),
    },
  };
  private readonly conTarjeta: CaminoMedio = {
    pregunta: 52,
    pagar: ({ valor, ip }, pagina) => {
      // The name decides the kind of card: one that contains `Débito`, with that capital and
      // accent, is sent as `DEBITO`, and any other as `CREDITO`.
      const esDebito = this.medioSeleccionado?.nombre.includes('Débito');
      return this.pagarPorGlic(pagina, valor, esDebito ? 'DEBITO' : 'CREDITO', ip);
    },
  };

  ngOnInit(): void {
    const cargarTextos = async () => {
      const textos = await this.mensajes.textos({ condiciones: 263, ipBloqueada: 264 });
      this.urlTyC = textos.condiciones.mensaje;
      this.mensajeBloqueoConsultaIp = textos.ipBloqueada.mensaje;
    };
    void this.intentar(cargarTextos, { alCerrar: () => this.navCtrl.pop() });
  }

  /**
   * The card code is checked before the default gateway. With WOMPI as the default, a method with
   * code `003` still goes to GLIC, while the other methods go to WOMPI.
   */
  private get caminoMedio(): CaminoMedio | undefined {
    if (this.medioSeleccionado?.codigoPasarela === TARJETA_GLIC) return this.conTarjeta;
    return this.pasarela && this.caminos[this.pasarela];
  }

  private async cargarMedios(pagina: PaginaBase) {
    const respuesta = await this.aperturaPasarela.abrir(
      pagina,
      async (lugar) => {
        const abierta = await this.transaccionesPasarelas.funInicializarPasarelaHibrida(lugar);
        // The result of `conIds` is spread last, so its fields replace those of the same name in
        // the outer answer.
        return { ...abierta, ...conIds(abierta.glicResponse) };
      },
      { alCerrar: () => this.navCtrl.pop() },
    );
    // Without an answer, the limits, methods and gateway keep their earlier values.
    if (!respuesta) return undefined;
    const { topeMinimo, topeMaximo, pasarela } = respuesta;
    // A missing minimum becomes 0, which also leaves the message below empty. A minimum of 5000
    // gives "La recarga debe ser mínimo de $ 5000".
    const minimo = numeroDe(topeMinimo) ?? 0;
    this.camino.limites = { minimo, maximo: numeroDe(topeMaximo) };
    this.mensajeTopeMinimo = minimo ? `La recarga debe ser mínimo de $ ${minimo}` : '';
    this.mediosPago = respuesta.mediosPago ?? [];
    // An empty list doesn't end the opening: after the notice, the links and the gateway are still
    // stored and the answer is returned.
    if (!this.mediosPago.length) void this.alertaProvider.informacion({});
    this.enlaces = enlacesDe(pasarela, respuesta.mensajesParametrizables);
    this.pasarela = pasarela;
    return respuesta;
  }

  private pagarPorGlic(
    pagina: PaginaBase,
    valor: number,
    medioPago: RecargaSaldoGlicDto['medioPago'],
    direccionIp?: string,
  ): Promise<void> {
    return this.pagoGlic.recargar(
      pagina,
      { valor, medioPago, direccionIp },
      {
        ...VISITA,
        forma: FORMAS_GLIC[medioPago === 'PSE' ? 'pse' : 'tarjeta'],
        primeraOculta: true,
      },
    );
  }
}
