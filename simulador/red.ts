/** The companies of the network (`colaboradores`), each for its own region, and the agencies. */
import { ciudades, ciudadPorNombre, esEjeCafetero, type Ciudad } from './lugares';
import { Rechazo, texto } from './peticion';

const COLABORADOR = 5;
const COLABORADOR_EJE = 7;

export interface Lugar {
  ciudad: Ciudad;
  /** Opening requests return these ids. The app sends them back in later requests. */
  ids: { proveedorId: number; ciudadId: number; departamentoId: number };
}

/** The city that a request names. Some requests use shorter field names, given in `campos`. */
export function lugarDe(
  peticion: unknown,
  campos: [departamento: string, ciudad: string] = ['nombreDepartamento', 'nombreCiudad'],
): Lugar {
  const ciudad = ciudadPorNombre(texto(peticion, campos[1]), texto(peticion, campos[0]));
  if (!ciudad) throw new Rechazo('Todavía no tenemos servicio en tu ciudad.');
  return {
    ciudad,
    ids: {
      proveedorId: esEjeCafetero(ciudad) ? COLABORADOR_EJE : COLABORADOR,
      ciudadId: ciudad.id,
      departamentoId: ciudad.departamento.id,
    },
  };
}

export const esColaboradorDelEje = (colaboradorId: number) => colaboradorId === COLABORADOR_EJE;

const SEDES = ['Centro', 'Terminal', 'Plaza de mercado'];

export interface Agencia {
  id: number;
  ciudadId: number;
  codigo: string;
  codigoCaja: string;
  usuario: string;
  clave: string;
  nombre: string;
  nombreTercero: string;
  telefono: string;
  direccion: string;
  marcaComercial: string;
  nombreLogo: string;
  geoLatitud: number;
  geoLongitud: number;
}

export const agencias: Agencia[] = ciudades.flatMap((ciudad) =>
  SEDES.map((sede, i) => ({
    id: ciudad.id * 10 + i,
    ciudadId: ciudad.id,
    codigo: `${ciudad.codigoDane}${i}`,
    codigoCaja: '1',
    usuario: `CAJA${ciudad.codigoDane}${i}`,
    clave: 'demo',
    nombre: `${ciudad.nombre} ${sede}`,
    nombreTercero: 'CORVALIA S.A.',
    telefono: '6015550100',
    direccion: `Calle ${10 + i} # ${5 + i}-20`,
    marcaComercial: 'Corvalia S.A.',
    nombreLogo: 'corvalia.png',
    geoLatitud: ciudad.latitud + i * 0.004,
    geoLongitud: ciudad.longitud - i * 0.003,
  })),
);

export function agenciaPrincipal(ciudad: Ciudad): Agencia {
  return agencias.find((agencia) => agencia.ciudadId === ciudad.id) as Agencia;
}
