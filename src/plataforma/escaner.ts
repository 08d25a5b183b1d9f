import {
  Barcode,
  BarcodeFormat,
  BarcodeScanner,
  GoogleBarcodeScannerModuleInstallState as Instalacion,
} from '@capacitor-mlkit/barcode-scanning';
import { sistemaTelefono } from './telefono';

/** Without a network, the download of the scanner may never end. */
const ESPERA_LECTOR = 60_000;

/**
 * Reads the code on an identity card with the phone's scanner. If the customer closes the scanner, the result
 * is an empty text.
 */
export function escanearPdf417(): Promise<string> {
  return escanear([BarcodeFormat.Pdf417]);
}

/** Reads a code of any format, or only of the given ones. */
export async function escanear(formats?: BarcodeFormat[]): Promise<string> {
  if (sistemaTelefono() === 'android') await instalarLector();
  try {
    const { barcodes } = await BarcodeScanner.scan({ formats });
    return textoDe(barcodes[0]);
  } catch (fallo) {
    if ((fallo as Error).message === 'scan canceled.') return '';
    throw fallo;
  }
}

/** An identity card's code also holds a fingerprint. Its bytes are no valid text, so `rawValue` is empty. */
function textoDe({ rawValue, bytes }: Barcode): string {
  return rawValue || new TextDecoder('latin1').decode(Uint8Array.from(bytes ?? []));
}

/** Android downloads its scanner the first time that an app needs it. */
async function instalarLector(): Promise<void> {
  if ((await BarcodeScanner.isGoogleBarcodeScannerModuleAvailable()).available) return;
  let avisar: (estado: Instalacion) => void;
  const final = new Promise<Instalacion>((resolver) => (avisar = resolver));
  const oyente = await BarcodeScanner.addListener(
    'googleBarcodeScannerModuleInstallProgress',
    ({ state }) => {
      if ([Instalacion.COMPLETED, Instalacion.CANCELED, Instalacion.FAILED].includes(state))
        avisar(state);
    },
  );
  const reloj = setTimeout(() => avisar(Instalacion.FAILED), ESPERA_LECTOR);
  try {
    await BarcodeScanner.installGoogleBarcodeScannerModule();
    if ((await final) !== Instalacion.COMPLETED) throw new Error('The scanner was not installed');
  } finally {
    clearTimeout(reloj);
    void oyente.remove();
  }
}
