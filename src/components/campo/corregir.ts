/** Replaces the text that the customer has just typed, and keeps the cursor before the same characters. */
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
  // The change interrupts a word that a phone's keyboard is composing, but browsers send no `compositionend`.
  // Without that event, Angular may ignore everything that is then typed into a plain `<input>`.
  if (evento.isComposing) {
    campo.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
  }
}
