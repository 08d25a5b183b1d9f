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

/** The texts and callbacks for a giro that was paid at a gateway. */
export interface Pagado {
  /**
   * Tells the customer where to ask about the payment. Shown if the app can't find out whether the giro was
   * sent.
   */
  ayuda: string;
  /** Tells the customer that the payment was approved, but that the back end has rejected the giro. */
  sinEnviar: string;
  /** Runs before the giro is sent, and must delete the stored payment. The stored charge replaces it. */
  alSalir: () => void;
  alEnviar: (transaccionId: Id) => void;
  alRechazar: () => void;
  /** Runs when the customer has read that the giro was rejected. */
  alLeerRechazo: () => void;
  /**
   * Runs if the back end requires a new log-in or a new version of the app. It has ignored the giro, so the
   * payment must be stored again.
   */
  alDevolver: () => void;
}

/** Sends a giro or a postal transfer, and tells the customer when it is finished. */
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

  /** Shows the first two sentences of the text. The home page opens when the customer has read them. */
  private cerrar(pagina: PaginaBase, mensaje: string, ventaCruzada?: unknown): 'quedarse' {
    // After this error, `Ventas` shows its own notice about the charge.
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
