import { Capacitor } from '@capacitor/core';

/** The phone bridge is there: the app runs installed on a phone. */
export function hayPuente(): boolean {
  return Capacitor.isNativePlatform();
}

/** Android or iOS, installed or in a phone's browser. */
export function sistemaTelefono(): 'ios' | 'android' | undefined {
  const plataforma = Capacitor.getPlatform();
  if (plataforma === 'ios' || plataforma === 'android') return plataforma;
  const agente = navigator.userAgent;
  if (/android/i.test(agente)) return 'android';
  const esTabletaIos = /Macintosh/i.test(agente) && navigator.maxTouchPoints > 1;
  if (/iPad|iPhone|iPod/i.test(agente) || esTabletaIos) return 'ios';
  return undefined;
}

export function esNavegadorDeEscritorio(): boolean {
  return !hayPuente() && !sistemaTelefono();
}

/** The platform names as the back end records them, such as "android,hybrid" or "desktop,web". */
export function nombresPlataforma(): string {
  return [sistemaTelefono() ?? 'desktop', hayPuente() ? 'hybrid' : 'web'].join(',');
}
