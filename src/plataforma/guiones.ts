/** Puts a script into the page, once for each id; settles when it has run. */
export function cargarGuion(url: string, id: string): Promise<void> {
  if (document.getElementById(id)) return Promise.resolve();
  return new Promise((resolver, rechazar) => {
    const guion = document.createElement('script');
    guion.id = id;
    guion.async = true;
    guion.src = url;
    guion.onload = () => resolver();
    guion.onerror = () => rechazar(new Error(`Could not load ${url}`));
    document.head.appendChild(guion);
  });
}
