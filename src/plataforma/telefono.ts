import { Capacitor } from '@capacitor/core';

/** The app runs as an installed phone app, not in a browser. */
export function hayPuente(): boolean {
  return Capacitor.isNativePlatform();
}

/** The phone's system, both for the installed app and for a phone's browser. */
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

/** The platform as the back end records it, for example "android,hybrid" or "desktop,web". */
export function nombresPlataforma(): string {
  return [sistemaTelefono() ?? 'desktop', hayPuente() ? 'hybrid' : 'web'].join(',');
}
