import { Network } from '@capacitor/network';
import { hayPuente } from './telefono';

/** On a bad network an answer may take minutes to fail. */
const ESPERA = 5000;

/** Reports a missing connection at once, then every loss and every return. */
export async function vigilarRed(alPerder: () => void, alVolver: () => void): Promise<void> {
  let hayRed = true;
  // A phone that goes from one network to another tells of it too.
  const anotar = (conectado: boolean) => {
    if (conectado === hayRed) return;
    hayRed = conectado;
    if (conectado) alVolver();
    else alPerder();
  };
  if (!hayPuente()) {
    window.addEventListener('offline', () => anotar(false));
    window.addEventListener('online', () => anotar(true));
    anotar(navigator.onLine);
    return;
  }
  await Network.addListener('networkStatusChange', ({ connected }) => anotar(connected));
  const { connectionType = 'none' } = await Network.getStatus();
  anotar(connectionType !== 'none' && connectionType !== 'unknown');
}

/** A browser that calls itself connected may still have no way to where the app comes from. */
export async function hayServidor(): Promise<boolean> {
  const corte = new AbortController();
  setTimeout(() => corte.abort(), ESPERA);
  const pregunta = { method: 'HEAD', cache: 'no-store', signal: corte.signal } as const;
  try {
    return (await fetch(location.pathname, pregunta)).ok;
  } catch {
    return false;
  }
}
