/** Starts the stand-in: the folder of the built app as argument, the port in PORT. */
import { iniciarServidor } from './servidor';

const puerto = Number(process.env['PORT'] ?? 8100);
const carpeta = process.argv[2];

if (!carpeta) {
  console.error('Name the folder of the built app.');
  process.exit(1);
}

try {
  const simulador = await iniciarServidor({ puerto, carpeta });
  const sitio = `http://localhost:${simulador.puerto}`;
  console.log(`
Quenda Rozaz   ${sitio}
As on a phone  ${sitio}/?telefono=android  (or ios; "no" switches it off)
Demo customer  mobile 3001234567, PIN 2580

One-time codes appear here.
`);
} catch (fallo) {
  const ocupado = (fallo as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(
    ocupado
      ? `Port ${puerto} is taken: choose another with PORT, as in PORT=${puerto + 1}.`
      : `The server could not start: ${(fallo as Error).message}`,
  );
  process.exit(1);
}
