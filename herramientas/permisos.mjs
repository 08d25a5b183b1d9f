/**
 * Capacitor runs this each time it brings the app into a phone package: without these entries
 * a phone refuses what the app asks for, or closes it.
 */
import { readFileSync, writeFileSync } from 'node:fs';

/** Each entry is the text by which it is known to be there, itself, and what it stands before. */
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
      // Android 12 and older ask for them with the camera.
      permiso('READ_EXTERNAL_STORAGE', 32),
      permiso('WRITE_EXTERNAL_STORAGE', 29),
      permiso('READ_CONTACTS'),
      // The contacts are only read, but their plugin asks for both or for none.
      permiso('WRITE_CONTACTS'),
      // The barcode scanner comes with the app, not with the first scan.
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
      // Who chooses a file may film it on the spot.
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
// A phone's backup would take along what waits on it, such as a giro with its people.
texto = texto
  .replace(/\s+android:allowBackup="[^"]*"/, '')
  .replace(/<application\b/, '$& android:allowBackup="false"');
writeFileSync(archivo, texto);
