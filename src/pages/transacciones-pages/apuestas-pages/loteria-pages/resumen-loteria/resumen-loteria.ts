/*
 * Runs the last step of a lottery sale. The rows come straight from the ticket when the page
 * opens, and the tax note follows once its text has been loaded. To sell, the page gives `Ventas`
 * a set of callbacks: one builds the request, one sends it and one turns the response into a
 * receipt.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { LoteriaDto, LoteriaProvider } from 'src/services/apuestas/loteria';
import { ventaLoteria } from 'src/services/apuestas/venta-loteria';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { Ventas } from 'src/services/ventas';
import { filasLoteria, reciboLoteria } from './filas-loteria';

/** Shows the chosen fractions of a lottery ticket with their price before the customer pays for them. */
@Component({
  selector: 'page-resumen-loteria',
  imports: [ResumenComponent],
  templateUrl: './resumen-loteria.html',
})
export class ResumenLoteriaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['loteriaDto'];
  private readonly loteriaProvider = inject(LoteriaProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly ventas = inject(Ventas);

  @Input({ required: true }) loteriaDto!: LoteriaDto;
  lineas: Fila[] = [];
  mensajeIva = '';

  ngOnInit(): void {
    this.lineas = filasLoteria(this.loteriaDto);
    // The rows don't wait for this request. Until it succeeds, `mensajeIva` stays empty.
    const cargar = async () => {
      this.mensajeIva = (await this.mensajes.textos({ iva: 149 })).iva.mensaje;
    };
    void this.intentar(cargar);
  }

  realizarLoteria(): void {
    // Held in a constant so that the request and the receipt use the same ticket, even if the
    // input is replaced during the sale.
    const { loteriaDto } = this;
    void this.ventas.vender(this, {
      solicitud: () => ventaLoteria(loteriaDto),
      mismoLugar: true,
      vender: (venta) => this.loteriaProvider.realizarLoteria(venta),
      recibo: (respuesta) =>
        this.alertaProvider.funConfirTransaccionModal(reciboLoteria(loteriaDto, respuesta)),
      trasRechazo: 'volver',
    });
  }
}
