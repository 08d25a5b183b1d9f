import { DefaultWebViewOptions, InAppBrowser } from '@capacitor/inappbrowser';
import { hayPuente } from './telefono';

/** Shows a web page without leaving the app: above it on a phone, in a new window of a browser. */
export async function abrirPaginaWeb(direccion: string): Promise<void> {
  if (!hayPuente()) {
    window.open(direccion, '_blank', 'noopener');
    return;
  }
  await InAppBrowser.openInWebView({
    url: new URL(direccion, location.href).href,
    options: { ...DefaultWebViewOptions, showURL: false, closeButtonText: 'Cerrar' },
  });
}
