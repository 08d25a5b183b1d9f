import { Injectable } from '@angular/core';
import { Subject, Subscription } from 'rxjs';

/** The events of the app, and the data that each carries. */
export interface EventosApp {
  'app:inhabilitarSesion': void;
  'app-component:varUsuario': unknown;
  'tabs:mostrarCinta': boolean;
  /** The first page is on screen. */
  'navegacion:primeraPagina': void;
  /** Another page is on screen, or is about to be. */
  'navegacion:enVista': void;
  /** The code of a page could not be fetched, because of the network or a missing file. */
  'navegacion:sinCodigo': void;
  /** A page could not be opened for any other reason. */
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
