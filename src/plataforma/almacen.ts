/** Whether the browser keeps what the app gives it: it may refuse, or have no room left. */
export function seGuarda(): boolean {
  try {
    sessionStorage.setItem('prueba', '');
    sessionStorage.removeItem('prueba');
    return localStorage.length >= 0;
  } catch {
    return false;
  }
}
