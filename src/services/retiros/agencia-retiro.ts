import { inject, Injectable } from '@angular/core';
import { Aperturas } from 'src/services/aperturas';
import { RespuestaGiros, TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import type { PaginaBase } from 'src/services/pagina-base';

/** Finds the agency for a cash withdrawal, and the ids that the request needs. */
@Injectable({ providedIn: 'root' })
export class AgenciaRetiro {
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  consultar(pagina: PaginaBase): Promise<RespuestaGiros | undefined> {
    return this.aperturas.abrir(pagina, {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaRetira(lugar),
      alFallar: () => pagina.navCtrl.pop(),
      // These ids aren't kept in `contex`. From the menu the customer can open another product
      // above this page, which would overwrite them there.
      sinIds: true,
      sinPregunta: true,
    });
  }
}
