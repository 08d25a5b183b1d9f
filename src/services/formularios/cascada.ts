import { UltimaPeticion } from './ultima-peticion';

/**
 * One of several choices that hang on each other, such as department, city and agency:
 *
 *   readonly departamento = new Eslabon(undefined, () => this.lugares.departamentos());
 *   readonly ciudad = new Eslabon(this.departamento, ({ id }) => this.lugares.ciudades(id));
 *   readonly agencia = new Eslabon(this.ciudad, ({ id }) => this.lugares.agencias(id));
 *
 * A choice empties those that hang on it, and brings the options of the next one. `cargar` brings those
 * of the first one.
 */
export class Eslabon<O, A = unknown> {
  opciones: O[] = [];
  /** The options have come, though there may be none. */
  hayRespuesta = false;
  elegida?: O;
  private siguiente?: Eslabon<unknown, never>;
  private readonly peticion = new UltimaPeticion();
  private carga?: Promise<void>;

  constructor(
    private readonly anterior?: Eslabon<A, never>,
    private readonly pedir?: (anterior: A) => Promise<O[] | undefined>,
  ) {
    if (anterior) anterior.siguiente = this;
  }

  /**
   * The options of the first choice, asked for as long as there are none. Who wants them meanwhile
   * waits for the same answer, and leaves its failure to the one who has asked.
   */
  async cargar(): Promise<O[]> {
    if (this.carga) {
      await this.carga.catch(() => undefined);
    } else if (!this.anterior && !this.opciones.length) {
      this.carga = this.traer();
      await this.carga.finally(() => (this.carga = undefined));
    }
    return this.opciones;
  }

  /**
   * Settles once the next options are there; false when a newer choice has come between.
   * A choice whose options could not be had isn't kept, so that it can be made again.
   */
  async elegir(elegida: O | undefined): Promise<boolean> {
    this.elegida = elegida;
    if (!this.siguiente) return true;
    try {
      return await this.siguiente.llenar(elegida as never);
    } catch (fallo) {
      this.elegida = undefined;
      throw fallo;
    }
  }

  private async traer(): Promise<void> {
    this.opciones = (await this.pedir?.(undefined as never)) ?? [];
    this.hayRespuesta = true;
  }

  private async llenar(anterior: A | undefined): Promise<boolean> {
    this.vaciar();
    if (anterior === undefined || !this.pedir) return true;
    // A back end may leave out a list that would be empty.
    const lista = this.pedir(anterior).then((opciones = []) => opciones);
    const opciones = await this.peticion.esperar(lista);
    if (!opciones) return false;
    this.opciones = opciones;
    this.hayRespuesta = true;
    return true;
  }

  private vaciar(): void {
    this.peticion.olvidar();
    this.opciones = [];
    this.hayRespuesta = false;
    this.elegida = undefined;
    this.siguiente?.vaciar();
  }
}
