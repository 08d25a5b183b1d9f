/*
 * Finds the device's position, turns it into a city and a department, and keeps them in `contex`,
 * from which later calls are answered. A search goes from `situar` through `ubicar` to
 * `buscarLugar`, and `elegirLugar` picks the place from the geocoder's entries. `pedirPosicion`
 * and `funObtenerCoordenas` return just the position and leave `contex` as it is. The failures
 * raised here are objects with a `mensaje`, and the searches have a time limit.
 */
import { inject, Injectable } from '@angular/core';
import { contex, write } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { geocodificar, ResultadoGeocodificador } from 'src/plataforma/mapas';
import { faltaPermiso, gpsEncendido, Posicion, posicionActual } from 'src/plataforma/posicion';
import { hayPuente, sistemaTelefono } from 'src/plataforma/telefono';
import { PermisosProvider } from './permisos';
import { Presencia } from './presencia';
import { FalloPropio } from './respuesta-error';

/** The customer's location, which most opening requests need. */
export interface Lugar {
  nombreDepartamento: string;
  nombreCiudad: string;
}

/** The maximum time for finding the position and its address. */
const ESPERA = 60000;
const BUSCANDO = 'Estamos buscando tu ubicación, por favor espera...';

const INCONVENIENTES =
  'Estamos presentando inconvenientes. Por favor vuelve a intentar en unos minutos. ';
const AUTORIZA = (donde: string) =>
  `Para poder hacer uso de Quenda Rozaz necesitas autorizar algunas funciones de tu ${donde} que hemos detectado han sido bloqueadas. Por favor configura de manera manual el permiso de ubicación.`;

@Injectable({ providedIn: 'root' })
export class GeorreferenciacionProvider {
  private readonly cargando = inject(Cargando);
  private readonly permisosProvider = inject(PermisosProvider);
  private readonly presencia = inject(Presencia);

  /**
   * Finds the customer's city and department once for each session. `recalcular` finds them again. If the
   * customer has moved, this fails once, and the next call returns the new location.
   */
  obtenerGeorreferenciacion(recalcular = false): Promise<Lugar> {
    return this.presencia.entregar(this.situar(recalcular));
  }

  private async situar(recalcular: boolean): Promise<Lugar> {
    // Must be read before the fields are emptied below, or the comparison at the end would have no
    // earlier place to compare with.
    const anterior = { ciudad: contex.ciudad, departamento: contex.departamento };
    // Emptying both fields makes the next check fail, which forces a new search.
    if (recalcular) {
      write('ciudad', '');
      write('departamento', '');
    }
    // Both values are needed: a city without a department leads to a new search.
    if (contex.ciudad && contex.departamento) return lugarDeContex();

    const indicador = this.cargando.mostrar(BUSCANDO);
    try {
      await this.ubicar();
    } finally {
      this.cargando.ocultar(indicador);
    }
    // The new place is already in `contex` when this throws. After a move from Cali to Bogotá, the
    // first call rejects, and the next one finds the same place before and after.
    if (
      recalcular &&
      (contex.ciudad !== anterior.ciudad || contex.departamento !== anterior.departamento)
    ) {
      throw fallo(
        'Hemos detectado que cambiaste de ubicacion es necesario que reinices la operación.',
      );
    }
    return lugarDeContex();
  }

  /** Returns the device's position. On Android phones, the app first asks for the permission. */
  pedirPosicion(): Promise<Posicion> {
    return this.presencia.entregar(this.autorizada());
  }

  private async autorizada(): Promise<Posicion> {
    // The permission is settled before the loading layer appears. A refusal ends here, with the
    // message that came with it.
    if (sistemaTelefono() === 'android') {
      const { concedido, mensaje } = await this.permisosProvider.validarUbicacion();
      if (!concedido) throw fallo(mensaje);
    }
    const indicador = this.cargando.mostrar(BUSCANDO);
    try {
      return await this.coordenadas();
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  /** Like `pedirPosicion`, but without asking for the permission first and without a loading layer. */
  funObtenerCoordenas(): Promise<Posicion> {
    return this.presencia.entregar(this.coordenadas());
  }

  private async coordenadas(): Promise<Posicion> {
    try {
      // The error of an expired time limit is caught here too, so it gets the general message
      // below instead of `INCONVENIENTES`.
      return await aTiempo(posicionActual(ESPERA));
    } catch (error) {
      throw fallo(
        faltaPermiso(error)
          ? AUTORIZA('navegador')
          : 'Ocurrió un error obteniendo su posición actual, Por favor intenta mas tarde.',
      );
    }
  }

  private async ubicar(): Promise<void> {
    // The GPS check comes before `aTiempo`, so the time it takes doesn't count towards the limit.
    if (hayPuente()) await this.exigirGps();
    const corte = new AbortController();
    try {
      await aTiempo(this.buscarLugar(corte.signal));
    } finally {
      // Losing the race doesn't stop `buscarLugar`. The signal makes it return after its current
      // wait, so a late answer can't change `contex`. After a successful search, this has no
      // effect.
      corte.abort();
    }
  }

  private async exigirGps(): Promise<void> {
    // A check that fails has its own message, different from the one for a GPS that is switched
    // off.
    const encendido = await gpsEncendido().catch(() => {
      throw fallo('Lo sentimos. No fue posible validar si tu gps está activo.');
    });
    if (!encendido) throw fallo('Para poder acceder a este servicio es necesario encender el GPS.');
  }

  private async buscarLugar(corte: AbortSignal): Promise<void> {
    const { coords } = await posicionActual(ESPERA).catch((error: unknown) => {
      throw fallo(faltaPermiso(error) ? AUTORIZA('dispositivo') : INCONVENIENTES);
    });
    // The signal has to be checked after each wait and before the next `write`, because the time
    // may have run out meanwhile.
    if (corte.aborted) return;
    // The coordinates are stored before the geocoder is asked, so they remain even if no city is
    // found.
    write('latitud', coords.latitude);
    write('longitud', coords.longitude);

    const { estado, resultados } = await this.geocodificar(coords.latitude, coords.longitude);
    if (corte.aborted) return;
    if (estado !== 'OK' || !resultados) {
      throw fallo('No se pudo obtener la ciudad y departamento de tu ubicación. Error:');
    }
    const lugar = elegirLugar(resultados);
    // Without a place, both fields are emptied before the error is thrown, so the next call
    // searches again.
    write('ciudad', lugar?.nombreCiudad ?? '');
    write('departamento', lugar?.nombreDepartamento ?? '');
    if (!lugar)
      throw fallo('Lo sentimos, no fue posible obtener correctamente tu ubicación actual.');
  }

  private async geocodificar(latitud: number, longitud: number) {
    try {
      return await geocodificar(latitud, longitud);
    } catch {
      // Replaces whatever error the request gave with one message for the customer.
      throw fallo('Por favor valida tu conexión a internet.');
    }
  }
}

/** The browser may never answer, for example when the customer ignores its question for the permission. */
function aTiempo<T>(busqueda: Promise<T>): Promise<T> {
  let reloj: ReturnType<typeof setTimeout>;
  const vencida = new Promise<never>((_, rechazar) => {
    // `reloj` is set at once, because a promise runs its function immediately. It therefore has a
    // value when `finally` clears it.
    reloj = setTimeout(() => rechazar(fallo(INCONVENIENTES)), ESPERA);
  });
  // If the search ends first, the timer is cleared and `vencida` stays pending. If the time runs
  // out first, a later failure of the search goes unnoticed, because `race` has already attached a
  // handler to it.
  return Promise.race([busqueda, vencida]).finally(() => clearTimeout(reloj));
}

function fallo(mensaje: string): FalloPropio {
  return { mensaje };
}

function lugarDeContex(): Lugar {
  return { nombreDepartamento: contex.departamento ?? '', nombreCiudad: contex.ciudad ?? '' };
}

/**
 * Reads the city and the department from the last entry with a municipality. Without one, the last department
 * is used for both.
 */
export function elegirLugar(resultados: ResultadoGeocodificador[]): Lugar | undefined {
  // Reverses a copy, because `reverse` would change the caller's array.
  const ultimoDeTipo = (tipo: string) =>
    [...resultados].reverse().find(({ types }) => types.includes(tipo))?.address_components;
  const municipio = ultimoDeTipo('administrative_area_level_2');
  // The department is read from the second component, so an entry with only one, such as
  // "Leticia", isn't enough.
  if (municipio && municipio.length > 1) {
    return { nombreCiudad: municipio[0].long_name, nombreDepartamento: municipio[1].long_name };
  }
  const departamento = ultimoDeTipo('administrative_area_level_1')?.[0].long_name;
  return departamento
    ? { nombreCiudad: departamento, nombreDepartamento: departamento }
    : undefined;
}
