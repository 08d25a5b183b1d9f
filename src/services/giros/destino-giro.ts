import { Eslabon } from 'src/services/formularios/cascada';
import { IdNombre } from 'src/services/registros';
import { FalloPropio } from 'src/services/respuesta-error';
import { GiroEnvioDto } from './giro';
import { AgenciaPagadora, CiudadGiro, LugarDestinoProvider } from './lugar-destino';

export const SIN_AGENCIA: FalloPropio = {
  mensaje: 'Todavía no pagamos giros en ese lugar. Por favor selecciona otro para continuar.',
};

/** The place where a giro is collected: a department, one of its cities, and the agency there. */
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
      // Without the agency's code, the giro couldn't be collected anywhere.
      if (!agencia.codigo) throw SIN_AGENCIA;
      return [agencia];
    });
  }

  /** The back end returns only one agency for each city, so the customer doesn't choose it. */
  get agencia(): AgenciaPagadora | undefined {
    return this.pagadora.opciones[0];
  }

  /** Stores the destination in the giro. Without an agency, the giro doesn't change. */
  anotarEn(giro: GiroEnvioDto): void {
    const { agencia, departamento, ciudad } = this;
    if (!agencia) return;
    const { codigo: codigoAgencia, nombre, direccion, telefono } = agencia;
    giro.departamento = { id: departamento.elegida?.id, nombre: departamento.elegida?.nombre };
    giro.ciudad = { id: ciudad.elegida?.id, nombre: ciudad.elegida?.nombre };
    giro.agenciaDestino = { codigoAgencia, nombre, direccion, telefono };
  }
}
