import ajustes from 'ajustes';
import { cargarGuion, quitarGuion } from './guiones';
import { sistemaTelefono } from './telefono';

const MARCO = 'frameChatWolkvox';
const GUION = 'prodID';
/** Where the page in view wants it: the widget may arrive later. */
let abajo: string | undefined;
/** The frame of the closed button is smaller than this, in pixels; that of a conversation is larger. */
const ALTO_CONVERSACION = 120;
const ALTO = { ios: '&height_mobile=86', android: '&height_mobile=90' };

/** Adds the customer-service chat once; without it the app works all the same. */
export async function cargarChat(): Promise<void> {
  if (document.getElementById(MARCO)) return;
  const sistema = sistemaTelefono();
  const url = `${ajustes.CHAT_URL}?prodId=${ajustes.CHAT_PRODUCTO}${sistema ? ALTO[sistema] : ''}`;
  await cargarGuion(url, GUION).catch(() => undefined);
  if (abajo) situarChat(abajo);
  const marco = document.getElementById(MARCO);
  if (marco) marcarConversacion(marco);
}

/** `_chat.scss` hides the button beside amounts, but never an open conversation. */
function marcarConversacion(marco: HTMLElement): void {
  new ResizeObserver(([{ contentRect }]) => {
    marco.classList.toggle('conversacion', contentRect.height > ALTO_CONVERSACION);
  }).observe(marco);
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
  if (marco) marco.style.bottom = donde;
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
