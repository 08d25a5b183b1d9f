import { CLASES_TEXTO, ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { Regla } from 'src/components/campo-texto/reglas-texto';
import { constantesProviders } from 'src/nucleo/constantes';
import { soloDigitos } from 'src/services/formatos';
import { ClienteRecaudo, DatoAdicional, DefinicionDato } from 'src/services/recaudos/recaudos';

interface OpcionDato {
  valor: string;
  descripcion: string;
}

export interface CampoDato {
  name: string;
  valor: string;
  /**
   * The phone number that the app filled in. If the customer doesn't change it, the request contains it as a
   * number instead of a text.
   */
  telefono?: number;
  required: boolean;
  descripcion: string;
  placeholder: string;
  label: string;
  /** Only for lists. */
  options?: OpcionDato[];
  /** The customer chooses a date instead of typing it, so dates need no validation. */
  esFecha: boolean;
  reglas: ReglasTexto;
  regla?: Regla;
}

const TECLADOS: Record<string, ReglasTexto['teclado']> = {
  email: 'email',
  number: 'tel',
  password: 'password',
  tel: 'tel',
};
/**
 * Matches patterns that are a single character class, such as "^[0-9]*$". Only these can be checked after
 * each key.
 */
const DE_UNA_CLASE = /^\^?\[[^\]]+\][*+]\$?$/;
const OBLIGATORIO = ' *';

const siHay = (texto?: string | null) =>
  !texto || texto === constantesProviders.VACIO ? '' : texto;

export function crearCampos(definiciones: readonly DefinicionDato[] = []): CampoDato[] {
  return [...definiciones].sort((a, b) => a.orden - b.orden).map(crearCampo);
}

function crearCampo(definicion: DefinicionDato): CampoDato {
  const { Valor, required, pattern, typeInput } = definicion;
  const empacada = definicion.tipoDato === 'L';
  const rotulo = (texto: string | null) => siHay(texto) && texto + (required ? OBLIGATORIO : '');
  const deUnaClase = pattern && DE_UNA_CLASE.test(pattern) ? pattern : undefined;
  const patron = typeInput === 'number' ? CLASES_TEXTO.numero.patron : deUnaClase;
  return {
    name: definicion.nameInput,
    valor: empacada ? '' : siHay(Valor),
    required,
    descripcion: definicion.Descripcion,
    placeholder: rotulo(definicion.placeholder),
    label: rotulo(definicion.label),
    options: typeInput === 'select' ? (empacada ? opcionesDe(siHay(Valor)) : []) : undefined,
    esFecha: typeInput === 'date',
    reglas: {
      teclado: TECLADOS[typeInput] ?? 'text',
      minimo: definicion.minLength,
      patron,
      mensaje: 'Este dato no está bien escrito. Revísalo.',
    },
    regla: !pattern || pattern === patron ? undefined : cumple(pattern),
  };
}

function opcionesDe(empacadas: string): OpcionDato[] {
  return empacadas.split('=').map((opcion) => {
    const [valor, descripcion = valor] = opcion.split('^');
    return { valor, descripcion };
  });
}

/** Empty values are accepted here, because `required` reports them. */
function cumple(patron: string): Regla {
  const expresion = new RegExp(patron);
  return (valor) => (!valor || expresion.test(valor) ? null : { pattern: true });
}

/** Fills in the customer's name, phone number and address where the biller asks for them. */
export function llenarCampos(campos: readonly CampoDato[], cliente: ClienteRecaudo): CampoDato[] {
  const telefono = soloDigitos(cliente.telefonoCliente);
  const datos = [
    ['nombre', siHay(cliente.nombreCliente).replace(/\s+/g, ' ').trim()],
    ['telefono', telefono],
    ['direccion', siHay(cliente.direccionCliente).trim()],
  ];
  return campos.map((campo) => {
    const dato = datos.filter(([palabra]) => campo.name.toLowerCase().includes(palabra)).at(-1);
    return dato ? { ...campo, valor: dato[1], telefono: Number(telefono) } : campo;
  });
}

export function datosDe(campos: readonly CampoDato[]): DatoAdicional[] {
  return campos.map(({ descripcion, valor, telefono, placeholder }) => ({
    descripcion,
    valor: valor === String(telefono) ? telefono! : valor,
    placeholder: placeholder.replace(OBLIGATORIO, ''),
  }));
}
