import { Id } from 'src/nucleo/contex';
import { reemplazarCaracter } from 'src/services/formatos';
import {
  ConsultaPaquetes,
  Paquete,
  PaqueteHomologado,
  VentaPaquete,
} from 'src/services/recargas/transacciones-recargas';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';

/** What the page has been given and the customer has typed. */
interface Eleccion {
  infoPaquete: Paquete;
  datosPaquete: ConsultaPaquetes;
  paqueteHomo?: PaqueteHomologado[];
  /** The operator's own. */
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

/** Some packages are sold under a product of their own; the last entry for one counts. */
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
