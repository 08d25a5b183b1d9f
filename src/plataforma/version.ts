import { hayServidor } from './red';

const CLAVE = 'renovada';

/**
 * Reloads the app after a new release, because the server may no longer have the files of the old one. It
 * reloads only once for each release, because it could otherwise reload again and again. Returns false if a
 * reload can't help.
 */
export async function renovar(): Promise<boolean> {
  // This file's name contains a hash, so its URL changes with each release.
  const version = import.meta.url;
  if (sessionStorage.getItem(CLAVE) === version || !(await hayServidor())) return false;
  sessionStorage.setItem(CLAVE, version);
  location.reload();
  return true;
}
