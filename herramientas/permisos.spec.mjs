/*
 * Runs the permissions script in a child process on small package files in a temporary folder,
 * then reads the result as XML. The expected permissions are not listed here but collected from
 * the installed plugins, so a plugin that starts to mention another one fails the test until the
 * script adds it.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { JSDOM } from 'jsdom';
import { expect, test } from 'vitest';

/**
 * An absolute URL, because the child process runs in another folder.
 */
const GUION = new URL('permisos.mjs', import.meta.url);

/** Finds all matches of a pattern in the files of the phone plugins. */
function enPlugins(archivos, patron) {
  const textos = ['@capacitor', '@capacitor-community', '@capacitor-mlkit'].flatMap((grupo) =>
    readdirSync(join('node_modules', grupo), { recursive: true })
      .filter((archivo) => archivos.test(archivo))
      .map((archivo) => readFileSync(join('node_modules', grupo, archivo), 'utf8')),
  );
  // Patterns need the `g` flag: without it, `match` returns the first match and its groups instead
  // of all matches.
  return new Set(textos.flatMap((texto) => texto.match(patron) ?? []));
}

const ANDROID = 'android/app/src/main/AndroidManifest.xml';
/**
 * CAMERA is already declared, so adding it again would show up as a duplicate.
 */
const MANIFIESTO = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application
        android:allowBackup="true"
        android:label="Quenda">
    </application>
    <uses-permission android:name="android.permission.CAMERA" />
</manifest>
`;
/**
 * The inner `dict` closes first, so entries inserted before the first `</dict>` would land inside
 * `Escena` and not count as declared.
 */
const INFO = `<plist version="1.0">
<dict>
	<key>Escena</key>
	<dict>
	</dict>
	<key>NSCameraUsageDescription</key>
	<string>Propia</string>
</dict>
</plist>
`;

/** Runs the script twice on the same package, because each release runs it again. */
function empaquetar(sistema, ruta, antes) {
  const cwd = mkdtempSync(join(tmpdir(), 'permisos-'));
  const archivo = join(cwd, ruta);
  mkdirSync(dirname(archivo), { recursive: true });
  writeFileSync(archivo, antes);
  const env = { ...process.env, CAPACITOR_PLATFORM_NAME: sistema };
  // The query makes a second module URL; otherwise Node would reuse the loaded module and the
  // script would run only once.
  const dosVeces = `await import('${GUION}'); await import('${GUION}?otra')`;
  execFileSync(process.execPath, ['--input-type=module', '-e', dosVeces], { cwd, env });
  // As XML, a malformed result throws here instead of being repaired as HTML would be.
  return new JSDOM(readFileSync(archivo, 'utf8'), { contentType: 'text/xml' }).window.document;
}

test.each([
  {
    sistema: 'android',
    archivo: ANDROID,
    antes: MANIFIESTO,
    pedidos: enPlugins(
      /^\w[^/]*\/android\/src\/main\/.*\.(java|kt)$/,
      /(?<=Manifest\.)permission\.\w+/g,
    ),
    // Leaves `permission.CAMERA` from `android.permission.CAMERA`, the same form that the
    // lookbehind extracts from `Manifest.permission.CAMERA`.
    declarados: (xml) =>
      [...xml.querySelectorAll('manifest > uses-permission')].map((entrada) =>
        entrada.getAttribute('android:name').replace('android.', ''),
      ),
  },
  {
    sistema: 'ios',
    archivo: 'ios/App/App/Info.plist',
    antes: INFO,
    pedidos: enPlugins(/^[^/]*\/README\.md$/, /\bNS\w+UsageDescription\b/g),
    declarados: (xml) =>
      [...xml.querySelectorAll('plist > dict > key')]
        .filter((clave) => clave.nextElementSibling?.localName === 'string')
        .map((clave) => clave.textContent),
  },
])('an $sistema package declares each permission of its plugins once', (caso) => {
  const xml = empaquetar(caso.sistema, caso.archivo, caso.antes);
  const declarados = caso.declarados(xml);
  // An empty set would satisfy the next check, for example if the plugins' folders changed and the
  // patterns matched nothing.
  expect(caso.pedidos.size).toBeGreaterThan(4);
  expect(declarados).toEqual(expect.arrayContaining([...caso.pedidos]));
  expect(declarados).toHaveLength(new Set(declarados).size);
});

test('an Android backup does not include the data of the app', () => {
  const aplicacion = empaquetar('android', ANDROID, MANIFIESTO).querySelector('application');
  expect(aplicacion.getAttribute('android:allowBackup')).toBe('false');
  // Shows that replacing the backup attribute keeps its neighbour.
  expect(aplicacion.getAttribute('android:label')).toBe('Quenda');
});
