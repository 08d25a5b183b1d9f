import { UltimaPeticion } from './ultima-peticion';

/**
 * One choice of a chain in which each choice decides the options of the next, such as department,
 * city and agency:
 *
 *   readonly departamento = new Eslabon(undefined, () => this.lugares.departamentos());
 *   readonly ciudad = new Eslabon(this.departamento, ({ id }) => this.lugares.ciudades(id));
 *   readonly agencia = new Eslabon(this.ciudad, ({ id }) => this.lugares.agencias(id));
 *
 * `elegir` empties all later choices and loads the options of the next one. `cargar` loads the options of
 * the first choice.
 */
export class Eslabon<O, A = unknown> {
  opciones: O[] = [];
  /** True once the options have arrived, even if the list is empty. */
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
   * Loads the options of the first choice if the list is still empty. Calls at the same time share
   * one request. Only the first caller gets its error, so the customer sees only one notice.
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
   * Resolves when the options of the next choice are there, or with false if a newer choice has
   * replaced this one. If the options can't be loaded, the choice is cleared, so that the customer
   * can make it again.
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
    // The back end can leave out a list that is empty.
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
