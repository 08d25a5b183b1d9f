import { Component, inject, Input, OnInit } from '@angular/core';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { EnlacesJuegoComponent } from 'src/components/enlaces-juego/enlaces-juego';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { ProductoOrbela, SignoOrbela, Sorteo } from 'src/services/apuestas/juegos-registros';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { reparoAutomatico, reparoManual, TEXTOS } from './reglas';
import { TarjetaApuestaComponent } from './tarjeta-apuesta';
import { AMBOS_SORTEOS, Apuesta, tiqueteAutomatico, tiqueteManual } from './tiquete';

const NO_SE_VENDE = 'Este tiquete no se puede vender. Revisa sus números, sus signos y su valor.';
const LUGARES = [1, 2, 3, 4];
const nueva = (lugar: number): Apuesta => ({ lugar, numero: '', valor: '' });

/** The form for an Orbela ticket: up to four numbers with their signs, or one number that the game chooses. */
@Component({
  selector: 'page-orbela',
  imports: [
    EnlacesJuegoComponent,
    FORMULARIO,
    IonButton,
    IonSegment,
    IonSegmentButton,
    TarjetaApuestaComponent,
  ],
  templateUrl: './orbela.html',
})
export class OrbelaPage extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);

  /** The game has only one product. */
  @Input() listadoSubProductos?: ProductoOrbela;
  @Input() listadoSorteos: Sorteo[] = [];
  @Input() listadoSignos: SignoOrbela[] = [];

  textos = porNombre(TEXTOS);
  automatica = false;
  /** The draws for a manual ticket, including both draws together. */
  sorteosManuales: Sorteo[] = [];
  varSorteo?: Sorteo;
  /** The bets on the page, sorted by their place. The first one can't be removed. */
  apuestas = [nueva(1)];
  /** The amount for an automatic ticket. */
  valorAutomatico = '';
  conAnadir = true;

  /** The page needs the limits for the amounts, which are configured texts. */
  override async puedeEntrar(): Promise<boolean> {
    // When the customer comes back from the summary, the texts are already loaded.
    if (this.textos.maximoTiquete.mensaje) return true;
    try {
      this.textos = await this.mensajes.textos(TEXTOS);
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
    const { maximoTiquete } = this.textos;
    if (!maximoTiquete.mensaje) void this.alertaProvider.informacion({});
    return !!maximoTiquete.mensaje;
  }

  ngOnInit(): void {
    const sorteos = this.listadoSorteos;
    this.sorteosManuales = sorteos.length > 1 ? [...sorteos, AMBOS_SORTEOS] : sorteos;
  }

  funEsAutomatico(automatica: boolean): void {
    this.automatica = automatica;
    this.varSorteo = undefined;
    this.apuestas = [nueva(1), ...this.apuestas.slice(1)];
    this.valorAutomatico = '';
    this.conAnadir = false;
  }

  funElegirSorteo(sorteo: Sorteo): void {
    this.varSorteo = sorteo;
    this.conAnadir = true;
  }

  /** Adds an empty bet at the first free place. */
  funAnadirApuesta({ form }: NgForm): void {
    const libre = LUGARES.find((lugar) => !this.apuestas.some((otra) => otra.lugar === lugar));
    if (!libre) return;
    this.apuestas = [...this.apuestas, nueva(libre)].sort((una, otra) => una.lugar - otra.lugar);
    // Shows the missing fields at once, also those of the new bet.
    setTimeout(() => form.markAllAsTouched());
  }

  funBorrarApuesta(apuesta: Apuesta): void {
    this.apuestas = this.apuestas.filter((otra) => otra !== apuesta);
    this.conAnadir = true;
  }

  funContinuar(): void {
    const { listadoSubProductos: producto, varSorteo, automatica, apuestas, textos } = this;
    if (!producto || !varSorteo) return;
    const sorteos = varSorteo === AMBOS_SORTEOS ? this.listadoSorteos.slice(0, 2) : [varSorteo];
    const tiquete = automatica
      ? tiqueteAutomatico(this.valorAutomatico, { producto, sorteos })
      : tiqueteManual(apuestas, { producto, sorteos });
    const reparo = automatica
      ? reparoAutomatico(tiquete.valor, textos)
      : reparoManual(apuestas, tiquete.valor, textos);
    if (reparo !== undefined)
      void this.alertaProvider.informacion({ mensaje: reparo || NO_SE_VENDE });
    else void this.paso(() => this.navCtrl.push('ResumenOrbelaPage', { tiquete }));
  }
}
