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
  /** The amount on screen, 0 for none. */
  valor = 0;
  private respuesta?: { valor: number; costo: C };
  private preguntado?: number;

  constructor(private readonly preguntar: (valor: number) => Promise<C>) {}

  get costo(): C | undefined {
    return this.respuesta?.valor === this.valor ? this.respuesta.costo : undefined;
  }

  get enCurso(): boolean {
    return this.preguntado === this.valor;
  }

  /** Asks once for each amount; a refusal matters only while its amount is still on screen. */
  async pedir(): Promise<void> {
    const { valor } = this;
    if (!valor || this.costo || this.enCurso) return;
    this.preguntado = valor;
    try {
      const costo = await this.preguntar(valor);
      if (valor === this.valor) this.respuesta = { valor, costo };
    } catch (fallo) {
      if (valor === this.valor) throw fallo;
    } finally {
      if (this.preguntado === valor) this.preguntado = undefined;
    }
  }
}
