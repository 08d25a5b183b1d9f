const cargas = new Map<string, Promise<void>>();

/** Puts a script into the page, once for each id; settles when it has run. One that failed may be asked for again. */
export function cargarGuion(url: string, id: string): Promise<void> {
  let carga = cargas.get(id);
  if (!carga) {
    carga = insertar(url, id);
    cargas.set(id, carga);
    carga.catch(() => cargas.delete(id));
  }
  return carga;
}

/** The next one who asks for it gets it anew. */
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
