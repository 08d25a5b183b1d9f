import { Geolocation } from '@capacitor/geolocation';
import { hayPuente } from './telefono';

export interface Posicion {
  coords: { latitude: number; longitude: number };
}

/** Error codes of phones and browsers for a position without permission. */
const SIN_PERMISO: unknown[] = [1, 'OS-PLUG-GLOC-0003', 'OS-PLUG-GLOC-0008'];
const GPS_APAGADO = 'OS-PLUG-GLOC-0007';

/** Without `timeout` a phone gives up after a few seconds, but its first position may take a minute. */
export function posicionActual(timeout: number): Promise<Posicion> {
  if (hayPuente()) return Geolocation.getCurrentPosition({ timeout });
  return new Promise((resolver, rechazar) =>
    navigator.geolocation.getCurrentPosition(resolver, rechazar, { timeout }),
  );
}

export function faltaPermiso(error: unknown): boolean {
  return SIN_PERMISO.includes((error as { code?: unknown } | undefined)?.code);
}

/** Tells whether the phone's location service is on. Throws if the phone can't tell. */
export async function gpsEncendido(): Promise<boolean> {
  try {
    await Geolocation.checkPermissions();
    return true;
  } catch (error) {
    if ((error as { code?: unknown }).code === GPS_APAGADO) return false;
    throw error;
  }
}
