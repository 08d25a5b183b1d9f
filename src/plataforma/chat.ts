import ajustes from 'ajustes';
import { cargarGuion, quitarGuion } from './guiones';
import { sistemaTelefono } from './telefono';

const MARCO = 'frameChatWolkvox';
const GUION = 'prodID';
/** Where the page in view wants it: the widget may arrive later. */
let abajo: string | undefined;
/** In pixels. The frame is lower while it only holds the button, and higher during a conversation. */
const ALTO_CONVERSACION = 120;
let medidor: ResizeObserver | undefined;
const ALTO = { ios: '&height_mobile=86', android: '&height_mobile=90' };

/** Adds the customer-service chat once; without it the app works all the same. */
export async function cargarChat(): Promise<void> {
  if (document.getElementById(MARCO)) return;
  const sistema = sistemaTelefono();
  const url = `${ajustes.CHAT_URL}?prodId=${ajustes.CHAT_PRODUCTO}${sistema ? ALTO[sistema] : ''}`;
  await cargarGuion(url, GUION).catch(() => undefined);
  if (abajo) situarChat(abajo);
}

/** The next customer doesn't find what this one has written. */
export function reiniciarChat(): void {
  const marco = document.getElementById(MARCO);
  if (!marco) return;
  marco.remove();
  quitarGuion(GUION);
  void cargarChat();
}

/** Makes room for the tab bar, or takes it back. */
export function situarChat(donde: string): void {
  abajo = donde;
  const marco = document.getElementById(MARCO);
  if (!marco) return;
  marco.style.bottom = donde;
  medidor ??= new ResizeObserver(marcarConversacion);
  medidor.observe(marco);
}

/** Some pages hide the button (`_chat.scss`), but never a conversation. */
function marcarConversacion(cambios: ResizeObserverEntry[]): void {
  for (const { target, contentRect } of cambios) {
    target.classList.toggle('conversacion', contentRect.height > ALTO_CONVERSACION);
  }
}

declare global {
  interface Window {
    /** There once a widget that offers conversations has loaded. */
    SnapEngage?: { startLink(): void; hideButton(): void };
  }
}

/** Opens a conversation with an agent, in the widget's own window. */
export function conversarEnVivo(): void {
  window.SnapEngage?.startLink();
  window.SnapEngage?.hideButton();
}
