import { Id } from '../../app/contex';
import { CascadaCiudades } from '../cascada-ciudades';
import { GiroEnvioDto } from './giro-envio';
import { AgenciaPagadora, CiudadGiro } from './lugar-destino';

/**
 * Where a giro is paid: a department, one of its cities, and the agency there.
 * Each choice forgets what hung from the one before, and only the latest counts.
 */
export class DestinoGiro extends CascadaCiudades<CiudadGiro> {
  agencia?: AgenciaPagadora;

  constructor(
    pedirCiudades: (departamentoId: Id) => Promise<CiudadGiro[]>,
    private readonly pedirAgencia: (ciudad: CiudadGiro) => Promise<AgenciaPagadora>,
  ) {
    super(pedirCiudades);
  }

  override elegirDepartamento(
    departamentoId: Id | undefined,
    preferida?: (ciudad: CiudadGiro) => boolean,
  ): Promise<boolean> {
    this.agencia = undefined;
    return super.elegirDepartamento(departamentoId, preferida);
  }

  async elegirCiudad(ciudad: CiudadGiro): Promise<void> {
    this.ciudadId = ciudad.id;
    this.agencia = undefined;
    const agencia = await this.pedirAgencia(ciudad);
    if (this.ciudadId === ciudad.id) this.agencia = agencia;
  }

  /** Writes the destination into the giro, once its agency is known. */
  anotarEn(giro: GiroEnvioDto, departamento: string): void {
    const { agencia, departamentoId, ciudadId } = this;
    if (!agencia) return;
    const { codigo: codigoAgencia, nombre, direccion, telefono } = agencia;
    giro.departamento = { id: departamentoId, nombre: departamento };
    giro.ciudad = { id: ciudadId, nombre: this.ciudades.find(({ id }) => id === ciudadId)?.nombre };
    giro.agenciaDestino = { codigoAgencia, nombre, direccion, telefono };
  }
}
