import { Geolocation } from '@capacitor/geolocation';
import { hayPuente } from './telefono';

export interface Posicion {
  coords: { latitude: number; longitude: number };
}

/** The codes with which the phone and the browser refuse a position for lack of permission. */
const SIN_PERMISO: unknown[] = [1, 'OS-PLUG-GLOC-0003', 'OS-PLUG-GLOC-0008'];
const GPS_APAGADO = 'OS-PLUG-GLOC-0007';

/** A phone that isn't told how long it has gives up after seconds, when a first position may take a minute. */
export function posicionActual(timeout: number): Promise<Posicion> {
  if (hayPuente()) return Geolocation.getCurrentPosition({ timeout });
  return new Promise((resolver, rechazar) =>
    navigator.geolocation.getCurrentPosition(resolver, rechazar, { timeout }),
  );
}

export function faltaPermiso(error: unknown): boolean {
  return SIN_PERMISO.includes((error as { code?: unknown } | undefined)?.code);
}

/** Whether the phone's location services are on; fails when that can't be told. */
export async function gpsEncendido(): Promise<boolean> {
  try {
    await Geolocation.checkPermissions();
    return true;
  } catch (error) {
    if ((error as { code?: unknown }).code === GPS_APAGADO) return false;
    throw error;
  }
}
