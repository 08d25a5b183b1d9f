import { Id } from 'src/nucleo/contex';
import { reemplazarCaracter } from 'src/services/formatos';
import {
  ConsultaPaquetes,
  Paquete,
  PaqueteHomologado,
  VentaPaquete,
} from 'src/services/recargas/transacciones-recargas';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';

/** The page's parameters and the customer's input. */
interface Eleccion {
  infoPaquete: Paquete;
  datosPaquete: ConsultaPaquetes;
  paqueteHomo?: PaqueteHomologado[];
  /** The subproduct of the operator. */
  subproductoId: Id;
  numeroSerieVirtual: Id;
  varNumeroCelular: string;
}

export function crearVentaPaquete(eleccion: Eleccion): VentaPaquete {
  const { infoPaquete, datosPaquete } = eleccion;
  return {
    valor: reemplazarCaracter(infoPaquete.valor, '.', ''),
    ...lugarDeVenta(),
    subproductoId: subproductoHomologado(eleccion),
    codigoProductoColaborador: datosPaquete.codigoProductoColaborador,
    nombreProductoColaborador: infoPaquete.operador,
    codigoServicio: infoPaquete.codigoServicio,
    codigoProducto: infoPaquete.codigoProducto,
    numeroCelular: eleccion.varNumeroCelular,
    numeroSerieVirtual: eleccion.numeroSerieVirtual,
    tipoServicioPaquete: datosPaquete.tipoServicioPaquete,
    nombreCortoPaquete: infoPaquete.nombre,
  };
}

/**
 * Returns the subproduct of a package. `paqueteHomo` lists the packages that have their own. If it lists a
 * package twice, the last entry counts.
 */
export function subproductoHomologado({
  infoPaquete,
  paqueteHomo = [],
  subproductoId,
}: Pick<Eleccion, 'paqueteHomo' | 'subproductoId'> & {
  infoPaquete: Pick<Paquete, 'codigoServicio'>;
}): Id {
  const codigo = String(infoPaquete.codigoServicio);
  const propio = paqueteHomo.filter((uno) => String(uno.codigoProductoColaborador) === codigo);
  return propio.at(-1)?.subproductoId ?? subproductoId;
}
