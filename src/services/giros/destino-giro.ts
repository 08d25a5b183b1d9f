import { Eslabon } from 'src/services/formularios/cascada';
import { IdNombre } from 'src/services/registros';
import { FalloPropio } from 'src/services/respuesta-error';
import { GiroEnvioDto } from './giro';
import { AgenciaPagadora, CiudadGiro, LugarDestinoProvider } from './lugar-destino';

/** The customer is told, and chooses again. */
export const SIN_AGENCIA: FalloPropio = {
  mensaje: 'Todavía no pagamos giros en ese lugar. Por favor selecciona otro para continuar.',
};

/** Where a giro is paid: a department, one of its cities, and the agency there. */
export class DestinoGiro {
  readonly departamento: Eslabon<IdNombre>;
  readonly ciudad: Eslabon<CiudadGiro, IdNombre>;
  private readonly pagadora: Eslabon<AgenciaPagadora, CiudadGiro>;

  constructor(
    lugares: LugarDestinoProvider,
    pedirCiudades: (departamento: IdNombre) => Promise<CiudadGiro[]>,
    pedirAgencia: (ciudad: CiudadGiro) => Promise<AgenciaPagadora>,
  ) {
    this.departamento = new Eslabon(
      undefined,
      async () => (await lugares.funCargarDepartamentos()).listadoDepartamentos,
    );
    this.ciudad = new Eslabon(this.departamento, pedirCiudades);
    this.pagadora = new Eslabon(this.ciudad, async (ciudad) => {
      const agencia = await pedirAgencia(ciudad);
      // A giro without its code would go nowhere.
      if (!agencia.codigo) throw SIN_AGENCIA;
      return [agencia];
    });
  }

  /** There is one for each city, so nobody chooses it. */
  get agencia(): AgenciaPagadora | undefined {
    return this.pagadora.opciones[0];
  }

  /** Writes the destination into the giro, once its agency is known. */
  anotarEn(giro: GiroEnvioDto): void {
    const { agencia, departamento, ciudad } = this;
    if (!agencia) return;
    const { codigo: codigoAgencia, nombre, direccion, telefono } = agencia;
    giro.departamento = { id: departamento.elegida?.id, nombre: departamento.elegida?.nombre };
    giro.ciudad = { id: ciudad.elegida?.id, nombre: ciudad.elegida?.nombre };
    giro.agenciaDestino = { codigoAgencia, nombre, direccion, telefono };
  }
}
