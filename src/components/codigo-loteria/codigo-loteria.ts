import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import {
  CODIGO_DE_ENVIO,
  OpcionesCodigo,
  PasoCodigoComponent,
} from 'src/components/paso-codigo/paso-codigo';
import { LoteriaDto, LoteriaProvider } from 'src/services/apuestas/loteria';
import { ventaLoteria } from 'src/services/apuestas/venta-loteria';
import { PaginaBase } from 'src/services/pagina-base';
import { Ventas } from 'src/services/ventas';
import { reciboConCodigo } from './recibo-con-codigo';

/**
 * Asks for the one-time code that confirms a bet. After a correct code, the app buys the lottery ticket in
 * `loteriaDto`. Only Bis Acierto uses this component today, without a ticket. The back end has no operation
 * for its bets, so a notice says that the bet can't be placed.
 */
@Component({
  selector: 'modulo-codigo-verificacion',
  imports: [PasoCodigoComponent],
  template: `
    <kx-paso-codigo [opciones]="opciones" (seguir)="funConfirmarCodigoVerificacion()" />
  `,
})
export class ModuloCodigoLoteriaComponent extends PaginaBase implements OnInit {
  private readonly loteriaProvider = inject(LoteriaProvider);
  private readonly ventas = inject(Ventas);
  @ViewChild(PasoCodigoComponent) private codigo!: PasoCodigoComponent;

  @Input() loteriaDto?: LoteriaDto;
  opciones!: OpcionesCodigo;

  ngOnInit(): void {
    // Without a ticket, the first code is only sent when the customer taps the link for a new code.
    const conEnvio = !!this.loteriaDto;
    this.opciones = {
      ...CODIGO_DE_ENVIO,
      tipoRegistro: 'LOT',
      texto: 121,
      enUnCampo: 'codigo',
      conEnvio,
      exigeCompleto: true,
    };
  }

  funConfirmarCodigoVerificacion(): void {
    void this.paso(async () => {
      if (!(await this.codigo.comprobar())) return;
      if (this.loteriaDto) return this.realizarLoteria(this.loteriaDto);
      void this.alertaProvider.alerta({
        mensaje: 'Por ahora no podemos registrar esta apuesta. No descontamos nada de tu saldo.',
      });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private realizarLoteria(billete: LoteriaDto): Promise<void> {
    return this.ventas.vender(this, {
      solicitud: () => ventaLoteria(billete),
      vender: (venta) => this.loteriaProvider.realizarLoteria(venta),
      recibo: (respuesta) =>
        this.alertaProvider.funConfirTransaccionModal(reciboConCodigo(billete, respuesta)),
      trasRechazo: 'quedarse',
    });
  }
}
