import { UpperCasePipe } from '@angular/common';
import { Component, inject, Input, OnInit } from '@angular/core';
import { EnlacesJuegoComponent } from 'src/components/enlaces-juego/enlaces-juego';
import { FilasComponent } from 'src/components/filas/filas';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { contex } from 'src/nucleo/contex';
import { OrbelaProvider, RespuestaVentaOrbela, TiqueteOrbela } from 'src/services/apuestas/orbela';
import {
  BloqueApuesta,
  bloquesApuestas,
  importeOrbela,
  nombresSorteos,
} from 'src/services/apuestas/tiquete-orbela';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { esRechazo, PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { Ventas } from 'src/services/ventas';

const TEXTOS = {
  informacion: 90,
  iva: 229,
  colJuegos: 230,
  orbelaPlus: 239,
  pendiente: 240,
  resumen: 244,
};
const ROTULOS = ['Número Apostado', 'Signo', 'Valor Apostado'] as const;

/** A ticket that needs an approval. The back end blocks its price in the wallet until then. */
interface Retenida extends Partial<RespuestaVenta> {
  /** The back end's message. */
  motivo: string;
}

/** Shows an Orbela ticket before the customer pays for it. */
@Component({
  selector: 'page-resumen-orbela',
  imports: [EnlacesJuegoComponent, FilasComponent, ResumenComponent, UpperCasePipe],
  templateUrl: './resumen-orbela.html',
})
export class ResumenOrbelaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['tiquete'];
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly orbelaProvider = inject(OrbelaProvider);
  private readonly ventas = inject(Ventas);

  @Input({ required: true }) tiquete!: TiqueteOrbela;

  textos = porNombre(TEXTOS);
  sorteo: Fila[] = [];
  apuestas: BloqueApuesta[] = [];
  total: Fila[] = [];

  async ngOnInit(): Promise<void> {
    const { tiquete } = this;
    const valor = importeOrbela(tiquete.valor);
    const sorteo = { etiqueta: 'Sorteo', valor: nombresSorteos(tiquete) };
    this.total = [{ etiqueta: 'Valor Total', valor, esTotal: true }];
    if (tiquete.isAutomatico) {
      const lineas = [sorteo, { etiqueta: 'Valor Apostado', valor }];
      this.apuestas = [{ titulo: 'Apuesta Automática', lineas }];
    } else {
      this.sorteo = [sorteo];
      this.apuestas = bloquesApuestas(tiquete, ROTULOS);
    }
    this.textos = await this.mensajes.textosOpcionales(TEXTOS);
  }

  funRealizarOrbela(): void {
    void this.ventas.vender(this, {
      solicitud: () => this.tiquete,
      vender: (tiquete) => this.vender(tiquete),
      recibo: (respuesta) =>
        'motivo' in respuesta ? this.avisarRetenida(respuesta) : this.abrirRecibo(respuesta),
      trasRechazo: 'quedarse',
    });
  }

  private async vender(tiquete: TiqueteOrbela): Promise<RespuestaVentaOrbela | Retenida> {
    try {
      return await this.orbelaProvider.funRealizarOrbela(tiquete);
    } catch (fallo) {
      // If a ticket needs an approval, the back end also rejects the request. Only the digits "504" in the
      // message tell the difference.
      if (!esRechazo(fallo) || !fallo.error.mensaje.includes('504')) throw fallo;
      const { saldo_actual } = contex;
      return {
        motivo: fallo.error.mensaje,
        // Without a known balance, the app asks the back end for it.
        saldoActual: saldo_actual ? Math.trunc(Number(saldo_actual)) - tiquete.valor : undefined,
        saldoCongelado: tiquete.valor,
      };
    }
  }

  private async avisarRetenida({ motivo }: Retenida): Promise<void> {
    const { mensaje } = this.textos.pendiente;
    void this.alertaProvider.informacion({
      titulo: 'Pendiente Aprobación',
      mensaje: mensaje.replace('[valor]', String(this.tiquete.valor)) || motivo,
      permanece: true,
    });
  }

  /** Opens the receipt. When the customer closes the receipt, all pages above the home page close too. */
  private abrirRecibo(respuesta: RespuestaVentaOrbela): Promise<void> {
    const { tiquete } = this;
    const pagina = 'ModalConfirOrbelaTransaccionPage';
    const recibo = this.alertaProvider.recibo(pagina, { tiquete, respuesta });
    void recibo.cierre.then(() => this.navCtrl.popToRoot());
    return recibo.mostrado;
  }
}
