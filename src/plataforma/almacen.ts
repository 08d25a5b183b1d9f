/** Tests whether the browser can store data. It can't in some private modes, or if its storage is full. */
export function seGuarda(): boolean {
  try {
    sessionStorage.setItem('prueba', '');
    sessionStorage.removeItem('prueba');
    return localStorage.length >= 0;
  } catch {
    return false;
  }
}
