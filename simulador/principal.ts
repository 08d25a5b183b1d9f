/** Starts the stand-in: the folder of the built app as argument, the port in PORT. */
import { iniciarServidor } from './servidor';

const puerto = Number(process.env['PORT'] ?? 8100);
const carpeta = process.argv[2];

if (!carpeta) {
  console.error('Falta la carpeta de la aplicación construida.');
  process.exit(1);
}

try {
  const simulador = await iniciarServidor({ puerto, carpeta });
  const sitio = `http://localhost:${simulador.puerto}`;
  console.log(`
Quenda Rozaz        ${sitio}
Como en un celular  ${sitio}/?telefono=android  (también ios; "no" lo apaga)
Cliente de prueba   celular 3001234567, contraseña 2580
Los códigos de verificación salen en esta consola.
`);
} catch (fallo) {
  const ocupado = (fallo as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(
    ocupado
      ? `El puerto ${puerto} está ocupado. Escoge otro con PORT, por ejemplo PORT=${puerto + 1}.`
      : `El servidor no pudo arrancar: ${(fallo as Error).message}`,
  );
  process.exit(1);
}
