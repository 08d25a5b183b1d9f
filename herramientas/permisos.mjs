/**
 * Capacitor runs this each time it brings the app into a phone package: without these entries
 * a phone refuses what the app asks for, or closes it.
 */
import { readFileSync, writeFileSync } from 'node:fs';

const permiso = (nombre) => [
  `android.permission.${nombre}"`,
  `    <uses-permission android:name="android.permission.${nombre}" />\n`,
];
const motivo = (dato, texto) => [
  `NS${dato}UsageDescription<`,
  `\t<key>NS${dato}UsageDescription</key>\n\t<string>${texto}</string>\n`,
];

const UBICACION =
  'Quenda Rozaz usa tu ubicación para mostrarte los servicios y las agencias que tienes cerca.';
const FOTOS = 'Quenda Rozaz usa las fotos que eliges para adjuntarlas a tus solicitudes.';

/** Each entry with the text by which it is known to be there. */
const PAQUETES = {
  android: {
    archivo: 'android/app/src/main/AndroidManifest.xml',
    final: '</manifest>',
    entradas: [
      permiso('ACCESS_COARSE_LOCATION'),
      permiso('ACCESS_FINE_LOCATION'),
      permiso('CAMERA'),
      permiso('READ_CONTACTS'),
      // The contacts are only read, but their plugin asks for both or for none.
      permiso('WRITE_CONTACTS'),
    ],
  },
  ios: {
    archivo: 'ios/App/App/Info.plist',
    final: '</dict>\n</plist>',
    entradas: [
      motivo('LocationWhenInUse', UBICACION),
      motivo('LocationAlwaysAndWhenInUse', UBICACION),
      motivo(
        'Camera',
        'Quenda Rozaz usa la cámara para leer tu documento y confirmar que eres tú.',
      ),
      motivo('PhotoLibrary', FOTOS),
      motivo('PhotoLibraryAdd', FOTOS),
      motivo(
        'Contacts',
        'Quenda Rozaz usa tus contactos para que elijas a quién le haces una recarga.',
      ),
    ],
  },
};

const { archivo, final, entradas } = PAQUETES[process.env.CAPACITOR_PLATFORM_NAME];
const texto = readFileSync(archivo, 'utf8');
const faltan = entradas.filter(([marca]) => !texto.includes(marca)).map(([, entrada]) => entrada);
const lugar = texto.lastIndexOf(final);
writeFileSync(archivo, texto.slice(0, lugar) + faltan.join('') + texto.slice(lugar));
