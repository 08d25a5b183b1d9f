/*
 * Shows the rows of the sale that the form has prepared, and supplies the receipt for the answer
 * to that sale. The rows are computed once, while the texts are requested whenever the page is
 * entered. One of these texts becomes the title of the receipt.
 */
import { Component, inject, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { BONIMAS } from 'src/services/apuestas/boni-mas';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { PaginaResumenJuego } from 'src/services/apuestas/pagina-resumen-juego';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { Fila } from 'src/services/recibo';
import { filasBonimas, reciboBonimas } from './filas-boni-mas';

/**
 * The keys become the properties of `textos`, so `recibo` depends on the name `exito`.
 */
const TEXTOS = { exito: 103, iva: 90, encabezado: 91 };

/** Shows a Bonimas bet with its price before the customer pays for it. */
@Component({
  selector: 'page-resumen-boni-mas',
  imports: [ResumenComponent],
  templateUrl: './resumen-boni-mas.html',
})
export class ResumenBonimasPage extends PaginaResumenJuego implements OnInit {
  static readonly necesita = ['venta'];
  private readonly mensajes = inject(MensajesParametrizables);
  override readonly juego = BONIMAS;

  /**
   * Gives `textos` its properties before the answer arrives, so that `textos.exito` can be read
   * even if the request fails.
   */
  textos = porNombre(TEXTOS);
  lineas: Fila[] = [];

  ngOnInit(): void {
    this.lineas = filasBonimas(this.venta);
  }

  /**
   * Ionic calls this before each entry, also when the customer comes back to the page.
   */
  ionViewWillEnter(): void {
    const cargar = async () => {
      this.textos = await this.mensajes.textos(TEXTOS);
    };
    void this.intentar(cargar);
  }

  protected override recibo(respuesta: RespuestaVentaJuego): Promise<void> {
    const { mensaje } = this.textos.exito;
    return this.alertaProvider.funConfirTransaccionModal(
      reciboBonimas(this.venta, respuesta, mensaje),
    );
  }
}
