import { inject, Injectable } from '@angular/core';
import { OpcionesPregunta } from 'src/services/alerta';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';

export interface PreguntaSalida extends OpcionesPregunta {
  /** The second button leaves the page, and the first one stays. */
  saleElSegundo?: boolean;
}

export const SIN_TERMINAR = '¿Quieres salir sin terminar?';
export const SI_O_NO: PreguntaSalida = {
  titulo: 'Confirmación',
  mensaje: '¿Seguro que quieres salir?',
  textoBotonOk: 'Si',
  textoBotonCancel: 'No',
};
export const SIGUE_EL_PAGO: PreguntaSalida = {
  titulo: 'Confirmar',
  mensaje: '¿Quieres continuar con el pago?',
  textoBotonOk: 'Continuar con el pago',
  textoBotonCancel: 'Cancelar',
  saleElSegundo: true,
};

/** Asks whether the customer wants to leave the page. If so, the home page opens. */
@Injectable({ providedIn: 'root' })
export class Salidas {
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * `pregunta` is the question or the number of its configured text. With a number, this throws if the text
   * can't be loaded.
   */
  async preguntar(
    pagina: PaginaBase,
    pregunta: number | string,
    { saleElSegundo = false, ...opciones }: PreguntaSalida = {
      titulo: 'Información',
      mensaje: SIN_TERMINAR,
      textoBotonOk: 'Aceptar',
      textoBotonCancel: 'Cancelar',
    },
  ): Promise<void> {
    const mensaje = typeof pregunta === 'string' ? pregunta : await this.leer(pregunta);
    const primero = await pagina.alertaProvider.confirmacion({
      ...opciones,
      mensaje: mensaje || opciones.mensaje,
    });
    if (primero !== saleElSegundo) void pagina.navCtrl.setRoot('InicioPage');
  }

  private async leer(pregunta: number): Promise<string> {
    return (await this.mensajes.textos({ pregunta })).pregunta.mensaje;
  }
}
