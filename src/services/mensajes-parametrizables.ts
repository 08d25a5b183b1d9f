import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from './http-service';
import { RespuestaError, sinConsecuencias } from './respuesta-error';

/** A text of the server, known by its number. */
export interface MensajeParametrizable {
  identificador?: string | number;
  mensaje: string;
  /** A second form, in which `palabra` leads to `url`. */
  mensajeEspecial?: string;
  url?: string;
  palabra?: string;
  /** A picture that leads to `url`. */
  icono?: string;
}

export interface RespuestaMensajesGenerales {
  listaMensajesParametrizables?: MensajeParametrizable[];
}

export interface RespuestaMensajesGiros {
  listadoMensajesParametrizable?: MensajeParametrizable[];
  listadoMensajeParametrizableLink?: MensajeParametrizable[];
}

/** An entry of the information page; its first link names a page of the app or a web address. */
export interface InfoUsuario {
  texto: string;
  icono: string;
  links?: { link?: string }[];
}

export interface RespuestaInfoUsuario {
  /** The contacts, then the information. */
  infoUsuario?: { infoUsuario: InfoUsuario[] }[];
  mensajeSic?: { icono: string };
}

/** Names for the numbers that a page asks, such as { resumen: 90, titulo: 149 }. */
type Numeros = Record<string, number>;
type Textos<N extends Numeros> = Record<keyof N, MensajeParametrizable>;

/** A text that can't be had is told, and whoever wanted it stays where he is. */
@Injectable({ providedIn: 'root' })
export class MensajesParametrizables {
  private readonly http = inject(HttpServiceProvider);

  funConsultaMensajesParamGene(solicitud: { identificadores: string | number }) {
    return this.pedir<RespuestaMensajesGenerales>(
      'api/general/consulta-mensajes-parametrizables',
      solicitud,
    );
  }

  funConsultaMensajesParam(solicitud: {
    identificacion: string | number;
    identificacionNovedades?: string;
  }) {
    return this.pedir<RespuestaMensajesGiros>('api/giros/consulta/consultaMensajes', solicitud);
  }

  funConsultaMensajesInfoUsuario() {
    return this.pedir<RespuestaInfoUsuario>('api/general/consulta-informacion-sic', {});
  }

  /** The general texts by name. A text that the server lacks is empty. */
  async textos<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    const respuesta = await this.funConsultaMensajesParamGene({ identificadores: unidos(numeros) });
    return porNombre(numeros, respuesta.listaMensajesParametrizables);
  }

  /** The same for texts that a page can do without: they are empty when they can't be fetched. */
  textosOpcionales<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    return this.textos(numeros).catch(() => porNombre(numeros));
  }

  /** The same for the texts of the giros, which have a list of their own. */
  async textosGiros<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    const respuesta = await this.funConsultaMensajesParam({ identificacion: unidos(numeros) });
    return porNombre(numeros, respuesta.listadoMensajesParametrizable);
  }

  /** Of these too, those that a page can do without. */
  textosGirosOpcionales<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    return this.textosGiros(numeros).catch(() => porNombre(numeros));
  }

  private pedir<R>(ruta: string, solicitud: unknown): Promise<R> {
    return this.http.post<R>(ruta, solicitud).catch((fallo: RespuestaError) => {
      throw sinConsecuencias(fallo);
    });
  }
}

function unidos(numeros: Numeros): string {
  return Object.values(numeros).join(',');
}

/** The server answers in the order asked; where it names the numbers, they decide. */
export function porNombre<N extends Numeros>(
  numeros: N,
  lista: MensajeParametrizable[] = [],
): Textos<N> {
  const conNumero = lista.some((mensaje) => mensaje.identificador !== undefined);
  const textos = Object.entries(numeros).map(([nombre, numero], i) => {
    const texto = conNumero
      ? lista.find(({ identificador }) => String(identificador) === String(numero))
      : lista[i];
    // A text such as "3" may come as a number.
    return [nombre, { ...texto, mensaje: String(texto?.mensaje ?? '') }];
  });
  return Object.fromEntries(textos) as Textos<N>;
}
