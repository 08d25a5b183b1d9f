import { firmar } from 'src/plataforma/firmas';
import { FormularioWeb } from 'src/plataforma/formulario-web';
import { FormularioPagoGlic } from './transacciones-pasarelas';

const TARJETA = [
  'billingDocument',
  'billingDocumentType',
  'branchName',
  'cancelCallbackUrl',
  'client',
  'currency',
  'customerEmail',
  'customerName',
  'errorCallbackUrl',
  'externalId',
  'extraTaxAmount',
  'invoiceNumber',
  'maxInstallmentCount',
  'method',
  'mode',
  'password',
  'paymentRequiresLogin',
  'rejectCallbackUrl',
  'successCallbackUrl',
  'taxAmount',
  'terminalId',
  'totalAmount',
  'userName',
];
const SOLO_PSE = [
  'branchId',
  'countryIsoCode',
  'customerAddress',
  'customerPhone',
  'enableNiubizSetting',
  'origin',
  'paymentShippingAddress',
];

export interface FormaGlic {
  /** The names of the fields, in the order in which they are signed: alphabetical. */
  campos: readonly string[];
  /** Changes some values before they are signed and submitted, for example removes accents. */
  preparar: Record<string, ((valor: string) => string) | undefined>;
}

/**
 * Here and in `simplificar`, only the first occurrence of each letter is replaced. This is intended, so don't
 * use `replaceAll`.
 */
const sinEne = (texto: string) => texto.replace('ñ', 'n');

function simplificar(texto: string): string {
  return [...'ñáéíóú#'].reduce(
    (resto, letra, i) => resto.replace(letra, ['n', 'a', 'e', 'i', 'o', 'u', 'No'][i]),
    texto.toLowerCase(),
  );
}

export const FORMAS_GLIC = {
  tarjeta: {
    campos: TARJETA,
    preparar: { customerName: (nombre) => simplificar(sinEne(nombre)) },
  },
  pse: {
    campos: [...TARJETA, ...SOLO_PSE].sort(),
    preparar: {
      branchId: (sede) => sede.replace('*', ''),
      customerAddress: simplificar,
      customerName: simplificar,
    },
  },
  credito: { campos: TARJETA, preparar: { customerName: sinEne } },
} satisfies Record<string, FormaGlic>;

export function camposGlic(
  respuesta: FormularioPagoGlic,
  { campos, preparar }: FormaGlic,
): [nombre: string, valor: string][] {
  return campos.map((nombre) => {
    const valor = String(respuesta[nombre] ?? '');
    return [nombre, preparar[nombre]?.(valor) ?? valor];
  });
}

/**
 * Tells whether an address is the return to the app. The form has one return address for each result of the
 * payment.
 */
export function esVueltaGlic(direccion: string, respuesta: FormularioPagoGlic): boolean {
  const { successCallbackUrl, rejectCallbackUrl, errorCallbackUrl, cancelCallbackUrl } = respuesta;
  return [successCallbackUrl, rejectCallbackUrl, errorCallbackUrl, cancelCallbackUrl].some(
    (vuelta) => !!vuelta && direccion.startsWith(vuelta),
  );
}

/** Creates the form that opens the gateway. The back end's answer contains the key that signs the form. */
export async function formularioGlic(
  respuesta: FormularioPagoGlic,
  forma: FormaGlic,
): Promise<FormularioWeb> {
  const campos = camposGlic(respuesta, forma);
  const texto = campos.map((campo) => campo.join('=')).join('&');
  const firma = await firmar(texto, respuesta.privateKey);
  return { url: respuesta.url, metodo: 'post', campos: [...campos, ['signature', firma]] };
}
