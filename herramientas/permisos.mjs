/**
 * Adds the app's permissions to the package for a phone. Capacitor runs this script each time it copies the
 * app into the package. If an entry is missing, Android refuses the permission and an iPhone closes the app.
 */
import { readFileSync, writeFileSync } from 'node:fs';

/**
 * An entry consists of three texts: a part that shows whether the file already has the entry, the entry
 * itself, and the text before which it is inserted.
 */
const permiso = (nombre, ultimaVersion) => {
  const hasta = ultimaVersion ? ` android:maxSdkVersion="${ultimaVersion}"` : '';
  return [
    `android.permission.${nombre}"`,
    `    <uses-permission android:name="android.permission.${nombre}"${hasta} />\n`,
    '</manifest>',
  ];
};
const motivo = (dato, texto) => [
  `NS${dato}UsageDescription<`,
  `\t<key>NS${dato}UsageDescription</key>\n\t<string>${texto}</string>\n`,
  '</dict>',
];

const UBICACION =
  'Quenda Rozaz usa tu ubicación para mostrarte los servicios y las agencias que tienes cerca.';
const FOTOS = 'Quenda Rozaz usa las fotos que eliges para adjuntarlas a tus solicitudes.';

const PAQUETES = {
  android: {
    archivo: 'android/app/src/main/AndroidManifest.xml',
    entradas: [
      permiso('ACCESS_COARSE_LOCATION'),
      permiso('ACCESS_FINE_LOCATION'),
      permiso('CAMERA'),
      // On Android 12 and older, the request for the camera includes the storage.
      permiso('READ_EXTERNAL_STORAGE', 32),
      permiso('WRITE_EXTERNAL_STORAGE', 29),
      permiso('READ_CONTACTS'),
      // The app only reads the contacts, but the plugin always asks for both permissions.
      permiso('WRITE_CONTACTS'),
      // The phone downloads the barcode scanner with the app instead of at the first scan.
      [
        'com.google.mlkit.vision.DEPENDENCIES"',
        '    <meta-data android:name="com.google.mlkit.vision.DEPENDENCIES" android:value="barcode_ui" />\n    ',
        '</application>',
      ],
    ],
  },
  ios: {
    archivo: 'ios/App/App/Info.plist',
    entradas: [
      motivo('LocationWhenInUse', UBICACION),
      motivo('LocationAlwaysAndWhenInUse', UBICACION),
      motivo(
        'Camera',
        'Quenda Rozaz usa la cámara para leer tu documento y confirmar que eres tú.',
      ),
      motivo('PhotoLibrary', FOTOS),
      motivo('PhotoLibraryAdd', FOTOS),
      // A customer who attaches a file can also record a video.
      motivo('Microphone', 'Tu celular usa el micrófono si grabas un video para adjuntarlo.'),
      motivo(
        'Contacts',
        'Quenda Rozaz usa tus contactos para que elijas a quién le haces una recarga.',
      ),
    ],
  },
};

const { archivo, entradas } = PAQUETES[process.env.CAPACITOR_PLATFORM_NAME];
let texto = readFileSync(archivo, 'utf8');
for (const [marca, entrada, siguiente] of entradas) {
  if (texto.includes(marca)) continue;
  const lugar = texto.lastIndexOf(siguiente);
  texto = texto.slice(0, lugar) + entrada + texto.slice(lugar);
}
// Otherwise the phone's backup would include stored payments, with the data of senders and beneficiaries.
texto = texto
  .replace(/\s+android:allowBackup="[^"]*"/, '')
  .replace(/<application\b/, '$& android:allowBackup="false"');
writeFileSync(archivo, texto);
