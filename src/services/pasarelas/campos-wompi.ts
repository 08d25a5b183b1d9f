/*
 * Turns a payment and the customer's data into name and value pairs for the gateway's form. The
 * name and phone number are read from the shared `contex` at each call, so they must be there
 * beforehand.
 */
import { contex } from 'src/nucleo/contex';
import { unirTextos } from 'src/services/formatos';
import { PagoWompi } from './wompi';

/**
 * Changes only the first letter: "maría" becomes "María", but "PRUEBA" keeps its capitals.
 */
const conMayuscula = (palabra: string) => palabra.charAt(0).toUpperCase() + palabra.slice(1);

/** The fields of the form that opens the gateway Wompi. */
export function camposWompi(pago: PagoWompi, correo = ''): [string, string][] {
  const { usuario_nombre, usuario_apellido1, usuario_apellido2, numero } = contex;
  const nombre = unirTextos(usuario_nombre, usuario_apellido1, usuario_apellido2);
  return [
    ['public-key', pago.llavePublica],
    ['currency', pago.currency],
    ['amount-in-cents', String(pago.amountInCents)],
    ['reference', pago.reference],
    ['signature:integrity', pago.signaturaIntegrity],
    ['redirect-url', pago.urlComercio],
    ['customer-data:email', correo.toLowerCase()],
    ['customer-data:full-name', nombre.split(' ').map(conMayuscula).join(' ').trim()],
    ['customer-data:phone-number', `+57${numero}`],
  ];
}
