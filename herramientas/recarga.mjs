/** Reloads the page after each build. Only the app of `npm run desarrollar` contains this script. */
const cambios = new EventSource('/_mundo/app/cambios');
let espera;
cambios.onmessage = () => {
  // A build writes many files, and each one causes a message. The page reloads after the last one.
  clearTimeout(espera);
  espera = setTimeout(() => location.reload(), 200);
};
// After a change in its code, the simulator restarts, and the browser connects to it again.
cambios.onerror = () => (cambios.onopen = () => location.reload());
