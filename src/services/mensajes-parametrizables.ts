import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from './http-service';
import { RespuestaError, sinConsecuencias } from './respuesta-error';

/** A text that the back end configures. The app asks for it by its number. */
export interface MensajeParametrizable {
  identificador?: string | number;
  mensaje: string;
  /** Another version of the text. If `palabra` is set, this word in it is a link to `url`. */
  mensajeEspecial?: string;
  url?: string;
  palabra?: string;
  /** A picture that is a link to `url`. */
  icono?: string;
}

export interface RespuestaMensajesGenerales {
  listaMensajesParametrizables?: MensajeParametrizable[];
}

export interface RespuestaMensajesGiros {
  listadoMensajesParametrizable?: MensajeParametrizable[];
  listadoMensajeParametrizableLink?: MensajeParametrizable[];
}

/** An entry of the information page. Its first link is a web address or the name of a page of the app. */
export interface InfoUsuario {
  texto: string;
  icono: string;
  links?: { link?: string }[];
}

export interface RespuestaInfoUsuario {
  /** The first group holds the contacts, the second one the information. */
  infoUsuario?: { infoUsuario: InfoUsuario[] }[];
  mensajeSic?: { icono: string };
}

/** Names for the numbers of the texts, for example `{ resumen: 90, titulo: 149 }`. */
type Numeros = Record<string, number>;
type Textos<N extends Numeros> = Record<keyof N, MensajeParametrizable>;

/** Loads configured texts. A server error counts as a rejection here, so the customer stays on the page. */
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

  /** Loads general texts. A text that the back end doesn't have is empty. */
  async textos<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    const respuesta = await this.funConsultaMensajesParamGene({ identificadores: unidos(numeros) });
    return porNombre(numeros, respuesta.listaMensajesParametrizables);
  }

  /** Loads general texts that a page can do without. They are empty if the request fails. */
  textosOpcionales<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    return this.textos(numeros).catch(() => porNombre(numeros));
  }

  /** Loads texts for giros. They are in a separate list, with numbers of their own. */
  async textosGiros<N extends Numeros>(numeros: N): Promise<Textos<N>> {
    const respuesta = await this.funConsultaMensajesParam({ identificacion: unidos(numeros) });
    return porNombre(numeros, respuesta.listadoMensajesParametrizable);
  }

  /** Loads texts for giros that a page can do without. They are empty if the request fails. */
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

/**
 * Assigns the texts to their names. The texts come in the order of the request, unless the answer contains
 * their numbers.
 */
export function porNombre<N extends Numeros>(
  numeros: N,
  lista: MensajeParametrizable[] = [],
): Textos<N> {
  const conNumero = lista.some((mensaje) => mensaje.identificador !== undefined);
  const textos = Object.entries(numeros).map(([nombre, numero], i) => {
    const texto = conNumero
      ? lista.find(({ identificador }) => String(identificador) === String(numero))
      : lista[i];
    // A text such as "3" may arrive as a number.
    return [nombre, { ...texto, mensaje: String(texto?.mensaje ?? '') }];
  });
  return Object.fromEntries(textos) as Textos<N>;
}
