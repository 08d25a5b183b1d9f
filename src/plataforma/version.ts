import { hayServidor } from './red';

const CLAVE = 'renovada';

/**
 * Runs when a file of the app can't be loaded. After a new release the server may no longer have the old
 * files, so this reloads the app. It reloads only once for each release, because it could otherwise reload
 * again and again. Returns false if a reload can't help.
 */
export async function renovar(): Promise<boolean> {
  // The name of the built file contains a hash, which changes whenever the app's code changes.
  const version = import.meta.url;
  if (sessionStorage.getItem(CLAVE) === version || !(await hayServidor())) return false;
  sessionStorage.setItem(CLAVE, version);
  location.reload();
  return true;
}
