/**
 * The simulated phone. It replaces the native side of Capacitor, so the app runs in a browser as if it
 * were installed on a phone. `?telefono=android` (or `ios`) turns it on for the browser tab, and
 * `?telefono=no` turns it off.
 *
 * Tests change its settings with POST /_mundo/telefono, or in the page with
 * `__telefono.cambiar({ red: 'none' })`. `__telefono.atras()` presses the back button, and
 * `__telefono.llamadas` lists the calls that the app has made to the phone.
 *
 * To add a plugin, write its methods into `plugins` below.
 */
import type { AjustesTelefono, CambiosTelefono } from './mundo';

/**
 * The first script of the start page. It loads the simulated phone only in browser tabs where the
 * phone is turned on.
 */
export const ARRANQUE_TELEFONO = `(() => {
  const pedido = new URLSearchParams(location.search).get('telefono');
  if (pedido) sessionStorage.setItem('__telefono', pedido);
  if (/android|ios/.test(sessionStorage.getItem('__telefono')))
    document.write('<script src="/_mundo/telefono.js"><\\/script>');
})()`;

export function guionTelefono(ajustes: AjustesTelefono): string {
  return `(${telefonoSimulado})(${JSON.stringify(ajustes)})`;
}

/**
 * The page runs the source text of this function, so the function can't use anything declared
 * outside it.
 */
function telefonoSimulado(ajustes: AjustesTelefono): void {
  type Datos = Record<string, unknown>;
  type Metodo = (opciones: Datos) => unknown;
  interface Oyente {
    plugin: string;
    evento: unknown;
    aviso: (datos: unknown) => void;
  }

  const telefono = String(sessionStorage.getItem('__telefono'));
  const esIos = telefono === 'ios';
  // The app empties sessionStorage when a session ends. Without this line the next page would load
  // without the simulated phone.
  addEventListener('pagehide', () => sessionStorage.setItem('__telefono', telefono));
  const agente = esIos
    ? 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148'
    : `Mozilla/5.0 (Linux; Android ${ajustes.versionSistema}; Simulado) AppleWebKit/537.36 Chrome/130.0 Mobile Safari/537.36`;
  const oyentes = new Map<string, Oyente>();
  const llamadas: { plugin: string; metodo: string; opciones: unknown }[] = [];
  let avisos = 0;
  let cerrarVentana: (() => void) | undefined;

  const falla = (message: string, code?: string) => {
    throw Object.assign(new Error(message), { code });
  };

  const avisar = (plugin: string, evento: string, datos?: unknown) => {
    for (const oyente of [...oyentes.values()]) {
      if (oyente.plugin === plugin && oyente.evento === evento) oyente.aviso(datos);
    }
  };

  const estadoRed = () => ({
    connected: ajustes.red !== 'none',
    connectionType: ajustes.red,
  });

  type Permiso = keyof AjustesTelefono['permisos'];
  const permiso = (cual: Permiso) => ajustes.permisos[cual];
  const pedirPermiso = (cual: Permiso) => {
    if (permiso(cual) === 'prompt') ajustes.permisos[cual] = 'granted';
    return permiso(cual);
  };

  const exigirGps = () =>
    ajustes.gps || falla('Location services are not enabled.', 'OS-PLUG-GLOC-0007');
  const posicion = ({ timeout = 10_000 }: { timeout?: number }) => {
    exigirGps();
    if (ubicacion(pedirPermiso('ubicacion')).coarseLocation !== 'granted') {
      falla('Location permission request was denied.', 'OS-PLUG-GLOC-0003');
    }
    // Indoors, a real phone may need more than the default timeout of 10 seconds, so the app must
    // allow at least 30. With less, the simulated phone fails at once.
    if (timeout < 30_000) falla('Could not obtain location in time.', 'OS-PLUG-GLOC-0010');
    const { latitud, longitud } = ajustes.posicion;
    return {
      timestamp: Date.now(),
      coords: { latitude: latitud, longitude: longitud, accuracy: 20, altitude: null },
    };
  };
  const ubicacion = (estado: string) =>
    estado === 'approximate'
      ? { location: 'denied', coarseLocation: 'granted' }
      : { location: estado, coarseLocation: estado };

  /** Android downloads the scanner module the first time that an app needs it. */
  let hayLector = false;
  const instalarLector = () => {
    setTimeout(() => {
      hayLector = true;
      const COMPLETED = 4;
      avisar('BarcodeScanner', 'googleBarcodeScannerModuleInstallProgress', { state: COMPLETED });
    }, 500);
  };
  const leerCodigo = () => {
    if (!esIos && !hayLector) falla('The Google Barcode Scanner Module is not available.');
    if (pedirPermiso('camara') !== 'granted') falla('User denied access to camera.');
    if (!ajustes.escaner) return falla('scan canceled.');
    const { texto, formato } = ajustes.escaner;
    return [{ rawValue: texto, displayValue: texto, format: formato, valueType: 'TEXT' }];
  };

  const contacto = ({ nombre, celular }: AjustesTelefono['contactos'][number], i: number) => ({
    contactId: String(i + 1),
    name: { display: nombre },
    phones: [{ type: 'mobile', number: celular }],
  });

  /**
   * On Android, the in-app browser keeps the footer options of the previous one unless the app sets
   * them again.
   */
  let pieAnterior: Record<string, string> = {};

  /** The in-app browser, with those options and events of the real plugin that the app uses. */
  const abrirVentana = (direccion: string, destino: string, texto: string) => {
    llamadas.push({ plugin: 'InAppBrowser', metodo: 'open', opciones: { direccion, texto } });
    if (destino === '_system') return window.open(direccion, '_blank', 'noopener');
    const opciones: Record<string, string> = {
      ...pieAnterior,
      ...Object.fromEntries(texto.split(',').map((opcion) => opcion.split('='))),
    };
    const { footer, closebuttoncaption } = opciones;
    if (!esIos) pieAnterior = { footer, closebuttoncaption };
    const oyentesVentana: { evento: string; aviso: (datos: Datos) => void }[] = [];
    const avisarVentana = (type: string, datos: Datos = {}) => {
      for (const { evento, aviso } of oyentesVentana)
        if (evento === type) aviso({ type, ...datos });
    };
    // The in-app browser shares localStorage and sessionStorage with the app, and this option
    // empties both.
    if (opciones['cleardata'] === 'yes') {
      const telefono = String(sessionStorage.getItem('__telefono'));
      sessionStorage.clear();
      localStorage.clear();
      sessionStorage.setItem('__telefono', telefono);
    }

    const marco = document.createElement('iframe');
    marco.title = 'Navegador';
    marco.style.cssText = 'flex:1;border:0;background:#fff';
    let anunciada = '';
    let cargando = false;
    const anunciar = (url: string) => {
      if (url !== anunciada) avisarVentana('loadstart', { url });
      anunciada = url;
    };
    const empezar = (url: string) => {
      if (esIos && cargando) avisarVentana('loaderror', { url, code: -999, message: 'cancelled' });
      cargando = true;
      anunciar(url);
    };
    const dejarAOtraApp = (url: string) => {
      if (!esIos) return avisarVentana('customscheme', { url });
      avisarVentana('loadstart', { url });
      avisarVentana('loaderror', { url: anunciada, code: -1002, message: 'unsupported URL' });
    };
    marco.onload = () => {
      const pagina = marco.contentWindow as (Window & { navigation?: EventTarget }) | null;
      let url = direccion;
      try {
        url = pagina?.location.href ?? url;
        // The app may close the in-app browser as soon as a page starts to load, so the `load`
        // event would be too late.
        pagina?.navigation?.addEventListener('navigate', (evento) => {
          const { destination, hashChange } = evento as Event & {
            destination: { url: string };
            hashChange: boolean;
          };
          const deOtraApp = /^bancoapp:/.test(destination.url);
          if (deOtraApp) dejarAOtraApp(destination.url);
          else if (!hashChange) empezar(destination.url);
          // Without this line, Chromium would try to open the bank's app, or load a page in an
          // in-app browser that the app has closed.
          if (deOtraApp || !marco.isConnected) evento.preventDefault();
        });
      } catch {
        // The address of a page from another origin can't be read.
      }
      // If `cargando` is true, `empezar` has already announced this page. A second `loadstart` would
      // be wrong, even if the page has changed its address since.
      if (!cargando) anunciar(url);
      // Android also reports resources without a valid certificate, such as blocked advertising.
      // The app must ignore these errors.
      if (!esIos) avisarVentana('loaderror', { url: 'https://anuncios.example/', code: 0 });
      cargando = false;
      avisarVentana('loadstop', { url });
    };

    const cerrar = document.createElement('button');
    // If the in-app browser has no close button, this one acts as the phone's back button.
    cerrar.textContent = ((esIos || footer === 'yes') && closebuttoncaption) || 'Atrás';
    cerrar.style.cssText =
      'min-height:44px;border:0;background:#002a87;color:#fff;font:16px sans-serif';
    const capa = document.createElement('div');
    capa.id = '__navegador';
    capa.style.cssText =
      'position:fixed;inset:0;z-index:2147483647;display:flex;flex-direction:column';
    capa.append(marco, cerrar);
    let vista = false;
    const mostrar = (visible: boolean) => {
      vista ||= visible;
      capa.style.display = visible ? 'flex' : 'none';
    };
    mostrar(opciones['hidden'] !== 'yes');

    const close = () => {
      if (!capa.isConnected) return;
      capa.remove();
      cerrarVentana = undefined;
      // An iPhone sends no `exit` event for an in-app browser that was never visible.
      if (vista || !esIos) setTimeout(() => avisarVentana('exit'));
    };
    cerrar.onclick = close;
    cerrarVentana?.();
    cerrarVentana = close;
    document.body.append(capa);
    setTimeout(() => {
      if (ajustes.navegador) {
        anunciar(direccion);
        // The in-app browser of Android can't show a PDF.
        if (!esIos && direccion.endsWith('.pdf')) return;
        // In a frame, a `data:` page would inherit the app's Content-Security-Policy, which blocks
        // its scripts. So the simulator serves it as a normal page.
        const escrita = direccion.startsWith('data:');
        marco.src = escrita
          ? `/_mundo/telefono/ventana?${encodeURIComponent(direccion)}`
          : direccion;
      } else {
        avisarVentana('loaderror', { url: direccion, code: -2, message: 'net::ERR_FAILED' });
      }
    });
    return {
      addEventListener: (evento: string, aviso: (datos: Datos) => void) =>
        oyentesVentana.push({ evento, aviso }),
      show: () => mostrar(true),
      hide: () => mostrar(false),
      close,
    };
  };

  /**
   * The camera preview lies behind the app, as on a phone, so the app's page must be transparent.
   * If the app uses the camera wrongly, a real phone takes a bad photo or ends the app. The
   * simulated phone prints a console error instead, which makes a browser test fail.
   */
  let vistaPrevia: HTMLElement | undefined;
  const exigirCamaraLibre = (libre = true) => {
    if (document.hidden || !libre)
      console.error('Android ends an app that does this to its camera');
  };
  const apagarCamara = async () => {
    exigirCamaraLibre();
    await new Promise((seguir) => setTimeout(seguir));
    vistaPrevia?.remove();
    vistaPrevia = undefined;
  };
  const encenderCamara = ({ disableExifHeaderStripping = true }: Datos) => {
    if (permiso('camara') !== 'granted') falla('Camera permission is denied.');
    if (disableExifHeaderStripping) console.error('Android leaves such a picture on its side');
    exigirCamaraLibre(!vistaPrevia);
    vistaPrevia = document.createElement('div');
    vistaPrevia.id = '__camara';
    vistaPrevia.style.cssText =
      'position:fixed;inset:0;z-index:-1;background:radial-gradient(circle at 50% 40%,#c89b7b 30%,#456 31%)';
    document.body.append(vistaPrevia);
  };

  const nada = () => undefined;

  const plugins: Record<string, Record<string, Metodo>> = {
    App: {
      exitApp: () => {
        // Closing the app ends its session, but the simulated phone stays on.
        sessionStorage.clear();
        location.replace(`/paginas/app-cerrada?telefono=${telefono}`);
      },
      getInfo: () => ({
        name: 'Quenda Rozaz',
        id: 'co.quenda.rozaz',
        build: '1',
        version: '2.8.4',
      }),
      getState: () => ({ isActive: true }),
      getLaunchUrl: nada,
      minimizeApp: nada,
      getAppLanguage: () => ({ value: 'es' }),
      toggleBackButtonHandler: nada,
    },
    AppLauncher: {
      canOpenUrl: () => ({ value: true }),
      openUrl: () => ({ completed: true }),
    },
    BarcodeScanner: {
      isSupported: () => ({ supported: true }),
      isGoogleBarcodeScannerModuleAvailable: () =>
        esIos ? falla('Not implemented on iOS.', 'UNIMPLEMENTED') : { available: hayLector },
      installGoogleBarcodeScannerModule: instalarLector,
      checkPermissions: () => ({ camera: permiso('camara') }),
      requestPermissions: () => ({ camera: pedirPermiso('camara') }),
      scan: () => ({ barcodes: leerCodigo() }),
      startScan: () => {
        const barcodes = leerCodigo();
        setTimeout(() => avisar('BarcodeScanner', 'barcodesScanned', { barcodes }), 200);
      },
      stopScan: nada,
      openSettings: nada,
    },
    Camera: {
      checkPermissions: () => ({ camera: permiso('camara'), photos: permiso('camara') }),
      requestPermissions: () => ({ camera: pedirPermiso('camara'), photos: permiso('camara') }),
    },
    CameraPreview: {
      start: encenderCamara,
      capture: ({ quality = 85 }: { quality?: number }) => {
        if (quality < 100) console.error('An iPhone takes this for the worst quality');
        const lienzo = document.createElement('canvas');
        [lienzo.width, lienzo.height] = [720, 1280];
        const pincel = lienzo.getContext('2d')!;
        pincel.fillStyle = '#456';
        pincel.fillRect(0, 0, 720, 1280);
        // Random, because two real photos are never equal.
        pincel.fillStyle = '#c89b7b';
        pincel.ellipse(360, 500, 250, 320 + Math.random() * 40, 0, 0, 7);
        pincel.fill();
        return { value: lienzo.toDataURL('image/png').split(',')[1] };
      },
      stop: apagarCamara,
    },
    Contacts: {
      checkPermissions: () => ({ contacts: permiso('contactos') }),
      requestPermissions: () => ({ contacts: pedirPermiso('contactos') }),
      // A phone returns its contacts in no particular order. The app must sort them.
      getContacts: () => ({ contacts: ajustes.contactos.map(contacto).reverse() }),
      pickContact: () => ({ contact: contacto(ajustes.contactos[0], 0) }),
    },
    Device: {
      getId: () => ({ identifier: ajustes.identificador }),
      getInfo: () => ({
        name: 'Teléfono de prueba',
        model: ajustes.modelo,
        manufacturer: 'Simulado',
        platform: esIos ? 'ios' : 'android',
        operatingSystem: esIos ? 'ios' : 'android',
        osVersion: ajustes.versionSistema,
        isVirtual: true,
        webViewVersion: '130.0',
      }),
      getBatteryInfo: () => ({ batteryLevel: 1, isCharging: true }),
      getLanguageCode: () => ({ value: 'es' }),
      getLanguageTag: () => ({ value: 'es-CO' }),
    },
    Geolocation: {
      checkPermissions: () => exigirGps() && ubicacion(permiso('ubicacion')),
      requestPermissions: () => exigirGps() && ubicacion(pedirPermiso('ubicacion')),
      getCurrentPosition: posicion,
      clearWatch: nada,
    },
    Network: { getStatus: estadoRed },
    Printer: { printHtml: nada },
    SplashScreen: { show: nada, hide: nada },
    StatusBar: {
      setStyle: nada,
      setBackgroundColor: nada,
      setOverlaysWebView: nada,
      show: nada,
      hide: nada,
      getInfo: () => ({ visible: true, style: 'DEFAULT', color: '#000000', overlays: false }),
    },
  };

  const puente = {
    Plugins: {},
    PluginHeaders: Object.entries(plugins).map(([name, metodos]) => ({
      name,
      methods: [
        ...[...Object.keys(metodos), 'removeAllListeners'].map((metodo) => ({
          name: metodo,
          rtype: 'promise',
        })),
        { name: 'addListener' },
        { name: 'removeListener' },
      ],
    })),
    async nativePromise(plugin: string, metodo: string, opciones: Datos = {}) {
      llamadas.push({ plugin, metodo, opciones });
      if (metodo !== 'removeAllListeners') return plugins[plugin][metodo](opciones);
      for (const [id, oyente] of oyentes) if (oyente.plugin === plugin) oyentes.delete(id);
      return undefined;
    },
    nativeCallback(plugin: string, metodo: string, opciones: Datos, aviso: Oyente['aviso']) {
      if (metodo === 'removeListener') {
        oyentes.delete(String(opciones['callbackId']));
        return '';
      }
      const id = String(++avisos);
      oyentes.set(id, { plugin, evento: opciones['eventName'], aviso });
      return id;
    },
  };

  const cambiar = ({ permisos, ...cambios }: CambiosTelefono) => {
    const antes = ajustes.red;
    Object.assign(ajustes, cambios);
    Object.assign(ajustes.permisos, permisos);
    if (ajustes.red !== antes) avisar('Network', 'networkStatusChange', estadoRed());
  };

  Object.defineProperty(navigator, 'userAgent', { get: () => agente, configurable: true });
  const mensajero = { postMessage: nada };
  Object.assign(window, {
    Capacitor: puente,
    cordova: { InAppBrowser: { open: abrirVentana } },
    ...(esIos
      ? { webkit: { messageHandlers: { bridge: mensajero } } }
      : { androidBridge: mensajero }),
    __telefono: {
      ajustes,
      llamadas,
      cambiar,
      avisar,
      /**
       * Presses the phone's back button. An open in-app browser closes, and the app doesn't notice
       * the button.
       */
      atras() {
        if (cerrarVentana) return cerrarVentana();
        avisar('App', 'backButton', { canGoBack: history.length > 1 });
        document.dispatchEvent(new Event('backbutton'));
      },
    },
  });

  new EventSource('/_mundo/telefono/cambios').onmessage = ({ data }) => cambiar(JSON.parse(data));
}
