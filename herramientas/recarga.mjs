/** Reloads the page after each build. Only the app of `npm run desarrollar` contains this script. */
let espera;
new EventSource('/_mundo/app/cambios').onmessage = () => {
  // A build writes many files, and each one causes a message. The page reloads after the last one.
  clearTimeout(espera);
  espera = setTimeout(() => location.reload(), 200);
};
