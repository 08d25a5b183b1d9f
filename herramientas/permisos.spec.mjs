import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { JSDOM } from 'jsdom';
import { expect, test } from 'vitest';

const GUION = new URL('permisos.mjs', import.meta.url);

/** Every match in those files of the phone plugins. */
function enPlugins(archivos, patron) {
  const textos = ['@capacitor', '@capacitor-community', '@capacitor-mlkit'].flatMap((grupo) =>
    readdirSync(join('node_modules', grupo), { recursive: true })
      .filter((archivo) => archivos.test(archivo))
      .map((archivo) => readFileSync(join('node_modules', grupo, archivo), 'utf8')),
  );
  return new Set(textos.flatMap((texto) => texto.match(patron) ?? []));
}

const MANIFIESTO = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application>
    </application>
    <uses-permission android:name="android.permission.CAMERA" />
</manifest>
`;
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

test.each([
  {
    sistema: 'android',
    archivo: 'android/app/src/main/AndroidManifest.xml',
    antes: MANIFIESTO,
    pedidos: enPlugins(
      /^\w[^/]*\/android\/src\/main\/.*\.(java|kt)$/,
      /(?<=Manifest\.)permission\.\w+/g,
    ),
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
])('an $sistema package declares once whatever its plugins ask for', (caso) => {
  const cwd = mkdtempSync(join(tmpdir(), 'permisos-'));
  const archivo = join(cwd, caso.archivo);
  mkdirSync(dirname(archivo), { recursive: true });
  writeFileSync(archivo, caso.antes);
  const env = { ...process.env, CAPACITOR_PLATFORM_NAME: caso.sistema };
  const dosVeces = `await import('${GUION}'); await import('${GUION}?otra')`;
  execFileSync(process.execPath, ['--input-type=module', '-e', dosVeces], { cwd, env });
  const { window } = new JSDOM(readFileSync(archivo, 'utf8'), { contentType: 'text/xml' });
  const declarados = caso.declarados(window.document);
  expect(caso.pedidos.size).toBeGreaterThan(4);
  expect(declarados).toEqual(expect.arrayContaining([...caso.pedidos]));
  expect(declarados).toHaveLength(new Set(declarados).size);
});
