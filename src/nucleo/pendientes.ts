import { contex } from './contex';
import { guardar } from './guardar';

/** One thing that waits. It stands by itself: nothing that comes later touches it. */
export interface Pendiente {
  id: number;
  /** Whose it is. */
  numero: string;
  /** Since when it waits. */
  cuando: number;
  /** Nobody has come back for it in a week. */
  vencido?: boolean;
}

const SEMANA = 7 * 24 * 3_600_000;
const RESERVA = 'reserva';

/** Keeps room for what must be noted later, should the store fill up meanwhile. Fails where there is none. */
export function reservarEspacio(): void {
  localStorage.setItem(RESERVA, ' '.repeat(10_000));
}

/** What waits in this browser for its customer, in whichever window or session he comes back. */
export class Pendientes<T extends Pendiente> {
  constructor(private readonly clase: string) {}

  /** Those of the customer who is in, the oldest first. */
  suyos(): T[] {
    return this.todos()
      .filter(({ numero }) => numero === contex.numero)
      .sort((uno, otro) => uno.cuando - otro.cuando);
  }

  todos(): T[] {
    return Object.keys(localStorage)
      .filter((clave) => clave.startsWith(this.clave('')))
      .map((clave) => JSON.parse(localStorage.getItem(clave)!) as T);
  }

  buscar(id: number): T | undefined {
    return (JSON.parse(localStorage.getItem(this.clave(id)) ?? 'null') as T | null) ?? undefined;
  }

  /** Fails where the browser has no room left. */
  guardar(pendiente: T): void {
    const anotar = () => guardar(localStorage, this.clave(pendiente.id), pendiente);
    try {
      anotar();
    } catch {
      localStorage.removeItem(RESERVA);
      anotar();
    }
  }

  /** The same for what nobody should be kept from by a full store. */
  guardarSiCabe(pendiente: T): void {
    try {
      this.guardar(pendiente);
    } catch (error) {
      console.warn(error);
    }
  }

  /** Unless it has come to its end meanwhile. */
  cambiar({ id }: Pick<T, 'id'>, cambios: Partial<T>): void {
    const actual = this.buscar(id);
    if (actual) this.guardarSiCabe({ ...actual, ...cambios });
  }

  olvidar({ id }: Pick<T, 'id'>): void {
    localStorage.removeItem(this.clave(id));
  }

  /** For these nobody has come back in a week. */
  viejos(): T[] {
    return this.todos().filter(({ cuando }) => Date.now() - cuando > SEMANA);
  }

  /** Whoever opens the app clears what nobody has come back for; in two steps, for a clock may be wrong. */
  olvidarViejos(): void {
    for (const viejo of this.viejos()) {
      if (viejo.vencido) this.olvidar(viejo);
      else this.guardarSiCabe({ ...viejo, vencido: true, cuando: Date.now() });
    }
  }

  /** Another window knows more of one of the customer's, or has seen its end. */
  alCambiarEnOtraVentana(seguir: () => void): void {
    window.addEventListener('storage', ({ key, oldValue }) => {
      if (!key?.startsWith(this.clave('')) || !oldValue) return;
      if ((JSON.parse(oldValue) as T).numero === contex.numero) seguir();
    });
  }

  private clave(id: number | ''): string {
    return `${this.clase}-${id}`;
  }
}
