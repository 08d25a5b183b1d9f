/**
 * Several requests can run for the same part of the screen, such as a price or the options of a
 * list. Only the answer to the latest one counts.
 */
export class UltimaPeticion {
  private ultima?: Promise<unknown>;

  /** Returns nothing if a newer request has replaced this one, even if this one has failed. */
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

  /** Ignores the answer to the request that is still running. */
  olvidar(): void {
    this.ultima = undefined;
  }
}
