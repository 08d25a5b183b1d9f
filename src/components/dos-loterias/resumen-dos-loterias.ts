import { Component, Directive, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { JuegoDosLoterias } from 'src/services/apuestas/dos-loterias';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { PaginaResumenJuego } from 'src/services/apuestas/pagina-resumen-juego';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { Fila } from 'src/services/recibo';
import { filasDosLoterias, reciboDosLoterias } from './filas-dos-loterias';

const numeros = (recuerda: number) => ({ iva: 90, encabezado: 91, recuerda, titulo: 149 });

/** The template of every page that extends `ResumenDosLoterias`. */
@Component({
  selector: 'kx-resumen-dos-loterias',
  imports: [ResumenComponent],
  templateUrl: './resumen-dos-loterias.html',
  host: { class: 'con-pie' },
})
export class ResumenDosLoteriasComponent {
  @Input({ required: true }) pagina!: ResumenDosLoterias;
}

/**
 * The base class for the summary of a Chance bet on two lotteries. A page adds the record of its game and
 * shows `<kx-resumen-dos-loterias [pagina]="this" />`.
 */
@Directive()
export abstract class ResumenDosLoterias extends PaginaResumenJuego implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  abstract override readonly juego: JuegoDosLoterias;

  textos = porNombre(numeros(0));

  lineas: Fila[] = [];

  ngOnInit(): void {
    this.lineas = filasDosLoterias(this.juego, this.venta);
  }

  ionViewWillEnter(): void {
    const cargar = async () => {
      this.textos = await this.mensajes.textos(numeros(this.juego.recuerda));
    };
    void this.intentar(cargar);
  }

  protected override recibo(respuesta: RespuestaVentaJuego): Promise<void> {
    const { mensaje } = this.textos.titulo;
    return this.alertaProvider.funConfirTransaccionModal2(
      reciboDosLoterias(this.juego, this.venta, respuesta, mensaje),
    );
  }
}
