import { AppLauncher } from '@capacitor/app-launcher';
import { hayPuente, sistemaTelefono } from './telefono';

/** What the phone's web window tells of one of its pages. */
export interface AvisoVentana {
  url: string;
  code?: number;
  message?: string;
}

/** The window itself: the native side puts it on the page under this name. */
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

/** How a web page is shown that leads back to the app. */
export interface VentanaConVuelta {
  /** Whether an address is the way back. */
  esVuelta: (direccion: string) => boolean;
  /** The way back must have loaded; usually it is enough that it begins to. */
  alCargar?: boolean;
  /** A button closes the window; without one there is only the phone's own way back. */
  botonCerrar?: string;
  /** The first page only passes on to the next one, and isn't shown. */
  primeraOculta?: boolean;
  /** A page begins to load: by then the window has emptied the stores that it shares with the app. */
  alEmpezar?: () => void;
}

export interface CierreVentana {
  motivo: 'vuelta' | 'cerrada' | 'fallo';
  /** The last address that was seen. */
  direccion: string;
  fallo?: AvisoVentana;
}

const AZUL = '#002a87';
const PAUSA_OCULTA = 2000;
/**
 * An iPhone reports the first three when one page takes the place of another, or leaves it to another
 * app; an Android phone the last one for whatever a page fetches without a valid certificate.
 */
const SIN_FALLO = [-999, 102, -1002, 0];

/** An address that comes from outside may hold a script too. */
export function esDireccionWeb(direccion: string | undefined): direccion is string {
  return /^https?:\/\//i.test(direccion ?? '');
}

/** Shows a web page without leaving the app: above it on a phone, in a new window of a browser. */
export async function abrirPaginaWeb(direccion: string): Promise<void> {
  if (!hayPuente()) {
    window.open(direccion, '_blank', 'noopener');
    return;
  }
  const opciones = enTexto({ location: 'no', ...botonDeCierre('Cerrar') });
  const { href, pathname } = new URL(direccion, location.href);
  // An Android phone has no PDF reader in its web window, only in its browser.
  const afuera = sistemaTelefono() === 'android' && /\.pdf$/i.test(pathname);
  cordova.InAppBrowser.open(href, afuera ? '_system' : '_blank', opciones);
}

/** Shows a web page above the app on a phone until it leads back, fails or is closed. */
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
    // An Android phone would keep the button of the window before.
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
    /** Where the page on its way was led to: by the time it has loaded, it may have written over its address. */
    let destino: string | undefined;

    const terminar = () => {
      clearTimeout(reloj);
      resolver(cierre);
    };
    // Only the first end counts: while the window closes, its page goes on loading.
    const cerrar = (fin: Partial<CierreVentana>) => {
      if (cierre.motivo !== 'cerrada') return;
      Object.assign(cierre, fin);
      ventana.close();
      // An iPhone doesn't tell of the end of a window that was never seen.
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
    // An Android phone asks before it follows an address that begins like one of `AllowedSchemes` in
    // capacitor.config.json: with the empty one every address does.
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

/** An address like "bancoapp://pagos" is the phone's business, which opens the bank's own app. */
function dejarAOtraApp(url: string): boolean {
  const loEs = /^(?!https?:)[\w+.-]+:\/\//i.test(url);
  if (loEs) void AppLauncher.openUrl({ url });
  return loEs;
}

/** Android draws the button in a bar of its own, iOS in the one that it has anyway. */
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
