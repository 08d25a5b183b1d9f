import { sinTildes } from 'src/services/formatos';
import { Lugar } from 'src/services/georreferenciacion';
import { OpcionNav } from 'src/services/inicio/tabs';

// Which options a customer may use. Each rule takes a list and gives the list that is left.

/** Cash is paid out only against a citizen's card. */
export function sinMonevo(opciones: OpcionNav[], codigoDocumento: string): OpcionNav[] {
  if (codigoDocumento === 'CC') return opciones;
  return opciones.filter(({ pantallaNombre }) => pantallaNombre !== 'Monevo');
}

export function sinOrbelaPlus(opciones: OpcionNav[], codigoDocumento: string): OpcionNav[] {
  if (codigoDocumento === 'CC' || codigoDocumento === 'CE') return opciones;
  return opciones.filter(({ pantallaNombre }) => pantallaNombre !== 'ORBELA plus');
}

/** Received giros wait to be collected only for whom the registry knows and doesn't pay at once. */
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

/** Products are known by the caption of their option, in upper case and without accents. */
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

/** Two games have another name, and picture, in the places that the text lists between commas. */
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
