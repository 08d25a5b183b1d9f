import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import { hayPuente, nombresPlataforma } from 'src/plataforma/telefono';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { CompraPinPasarelaDto } from './transacciones-pasarelas';

/** The common data of all purchases through PayU and PlacetoPay. */
export function datosDeCompra(valor: number, ipAddress?: string) {
  return {
    ipAddress,
    userAgent: agenteDeUsuario(),
    nombreCiudad: contex.ciudad,
    numero: sessionStorage.getItem('numero'),
    direccion: contex.ciudad,
    nombreDepartamento: contex.departamento,
    valor,
    ...lugarDeVenta(),
    subproductoId: constantesProviders.SUBPRODUCTO_COMPRA_PIN_PASARELA,
  } satisfies Omit<CompraPinPasarelaDto, 'pasarela'>;
}

/**
 * Returns the name of the customer's browser. If it is unknown, another name takes its place, because every
 * purchase must contain one.
 */
export function agenteDeUsuario(): string {
  const { navegador } = contex;
  if (navegador && navegador !== 'unknown' && navegador !== 'none') return navegador;
  return hayPuente() ? nombresPlataforma() : 'Firefox';
}
