import { Device } from '@capacitor/device';
import { hayPuente } from './telefono';

const CLAVE = 'dispositivo';
let conocido: string | undefined;

/**
 * The device's stable identifier. A browser has none, so it is given one that stays in its local
 * store; it is written again on every call, for who has emptied that store meanwhile.
 */
export async function identificadorDispositivo(): Promise<string> {
  if (hayPuente()) return (conocido ??= (await Device.getId()).identifier);
  conocido ??= localStorage.getItem(CLAVE) ?? crypto.randomUUID();
  localStorage.setItem(CLAVE, conocido);
  return conocido;
}
