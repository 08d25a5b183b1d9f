/*
 * Shows the rows of a giro and sends it, with or without a verification code. Initialization
 * settles which giro is used and builds the rows; if `validaTrans` is set, it also starts the
 * sending without waiting for a tap. `funEnviar` passes the amount and a callback to `pagar`, and
 * that callback, `enviar`, charges the giro and then opens the confirmation page.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { CODIGO_DE_ENVIO, OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { constantesProviders } from 'src/nucleo/constantes';
import { ResumenConMedio } from 'src/services/compras/resumen-con-medio';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { ResumenGiroProvider } from 'src/services/giros/resumen-giro';
import { solicitudSinDeclarar, sumaConceptos } from 'src/services/giros/solicitud-giro';
import { Fila } from 'src/services/recibo';
import { Saldo } from 'src/services/saldo';
import { quedarseEn } from 'src/services/ventas';
import { datosRecibo, filasResumen } from './giro-enviado';

/** Shows the giro and sends it. This is the last page when a giro is entered on separate pages. */
@Component({
  selector: 'page-resumen-giro',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      conMenu
      imagen="assets/imgs/logo_quenda.png"
      encabezado="Giros"
      subtitulo="Resumen de Giro"
      boton="Enviar"
      botonCancelar="Atrás"
      [titulo]="saldo.comoTitulo"
      [lineas]="lineas"
      [codigo]="validaTrans ? undefined : codigo"
      (aceptar)="funEnviar($event)"
      (cancelar)="funGoBack()"
    />
  `,
})
export class ResumenGiroPage extends ResumenConMedio<GiroEnvioDto> implements OnInit {
  static readonly necesita = [['objGiroEnvioDto', 'datosR']];
  private readonly resumenGiroProvider = inject(ResumenGiroProvider);

  @Input() objGiroEnvioDto!: GiroEnvioDto;

  readonly saldo = inject(Saldo);
  lineas: Fila[] = [];
  readonly codigo: OpcionesCodigo = {
    ...CODIGO_DE_ENVIO,
    tipoRegistro: constantesProviders.GIRO,
    enlace: '¡Pide otro código de verificación!',
    // Only the back end checks the code, so one character is enough to enable the button.
    minimo: 1,
  };

  ngOnInit(): void {
    // `datosR` takes precedence over the input. This must come first, because both the rows and
    // `funEnviar` read `objGiroEnvioDto`.
    if (this.datosR) this.objGiroEnvioDto = this.datosR;
    this.lineas = filasResumen(this.objGiroEnvioDto);
    // The template offers no code step when `validaTrans` is set, so the argument is `false` here.
    if (this.validaTrans) this.funEnviar(false);
  }

  funEnviar(conCodigo: boolean): void {
    const giro = this.objGiroEnvioDto;
    // The giro is read once, so the amount given to `pagar` and the giro that is sent belong
    // together even if the input changes in between.
    void this.paso(() => this.pagar(conCodigo, sumaConceptos(giro), giro, () => this.enviar(giro)));
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private enviar(giro: GiroEnvioDto): Promise<void> {
    return this.cobrar({
      nombre: 'giro',
      solicitud: () => solicitudSinDeclarar(giro),
      vender: (solicitud) => this.resumenGiroProvider.funEnviarGiro(solicitud),
      // Only the balance and the cross-sale come from the answer. The other receipt data is taken
      // from the giro that was sent.
      recibo: ({ saldoActual, ventaCruzada }) =>
        quedarseEn(this, 'ConfirmacionGiroPage', {
          datos: datosRecibo(giro, saldoActual),
          ventaCruzada,
        }),
      trasRechazo: 'quedarse',
    });
  }
}
