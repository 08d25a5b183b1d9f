import { contex } from './contex';
import { guardar } from './guardar';

/**
 * A record that waits in localStorage for its customer. Each record has a key of its own, so a tab that stores
 * one doesn't overwrite the others.
 */
export interface Pendiente {
  id: number;
  /** The customer's mobile number. */
  numero: string;
  /** The time when the record was stored, or when it became `vencido`. */
  cuando: number;
  /** The record is more than a week old, and will be deleted after another week. */
  vencido?: boolean;
}

const SEMANA = 7 * 24 * 3_600_000;
const RESERVA = 'reserva';

/**
 * Reserves room, so that records can still be changed when localStorage has filled up. Throws if there is no
 * room.
 */
export function reservarEspacio(): void {
  localStorage.setItem(RESERVA, ' '.repeat(10_000));
}

/** Records of one kind that wait in this browser until their customer comes back, in any tab or session. */
export class Pendientes<T extends Pendiente> {
  constructor(private readonly clase: string) {}

  /** The records of the current customer, the oldest first. */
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

  /** Throws if localStorage is full. */
  guardar(pendiente: T): void {
    const anotar = () => guardar(localStorage, this.clave(pendiente.id), pendiente);
    try {
      anotar();
    } catch {
      localStorage.removeItem(RESERVA);
      anotar();
    }
  }

  /** Like `guardar`, but a full localStorage doesn't stop the customer. */
  guardarSiCabe(pendiente: T): void {
    try {
      this.guardar(pendiente);
    } catch (error) {
      console.warn(error);
    }
  }

  /** Does nothing if the record has been deleted meanwhile. */
  cambiar({ id }: Pick<T, 'id'>, cambios: Partial<T>): void {
    const actual = this.buscar(id);
    if (actual) this.guardarSiCabe({ ...actual, ...cambios });
  }

  olvidar({ id }: Pick<T, 'id'>): void {
    localStorage.removeItem(this.clave(id));
  }

  viejos(): T[] {
    return this.todos().filter(({ cuando }) => Date.now() - cuando > SEMANA);
  }

  /**
   * Runs when the app starts. A record is deleted in two steps, a week apart, because the clock may have been
   * wrong when its time was noted.
   */
  olvidarViejos(): void {
    for (const viejo of this.viejos()) {
      if (viejo.vencido) this.olvidar(viejo);
      else this.guardarSiCabe({ ...viejo, vencido: true, cuando: Date.now() });
    }
  }

  /**
   * Runs `seguir` when another tab changes or deletes a record of the current customer. `antes` is the record
   * before that change.
   */
  alCambiarEnOtraVentana(seguir: (antes: T) => void): void {
    window.addEventListener('storage', ({ key, oldValue }) => {
      if (!key?.startsWith(this.clave('')) || !oldValue) return;
      const antes = JSON.parse(oldValue) as T;
      if (antes.numero === contex.numero) seguir(antes);
    });
  }

  private clave(id: number | ''): string {
    return `${this.clase}-${id}`;
  }
}
