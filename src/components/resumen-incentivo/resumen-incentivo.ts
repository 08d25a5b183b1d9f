import { Component, Directive, inject, Input, OnInit } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { ChanceDto, RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { Pierna } from 'src/services/apuestas/piernas';
import { ResumenChanceProvider } from 'src/services/apuestas/resumen-chance';
import { ventaChance } from 'src/services/apuestas/solicitud-chance';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { Ventas } from 'src/services/ventas';
import { filasIncentivo, reciboIncentivo } from './filas-incentivo';

const SIN_TEXTOS = { exito: 0, juego: 0, chance: 0, iva: 0 };

/** The template of every page that extends `ResumenIncentivo`. */
@Component({
  selector: 'kx-resumen-incentivo',
  imports: [FilasComponent, ResumenComponent],
  templateUrl: './resumen-incentivo.html',
  host: { class: 'con-pie' },
})
export class ResumenIncentivoComponent {
  @Input({ required: true }) pagina!: ResumenIncentivo;
}

/**
 * The base class for the summary of an incentive game, which is sold together with a Chance bet. A page shows
 * `<kx-resumen-incentivo [pagina]="this" />`.
 */
@Directive()
export abstract class ResumenIncentivo extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly resumenChanceProvider = inject(ResumenChanceProvider);
  private readonly ventas = inject(Ventas);
  /** The page to show after the back end rejects the sale. */
  protected abstract readonly trasRechazo: 'volver' | 'inicio';

  @Input({ required: true }) chanceDto!: ChanceDto;
  /** The bet on the incentive game, with its price in `apuesta.valor`. */
  @Input({ required: true }) pierna!: Pierna;

  textos = porNombre(SIN_TEXTOS);
  filas!: Record<'juego' | 'chance' | 'total', Fila[]>;

  ngOnInit(): void {
    this.filas = filasIncentivo(this.chanceDto, this.pierna);
  }

  ionViewWillEnter(): void {
    const cargar = async () => {
      this.textos = await this.mensajes.textos(this.pierna.juego.textosResumen);
    };
    void this.intentar(cargar);
  }

  pagar(): void {
    const { chanceDto, pierna } = this;
    void this.ventas.vender(this, {
      solicitud: () => ventaChance(chanceDto, { pierna }),
      mismoLugar: true,
      vender: (venta) => this.resumenChanceProvider.realizarChance(venta),
      recibo: (respuesta: RespuestaVentaJuego) =>
        this.alertaProvider.funConfirTransaccionModal(
          reciboIncentivo(chanceDto, pierna, respuesta, this.textos.exito.mensaje),
        ),
      trasRechazo: this.trasRechazo,
    });
  }
}
