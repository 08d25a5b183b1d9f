import ajustes from 'ajustes';
import { cargarGuion, quitarGuion } from './guiones';
import { sistemaTelefono } from './telefono';

const MARCO = 'frameChatWolkvox';
const GUION = 'prodID';
/** The last position that `situarChat` got. The widget may load later, and then needs it. */
let abajo: string | undefined;
/** In pixels. The widget's frame is higher than this only during a conversation. */
const ALTO_CONVERSACION = 120;
let medidor: ResizeObserver | undefined;
const ALTO = { ios: '&height_mobile=86', android: '&height_mobile=90' };

/** Loads the customer-service chat once. If this fails, the app works without it. */
export async function cargarChat(): Promise<void> {
  if (document.getElementById(MARCO)) return;
  const sistema = sistemaTelefono();
  const url = `${ajustes.CHAT_URL}?prodId=${ajustes.CHAT_PRODUCTO}${sistema ? ALTO[sistema] : ''}`;
  await cargarGuion(url, GUION).catch(() => undefined);
  if (abajo) situarChat(abajo);
}

/** Loads the chat again, so that the next customer can't read this one's conversation. */
export function reiniciarChat(): void {
  const marco = document.getElementById(MARCO);
  if (!marco) return;
  marco.remove();
  quitarGuion(GUION);
  void cargarChat();
}

/** Sets the distance between the chat and the bottom of the screen. The tab bar needs room there. */
export function situarChat(donde: string): void {
  abajo = donde;
  const marco = document.getElementById(MARCO);
  if (!marco) return;
  marco.style.bottom = donde;
  medidor ??= new ResizeObserver(marcarConversacion);
  medidor.observe(marco);
}

/** On pages with amounts, `_chat.scss` hides the button, but not an open conversation. */
function marcarConversacion(cambios: ResizeObserverEntry[]): void {
  for (const { target, contentRect } of cambios) {
    target.classList.toggle('conversacion', contentRect.height > ALTO_CONVERSACION);
  }
}

declare global {
  interface Window {
    /** Exists only after the chat widget has loaded. */
    SnapEngage?: { startLink(): void; hideButton(): void };
  }
}

/** Opens a conversation with an agent in the chat widget. */
export function conversarEnVivo(): void {
  window.SnapEngage?.startLink();
  window.SnapEngage?.hideButton();
}
