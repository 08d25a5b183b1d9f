/** In the build of `npm run desarrollar` only: the page loads anew once the app has been built again. */
let espera;
new EventSource('/_mundo/app/cambios').onmessage = () => {
  // A build writes many files.
  clearTimeout(espera);
  espera = setTimeout(() => location.reload(), 200);
};
