/** Puts another text in the place of what was just typed; the cursor stays before the same characters. */
export function corregir(evento: InputEvent, valor: string): void {
  const campo = evento.target as HTMLInputElement;
  if (valor === campo.value) return;
  const cursor = campo.selectionEnd;
  const detras = campo.value.length - (cursor ?? 0);
  campo.value = valor;
  if (cursor !== null) {
    const lugar = Math.max(valor.length - detras, 0);
    campo.setSelectionRange(lugar, lugar);
  }
  // A phone keyboard's composition is cut short by it, and the browser tells nobody:
  // without its end the form would take no more of what is typed.
  if (evento.isComposing) {
    campo.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
  }
}
