import { inject, Injectable } from '@angular/core';
import { OpcionesAlerta } from '../alerta';
import { MensajesParametrizables } from '../mensajes-parametrizables';
import type { PaginaBase } from '../pagina-base';

/** "Cancelar" where the back end words the question: a yes leaves for the home page. */
@Injectable({ providedIn: 'root' })
export class Salidas {
  private readonly mensajes = inject(MensajesParametrizables);

  /** `pregunta` is the number of the text. Fails when it can't be fetched. */
  async preguntar(
    pagina: PaginaBase,
    pregunta: number,
    opciones: OpcionesAlerta = {
      titulo: 'Información',
      textoBotonOk: 'Aceptar',
      textoBotonCancel: 'Cancelar',
    },
  ): Promise<void> {
    const { mensaje } = (await this.mensajes.textos({ pregunta })).pregunta;
    const seVa = await pagina.alertaProvider.pregunta({ ...opciones, mensaje });
    if (seVa) void pagina.navCtrl.push('InicioPage');
  }
}
