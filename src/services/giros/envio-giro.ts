import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { ventaPorOfrecer } from 'src/services/apuestas/juegos-registros';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { pideOtraSesion } from 'src/services/respuesta-error';
import { comoTexto, parrafos } from 'src/services/textos-html';
import { Ventas } from 'src/services/ventas';
import { ResumenGiroProvider } from './resumen-giro';
import { EnviarGiroDto, EnviarTransferenciaDto } from './solicitud-giro';

/** What else is told to the back end of a giro that a gateway has been paid for. */
export interface Pagado {
  /** Where to ask about the payment, should nobody know whether the giro went. */
  ayuda: string;
  /** Tells that the back end refused the giro after the customer had paid for it. */
  sinEnviar: string;
  /** From here on the charge is remembered in place of the payment. */
  alSalir: () => void;
  alEnviar: (transaccionId: Id) => void;
  alRechazar: () => void;
  /** The customer has read it. */
  alLeerRechazo: () => void;
  /** The back end wants another session or version first, and hasn't looked at the giro. */
  alDevolver: () => void;
}

/** Sends a giro or a postal transfer from the wallet, and closes it, whichever page does. */
@Injectable({ providedIn: 'root' })
export class EnvioGiro {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly resumenGiroProvider = inject(ResumenGiroProvider);
  private readonly ventas = inject(Ventas);

  enviarGiro(pagina: PaginaBase, solicitud: () => EnviarGiroDto, pagado?: Pagado): Promise<void> {
    let beneficiario = '';
    return this.ventas.vender(pagina, {
      nombre: 'giro',
      ayuda: pagado?.ayuda,
      solicitud,
      vender: async (giro) => {
        beneficiario = giro.beneficiario.nombres ?? '';
        pagado?.alSalir();
        try {
          return await this.resumenGiroProvider.funEnviarGiro(giro);
        } catch (fallo) {
          if (pideOtraSesion(fallo)) pagado?.alDevolver();
          throw fallo;
        }
      },
      recibo: async ({ transaccionId, ventaCruzada }) => {
        pagado?.alEnviar(transaccionId);
        const ofrecida = ventaPorOfrecer(ventaCruzada);
        const { texto } = await this.mensajes.textosOpcionales({ texto: ofrecida ? 84 : 83 });
        return this.cerrar(pagina, texto.mensaje.replace('{0}', comoTexto(beneficiario)), ofrecida);
      },
      trasRechazo: pagado
        ? {
            texto: (mensaje) => (mensaje ? parrafos(mensaje, pagado.sinEnviar) : pagado.sinEnviar),
            alAvisar: pagado.alRechazar,
            alCerrar: () => {
              pagado.alLeerRechazo();
              void pagina.navCtrl.setRoot('InicioPage');
            },
          }
        : 'inicio',
    });
  }

  enviarTransferencia(pagina: PaginaBase, solicitud: () => EnviarTransferenciaDto): Promise<void> {
    return this.ventas.vender(pagina, {
      nombre: 'transferencia',
      solicitud,
      vender: (transferencia) => this.resumenGiroProvider.funEnviarTransfer(transferencia),
      recibo: async ({ mensaje }) => this.cerrar(pagina, mensaje),
      trasRechazo: 'inicio',
    });
  }

  /** Two sentences tell that the money is on its way; the home page follows once they are read. */
  private cerrar(pagina: PaginaBase, mensaje: string, ventaCruzada?: unknown): 'quedarse' {
    // The road of every sale has words of its own.
    if (!mensaje) throw new Error('Nothing tells the customer what was sent');
    const [mensaje1, mensaje2] = mensaje
      .split('.')
      .map((frase) => frase.trim())
      .map((frase) => frase && `${frase}.`);
    const leidas = pagina.alertaProvider.finalizarUQX({
      icono: 'assets/iconos/menu/icono_retira.png',
      mensaje1,
      mensaje2,
    });
    void leidas.then(() =>
      pagina.navCtrl.setRoot('InicioPage', ventaCruzada ? { ventaCruzada } : undefined),
    );
    return 'quedarse';
  }
}
