/**
 * Several requests can be under way for one place on the screen: the options of a
 * choice, a price, whoever holds a document. Only the latest one counts.
 */
export class UltimaPeticion {
  private ultima?: Promise<unknown>;

  /** The answer; nothing when it is no longer awaited, however it went. */
  async esperar<R>(peticion: Promise<R>): Promise<R | undefined> {
    this.ultima = peticion;
    try {
      const respuesta = await peticion;
      return this.ultima === peticion ? respuesta : undefined;
    } catch (fallo) {
      if (this.ultima !== peticion) return undefined;
      throw fallo;
    }
  }

  /** What is under way is no longer awaited. */
  olvidar(): void {
    this.ultima = undefined;
  }
}
