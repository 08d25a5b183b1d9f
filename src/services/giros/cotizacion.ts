import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';

/**
 * Asks for the cost of the amount on screen. When the amount changes, its cost is deleted, and a late answer
 * for the previous amount is ignored.
 *
 *   readonly cotizacion = new Cotizacion((valor) => this.consultarCosto(valor));
 *   cotizacion.valor = …;       // when the customer changes the field
 *   await cotizacion.pedir();   // when the customer leaves the field
 *   cotizacion.costo;           // the cost of the amount on screen, if it is known
 */
export class Cotizacion<C extends object> {
  costo?: C;
  enCurso = false;
  private importe = 0;
  private readonly peticion = new UltimaPeticion();

  constructor(private readonly preguntar: (valor: number) => Promise<C>) {}

  /** The amount on screen, or 0 if the field is empty. */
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

  /**
   * Sends only one request until the amount changes. If the request for the current amount fails, this method
   * throws the error, and the next call tries again.
   */
  async pedir(): Promise<void> {
    if (!this.importe || this.costo || this.enCurso) return;
    this.enCurso = true;
    try {
      const costo = await this.peticion.esperar(this.preguntar(this.importe));
      // Without a cost, the amount has changed in the meantime. A request for the new amount may be running, so
      // `enCurso` must stay as it is.
      if (!costo) return;
      this.costo = costo;
      this.enCurso = false;
    } catch (fallo) {
      this.enCurso = false;
      throw fallo;
    }
  }
}
