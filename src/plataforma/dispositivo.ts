import { Device } from '@capacitor/device';
import { hayPuente } from './telefono';

const CLAVE = 'dispositivo';
let conocido: string | undefined;

/**
 * Returns an identifier that stays the same on this device. Browsers have none, so the app creates one and
 * keeps it in `localStorage`. Each call writes it again in case the customer has deleted the browser's data.
 */
export async function identificadorDispositivo(): Promise<string> {
  if (hayPuente()) return (conocido ??= (await Device.getId()).identifier);
  conocido ??= localStorage.getItem(CLAVE) ?? crypto.randomUUID();
  localStorage.setItem(CLAVE, conocido);
  return conocido;
}
