import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';

/**
 * What an amount costs. Only the cost of the amount on screen counts: as soon as that
 * changes there is none, and an answer for another amount is dropped.
 *
 *   readonly cotizacion = new Cotizacion((valor) => this.consultarCosto(valor));
 *   cotizacion.valor = …;       // the field changes
 *   await cotizacion.pedir();   // the customer leaves it
 *   cotizacion.costo;           // what may be charged now
 */
export class Cotizacion<C extends object> {
  costo?: C;
  enCurso = false;
  private importe = 0;
  private readonly peticion = new UltimaPeticion();

  constructor(private readonly preguntar: (valor: number) => Promise<C>) {}

  /** The amount on screen, 0 for none. */
  get valor(): number {
    return this.importe;
  }

  set valor(valor: number) {
    if (valor === this.importe) return;
    this.importe = valor;
    this.costo = undefined;
    this.enCurso = false;
    this.peticion.olvidar();
  }

  /** Asks once for each amount, and again only after a failure, with which it rejects. */
  async pedir(): Promise<void> {
    if (!this.importe || this.costo || this.enCurso) return;
    this.enCurso = true;
    try {
      const costo = await this.peticion.esperar(this.preguntar(this.importe));
      // Without one another amount is on screen, and perhaps under way.
      if (!costo) return;
      this.costo = costo;
      this.enCurso = false;
    } catch (fallo) {
      this.enCurso = false;
      throw fallo;
    }
  }
}
