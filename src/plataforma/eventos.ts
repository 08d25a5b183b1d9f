import { Injectable } from '@angular/core';
import { Subject, Subscription } from 'rxjs';

/** The events of the app, and the data that each carries. */
export interface EventosApp {
  /** The session has ended. With `true`, the visible page stays open. Otherwise the log-in opens. */
  'app:inhabilitarSesion': boolean;
  'app-component:varUsuario': unknown;
  'tabs:mostrarCinta': boolean;
  /** The first page is visible. */
  'navegacion:primeraPagina': void;
  /** Another page is visible, or will be soon. */
  'navegacion:enVista': void;
  /** The code of a page couldn't be loaded, because the network or a file is missing. */
  'navegacion:sinCodigo': void;
  /** A page couldn't be opened for another reason. */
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
