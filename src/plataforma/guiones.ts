const cargas = new Map<string, Promise<void>>();

/**
 * Adds a script to the page and resolves when it has run. Each `id` is loaded once, but a script that failed
 * can be loaded again.
 */
export function cargarGuion(url: string, id: string): Promise<void> {
  let carga = cargas.get(id);
  if (!carga) {
    carga = insertar(url, id);
    cargas.set(id, carga);
    carga.catch(() => cargas.delete(id));
  }
  return carga;
}

/** Removes a script, so that the next `cargarGuion` loads it again. */
export function quitarGuion(id: string): void {
  document.getElementById(id)?.remove();
  cargas.delete(id);
}

function insertar(url: string, id: string): Promise<void> {
  return new Promise((resolver, rechazar) => {
    const guion = document.createElement('script');
    guion.id = id;
    guion.async = true;
    guion.src = url;
    guion.onload = () => resolver();
    guion.onerror = () => {
      guion.remove();
      rechazar(new Error(`Could not load ${url}`));
    };
    document.head.appendChild(guion);
  });
}
