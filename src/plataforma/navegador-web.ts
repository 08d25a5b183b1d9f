/** Returns the browser's name as the back end knows it. The first pattern that matches decides. */
export function funTraerNavegador(agente = navigator.userAgent): string {
  if (/msie\s|trident\/|edge\//i.test(agente)) return 'Edge';
  if (/chrome\//i.test(agente)) return 'Chrome';
  if (/opera\//i.test(agente)) return 'Opera';
  return 'Firefox';
}
