/** Tests whether the browser can store data. Private modes and full storage refuse it. */
export function seGuarda(): boolean {
  try {
    sessionStorage.setItem('prueba', '');
    sessionStorage.removeItem('prueba');
    return localStorage.length >= 0;
  } catch {
    return false;
  }
}
