import { inject, Injectable, NgZone } from '@angular/core';
import { Pilas } from './navegacion';

export const PETICION_EN_CURSO = 'Realizando petición, por favor espera...';
/** By then a press that was no tap has brought no click, and won't any more. */
const ESPERA_CLIC = 400;

export interface Indicador {
  texto: string;
  autores: Element[];
}

/**
 * The loading overlays asked for, latest on top; the app component draws the top one.
 * Each covers only the page that it was asked for: who has left that page waits no longer.
 *
 * A tap moves the focus before it clicks. The field that is left may ask the back end
 * something at once, so an overlay waits until the tap has reached what it was meant for.
 */
@Injectable({ providedIn: 'root' })
export class Cargando {
  private readonly zona = inject(NgZone);
  private readonly pilas = inject(Pilas);
  private indicadores: Indicador[] = [];
  /** A press that found the screen free is still under way. */
  private pulsando = false;
  private reloj?: ReturnType<typeof setTimeout>;

  constructor() {
    this.zona.runOutsideAngular(() => {
      const alPulsar = () => {
        clearTimeout(this.reloj);
        this.pulsando = !this.visible;
      };
      const alSoltar = () => (this.reloj = setTimeout(() => this.cubrir(), ESPERA_CLIC));
      const alTerminar = () => this.cubrir();
      window.addEventListener('pointerdown', alPulsar, true);
      window.addEventListener('pointerup', alSoltar, true);
      window.addEventListener('pointercancel', alTerminar, true);
      window.addEventListener('click', alTerminar, true);
    });
  }

  get visible(): Indicador | undefined {
    if (this.pulsando) return undefined;
    return this.indicadores.filter((indicador) => this.cubre(indicador)).at(-1);
  }

  cubre({ autores }: Indicador): boolean {
    return this.pilas.enVista(autores);
  }

  mostrar(texto: string): Indicador {
    const indicador = { texto, autores: this.pilas.autores() };
    // Nobody hides what belongs to a page that is gone.
    this.indicadores = this.indicadores.filter(({ autores }) => !this.pilas.seFueron(autores));
    this.indicadores.push(indicador);
    return indicador;
  }

  ocultar(indicador: Indicador): void {
    const i = this.indicadores.indexOf(indicador);
    if (i >= 0) this.indicadores.splice(i, 1);
  }

  private cubrir(): void {
    clearTimeout(this.reloj);
    this.pulsando = false;
    // The press was followed outside the zone: only an overlay that waits needs the screen drawn.
    if (this.visible) this.zona.run(() => undefined);
  }
}
