import { Network } from '@capacitor/network';
import { hayPuente } from './telefono';

/** Reports a missing connection at once and every loss and return from then on. */
export async function vigilarRed(alPerder: () => void, alVolver: () => void): Promise<void> {
  if (!hayPuente()) {
    if (!navigator.onLine) alPerder();
    window.addEventListener('offline', alPerder);
    window.addEventListener('online', alVolver);
    return;
  }
  await Network.addListener('networkStatusChange', ({ connected }) =>
    connected ? alVolver() : alPerder(),
  );
  const { connectionType } = await Network.getStatus();
  if (!connectionType || connectionType === 'none' || connectionType === 'unknown') alPerder();
}
