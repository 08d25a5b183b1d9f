/**
 * Starts the simulator on the port in `PORT`. The first argument is the folder of the built app.
 * The second one is optional: a file that keeps sessions and balances while the simulator restarts.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { iniciarServidor } from './servidor';

const puerto = Number(process.env['PORT'] ?? 8100);
const [, , carpeta, recuerdo] = process.argv;

if (!carpeta) {
  console.error('Name the folder of the built app.');
  process.exit(1);
}

try {
  const { mundo, puerto: abierto } = await iniciarServidor({ puerto, carpeta });
  if (recuerdo && existsSync(recuerdo)) {
    mundo.retomar(readFileSync(recuerdo));
    console.log('[simulador] has changed; sessions and balances go on');
  } else {
    presentar(`http://localhost:${abierto}`);
  }
  if (recuerdo) {
    process.on('SIGTERM', () => {
      writeFileSync(recuerdo, mundo.guardar());
      process.exit();
    });
  }
} catch (fallo) {
  const ocupado = (fallo as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(
    ocupado
      ? `Port ${puerto} is taken: choose another with PORT, as in PORT=${puerto + 1}.`
      : `The server could not start: ${(fallo as Error).message}`,
  );
  process.exit(1);
}

function presentar(sitio: string): void {
  console.log(`
Quenda Rozaz   ${sitio}
As on a phone  ${sitio}/?telefono=android  (or ios; "no" switches it off)
Demo customer  mobile 3001234567, PIN 2580

One-time codes appear here.
`);
}
