import { inject, Injectable } from '@angular/core';
import { Aperturas } from 'src/services/aperturas';
import { RespuestaGiros, TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import type { PaginaBase } from 'src/services/pagina-base';

/** The agency where the customer takes money out, and the ids under which it pays. */
@Injectable({ providedIn: 'root' })
export class AgenciaRetiro {
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  consultar(pagina: PaginaBase): Promise<RespuestaGiros | undefined> {
    return this.aperturas.abrir(pagina, {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaRetira(lugar),
      alFallar: () => pagina.navCtrl.pop(),
      // Other products are opened from the menu above these pages, and leave theirs there.
      sinIds: true,
      sinPregunta: true,
    });
  }
}
