import { inject, Injectable } from '@angular/core';
import { Aperturas } from 'src/services/aperturas';
import { traspasoEnCurso } from 'src/services/giros/camino-remitente';
import type { PaginaBase } from 'src/services/pagina-base';
import { AgenciaQuenda } from 'src/services/registros';
import { TransaccionesProvider } from 'src/services/transacciones';

/** The agency where the customer takes money out. */
@Injectable({ providedIn: 'root' })
export class AgenciaRetiro {
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesProvider = inject(TransaccionesProvider);

  /** A giro of this visit knows it; else the back end tells. */
  async consultar(pagina: PaginaBase): Promise<AgenciaQuenda | undefined> {
    const apertura = traspasoEnCurso()?.objTransaccion.objgiroDto.cargaPantallaGirosResponse;
    if (apertura) return apertura.agenciaQuenda;
    const alCerrar = () => void pagina.navCtrl.popOInicio();
    const respuesta = await this.aperturas.abrir(pagina, {
      operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaRetira(lugar),
      sinLugar: { alCerrar },
      rechazada: { alCerrar },
      sinPregunta: true,
    });
    return respuesta?.agenciaQuenda;
  }
}
