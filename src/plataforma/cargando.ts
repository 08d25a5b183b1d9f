import { inject, Injectable, NgZone } from '@angular/core';

export const PETICION_EN_CURSO = 'Realizando petición, por favor espera...';
/** By then a press that was no tap has brought no click, and won't any more. */
const ESPERA_CLIC = 400;

export interface Indicador {
  texto: string;
}

/**
 * The loading overlays asked for, latest on top; the app component draws the top one.
 *
 * A tap moves the focus before it clicks. The field that is left may ask the back end
 * something at once, so an overlay waits until the tap has reached what it was meant for.
 */
@Injectable({ providedIn: 'root' })
export class Cargando {
  private readonly zona = inject(NgZone);
  private readonly indicadores: Indicador[] = [];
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
    return this.pulsando ? undefined : this.indicadores.at(-1);
  }

  mostrar(texto: string): Indicador {
    const indicador = { texto };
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
