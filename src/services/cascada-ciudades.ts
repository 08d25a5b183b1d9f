import { Id } from '../app/contex';
import { CiudadId } from './perfil/actualizar-datos';
import { IdNombre } from './registros';

/**
 * A department and the cities to choose from. Choosing a department empties the
 * city; a list that arrives after another department was chosen is dropped.
 */
export class CascadaCiudades<C extends IdNombre = IdNombre> {
  departamentoId?: Id;
  ciudadId?: Id;
  ciudades: C[] = [];

  constructor(private readonly pedirCiudades: (departamentoId: Id) => Promise<C[]>) {}

  /** The choice as requests name it. */
  get ciudad(): CiudadId {
    return { id: this.ciudadId ?? null, departamento: { id: this.departamentoId ?? null } };
  }

  /**
   * Settles once the cities are there, false when they no longer matter.
   * `preferida` picks the city of a stored or scanned value from the new list.
   * Without its cities a department isn't kept: it can be chosen again.
   */
  async elegirDepartamento(
    departamentoId: Id | undefined,
    preferida?: (ciudad: C) => boolean,
  ): Promise<boolean> {
    this.departamentoId = departamentoId;
    this.ciudadId = undefined;
    this.ciudades = [];
    if (departamentoId === undefined) return true;

    try {
      const ciudades = await this.pedirCiudades(departamentoId);
      if (this.departamentoId !== departamentoId) return false;
      this.ciudades = ciudades;
    } catch (fallo) {
      if (this.departamentoId === departamentoId) this.departamentoId = undefined;
      throw fallo;
    }
    if (preferida) this.ciudadId = this.ciudades.find(preferida)?.id;
    return true;
  }
}
