import { hayServidor } from './red';

const CLAVE = 'renovada';

/**
 * After a new release a server may have lost the files that an open app still asks for: it loads anew,
 * once for each release, or it might never end. False where that can't help.
 */
export async function renovar(): Promise<boolean> {
  // The name of this file is another with each release.
  const version = import.meta.url;
  if (sessionStorage.getItem(CLAVE) === version || !(await hayServidor())) return false;
  sessionStorage.setItem(CLAVE, version);
  location.reload();
  return true;
}
