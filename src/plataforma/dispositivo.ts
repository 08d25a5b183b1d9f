import { Device } from '@capacitor/device';
import { hayPuente } from './telefono';

const CLAVE = 'dispositivo';
let conocido: string | undefined;

/**
 * Returns the identifier of this device. Browsers have none, so the app creates one and keeps it in
 * `localStorage`. Each call writes it again, because the customer may have deleted the browser's data since.
 */
export async function identificadorDispositivo(): Promise<string> {
  if (hayPuente()) return (conocido ??= (await Device.getId()).identifier);
  conocido ??= localStorage.getItem(CLAVE) ?? crypto.randomUUID();
  localStorage.setItem(CLAVE, conocido);
  return conocido;
}
