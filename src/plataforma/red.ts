import { Network } from '@capacitor/network';
import { hayPuente } from './telefono';

/** On a bad network a request may take minutes to fail. */
const ESPERA = 5000;

/** Reports a missing connection at once, and later each loss and each return. */
export async function vigilarRed(alPerder: () => void, alVolver: () => void): Promise<void> {
  let hayRed = true;
  // A phone also sends this event when it changes from one network to another.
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

/** `navigator.onLine` is also true when the device has a network but can't reach the app's server. */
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
