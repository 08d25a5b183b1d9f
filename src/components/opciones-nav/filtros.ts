import { sinTildes } from 'src/services/formatos';
import { Lugar } from 'src/services/georreferenciacion';
import { OpcionNav } from 'src/services/inicio/tabs';

// Rules for the options of a menu. These functions never change the list that they get.

/** Monevo pays out cash, but only to customers with a citizen's identity card ("CC"). */
export function sinMonevo(opciones: OpcionNav[], codigoDocumento: string): OpcionNav[] {
  if (codigoDocumento === 'CC') return opciones;
  return opciones.filter(({ pantallaNombre }) => pantallaNombre !== 'Monevo');
}

export function sinOrbelaPlus(opciones: OpcionNav[], codigoDocumento: string): OpcionNav[] {
  if (codigoDocumento === 'CC' || codigoDocumento === 'CE') return opciones;
  return opciones.filter(({ pantallaNombre }) => pantallaNombre !== 'ORBELA plus');
}

/** Only registered customers without automatic collection can collect a giro themselves. */
export function sinCobrarGiros(
  opciones: OpcionNav[],
  {
    estaRegistrado,
    estadoPagoAutomatico,
  }: { estaRegistrado: boolean; estadoPagoAutomatico: string },
): OpcionNav[] {
  if (estaRegistrado && estadoPagoAutomatico === 'N') return opciones;
  return opciones.filter(({ pantallaRuta }) => pantallaRuta !== 'CobrarGirosPage');
}

/** The name of a product is the name of its option in capitals and without accents. */
export function sinProductosApagados(
  opciones: OpcionNav[],
  productos: { nombre: string; activo: string }[],
): OpcionNav[] {
  const apagados = productos.filter(({ activo }) => activo === 'N').map(({ nombre }) => nombre);
  return opciones.filter(
    ({ pantallaNombre = '' }) => !apagados.includes(sinTildes(pantallaNombre.toUpperCase())),
  );
}

const ICONO_REGIONAL: Record<string, string> = {
  BonimasPage: 'icono_bonimas2.png',
  LumichancePage: 'icono_lumichance2.png',
};

/**
 * Two games have another icon in some places. `listaMunicipios` contains these cities and departments,
 * separated by commas.
 */
export function conIconosDelLugar(
  opciones: OpcionNav[],
  listaMunicipios: string,
  { nombreCiudad, nombreDepartamento }: Lugar,
): OpcionNav[] {
  const lugares = listaMunicipios.toLowerCase().split(',');
  const esDeAqui = [nombreCiudad, nombreDepartamento].some((nombre) =>
    lugares.includes(nombre.toLowerCase()),
  );
  if (!esDeAqui) return opciones;
  return opciones.map((opcion) => ({
    ...opcion,
    pantallaIcono: ICONO_REGIONAL[opcion.pantallaRuta] ?? opcion.pantallaIcono,
  }));
}
