import { AppLauncher } from '@capacitor/app-launcher';
import { hayPuente, sistemaTelefono } from './telefono';

/** An event of the in-app browser about a page. Only the event `loaderror` has a `code` and a `message`. */
export interface AvisoVentana {
  url: string;
  code?: number;
  message?: string;
}

/** An open in-app browser, as its plugin returns it. */
interface VentanaNativa {
  addEventListener(
    evento: 'loadstart' | 'loadstop' | 'loaderror' | 'customscheme' | 'exit',
    alLlegar: (aviso: AvisoVentana) => void,
  ): void;
  show(): void;
  close(): void;
}
declare const cordova: {
  InAppBrowser: { open(direccion: string, destino: string, opciones: string): VentanaNativa };
};

/** Options for a web page that returns to the app. */
export interface VentanaConVuelta {
  /** Tells whether an address is the return to the app. */
  esVuelta: (direccion: string) => boolean;
  /**
   * With `true`, the return counts when its page has loaded. Otherwise it counts as soon as the page begins
   * to load.
   */
  alCargar?: boolean;
  /**
   * The text of a button that closes the in-app browser. Without it, only the phone's own back gesture closes
   * the in-app browser.
   */
  botonCerrar?: string;
  /** The first page only redirects to the next one, so it isn't shown. */
  primeraOculta?: boolean;
  /**
   * Runs when a page begins to load. By then the in-app browser has emptied localStorage and sessionStorage,
   * which it shares with the app.
   */
  alEmpezar?: () => void;
}

export interface CierreVentana {
  motivo: 'vuelta' | 'cerrada' | 'fallo';
  /** The last address that the in-app browser reported. */
  direccion: string;
  fallo?: AvisoVentana;
}

const AZUL = '#002a87';
const PAUSA_OCULTA = 2000;
/**
 * Error codes that aren't failures. iPhones report the first three when a page is replaced by another one or
 * opens another app. Android reports the last one for any file with an invalid certificate.
 */
const SIN_FALLO = [-999, 102, -1002, 0];

/** An address from outside could be a `javascript:` URL. */
export function esDireccionWeb(direccion: string | undefined): direccion is string {
  return /^https?:\/\//i.test(direccion ?? '');
}

/** Opens a web page without closing the app: above the app on a phone, in a new tab in a browser. */
export async function abrirPaginaWeb(direccion: string): Promise<void> {
  if (!hayPuente()) {
    window.open(direccion, '_blank', 'noopener');
    return;
  }
  const opciones = enTexto({ location: 'no', ...botonDeCierre('Cerrar') });
  const { href, pathname } = new URL(direccion, location.href);
  // Android's in-app browser can't show a PDF, but the phone's browser can.
  const afuera = sistemaTelefono() === 'android' && /\.pdf$/i.test(pathname);
  cordova.InAppBrowser.open(href, afuera ? '_system' : '_blank', opciones);
}

/** Shows a web page above the app on a phone, until the page returns to the app, fails or is closed. */
export function abrirHastaVolver(
  direccion: string,
  { esVuelta, alCargar, botonCerrar, primeraOculta, alEmpezar }: VentanaConVuelta,
): Promise<CierreVentana> {
  const opciones = enTexto({
    zoom: 'no',
    location: 'no',
    toolbar: sistemaTelefono() === 'ios' ? 'yes' : 'no',
    hidden: primeraOculta ? 'yes' : 'no',
    hardwareback: 'no',
    // Without this, Android would keep the close button of the previous in-app browser.
    footer: 'no',
    clearcache: 'yes',
    cleardata: 'yes',
    ...(botonCerrar && botonDeCierre(botonCerrar)),
  });
  return new Promise((resolver) => {
    const ventana = cordova.InAppBrowser.open(direccion, '_blank', opciones);
    const cierre: CierreVentana = { motivo: 'cerrada', direccion: '' };
    let oculta = primeraOculta;
    let reloj: ReturnType<typeof setTimeout> | undefined;
    /**
     * The address with which the page began to load. A page may change its own address while it loads, and
     * the return would then be missed.
     */
    let destino: string | undefined;

    const terminar = () => {
      clearTimeout(reloj);
      resolver(cierre);
    };
    // Only the first result counts, because the page goes on loading while the in-app browser closes.
    const cerrar = (fin: Partial<CierreVentana>) => {
      if (cierre.motivo !== 'cerrada') return;
      Object.assign(cierre, fin);
      ventana.close();
      // An iPhone sends no `exit` event for an in-app browser that was never shown.
      if (oculta) terminar();
    };
    const seguir = (url: string, cuenta: boolean) => {
      if (cierre.motivo !== 'cerrada') return;
      cierre.direccion = url;
      if (cuenta && esVuelta(url)) cerrar({ motivo: 'vuelta' });
    };
    const mostrar = () => {
      oculta = false;
      ventana.show();
    };
    // Android sends this event for addresses that begin with an entry of `AllowedSchemes` in
    // capacitor.config.json. The empty entry there matches every address.
    ventana.addEventListener('customscheme', ({ url }) => dejarAOtraApp(url));
    ventana.addEventListener('loadstart', ({ url }) => {
      if (dejarAOtraApp(url)) return;
      alEmpezar?.();
      destino = url;
      seguir(url, !alCargar);
    });
    ventana.addEventListener('loadstop', ({ url }) => {
      if (oculta) reloj ??= setTimeout(mostrar, PAUSA_OCULTA);
      seguir(destino ?? url, !!alCargar);
      destino = undefined;
    });
    ventana.addEventListener('loaderror', (fallo) => {
      if (SIN_FALLO.includes(Number(fallo.code)) || dejarAOtraApp(fallo.url)) return;
      cerrar({ motivo: 'fallo', fallo });
    });
    ventana.addEventListener('exit', terminar);
  });
}

/** An address such as "bancoapp://pagos" belongs to another app on the phone, for example the bank's. */
function dejarAOtraApp(url: string): boolean {
  const loEs = /^(?!https?:)[\w+.-]+:\/\//i.test(url);
  if (loEs) void AppLauncher.openUrl({ url });
  return loEs;
}

/** Android draws the button in a footer of its own, iOS in the existing toolbar. */
function botonDeCierre(texto: string): Record<string, string> {
  const boton = { closebuttoncaption: texto, closebuttoncolor: '#ffffff' };
  return sistemaTelefono() === 'ios'
    ? { toolbarposition: 'bottom', toolbarcolor: AZUL, ...boton, hidenavigationbuttons: 'yes' }
    : { footer: 'yes', footercolor: AZUL, ...boton };
}

function enTexto(opciones: Record<string, string>): string {
  return Object.entries(opciones)
    .map(([nombre, valor]) => `${nombre}=${valor}`)
    .join(',');
}
