import {
  Barcode,
  BarcodeFormat,
  BarcodeScanner,
  GoogleBarcodeScannerModuleInstallState as Instalacion,
} from '@capacitor-mlkit/barcode-scanning';
import { sistemaTelefono } from './telefono';

/** A download that waits for a network may never end. */
const ESPERA_LECTOR = 60_000;

/** Reads the code of an ID card with the phone's own scanner; an empty text when the user closes it. */
export function escanearPdf417(): Promise<string> {
  return escanear([BarcodeFormat.Pdf417]);
}

/** The same for a code of any kind. */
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

/** The fingerprint that a card holds beside its text is no valid text, and then only the bytes come. */
function textoDe({ rawValue, bytes }: Barcode): string {
  return rawValue || new TextDecoder('latin1').decode(Uint8Array.from(bytes ?? []));
}

/** Android fetches its scanner the first time that an app needs it. */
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
