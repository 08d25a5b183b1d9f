import { Injectable } from '@angular/core';
import { Subject, Subscription } from 'rxjs';

/** The app's events and what each carries. */
export interface EventosApp {
  'app:inhabilitarSesion': void;
  'app-component:varUsuario': unknown;
  'tabs:mostrarCinta': boolean;
  /** The first page stands, and the customer begins to read. */
  'navegacion:primeraPagina': void;
  /** Another page has come into view, or is about to. */
  'navegacion:enVista': void;
  /** A page's code could not be fetched: the network is gone, or the file is. */
  'navegacion:sinCodigo': void;
  /** A page could not be opened, for whatever else. */
  'navegacion:falla': void;
}

@Injectable({ providedIn: 'root' })
export class Eventos {
  private readonly canales = new Map<keyof EventosApp, Subject<unknown>>();

  publicar<E extends keyof EventosApp>(
    evento: E,
    ...dato: EventosApp[E] extends void ? [] : [EventosApp[E]?]
  ): void {
    this.canales.get(evento)?.next(dato[0]);
  }

  suscribir<E extends keyof EventosApp>(
    evento: E,
    alLlegar: (dato: EventosApp[E]) => void,
  ): Subscription {
    let canal = this.canales.get(evento);
    if (!canal) this.canales.set(evento, (canal = new Subject<unknown>()));
    return canal.subscribe((dato) => alLlegar(dato as EventosApp[E]));
  }
}
