import { Component, inject, Input, OnInit } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { write } from 'src/nucleo/contex';
import { OpcionesAlerta } from 'src/services/alerta';
import { PaginaBase } from 'src/services/pagina-base';
import {
  MedioPago,
  SALDO_BILLETERA,
  TransaccionesPasarelas,
} from 'src/services/pasarelas/transacciones-pasarelas';
import { Saldo } from 'src/services/saldo';

/** Which of the means, in the back end's order, a page takes. */
const OFERTAS = {
  /** The wallet, which pays here whatever is listed: where it isn't, the first one stands for it. */
  '': (medios: MedioPago[]) => (medios.some(esSaldo) ? medios.filter(esSaldo) : medios.slice(0, 1)),
  /** The wallet, or nothing. */
  saldo: (medios: MedioPago[]) => medios.filter(esSaldo),
  /** The first one, and the wallet: it holds what a gateway has loaded for a purchase. */
  primero: (medios: MedioPago[]) => medios.filter((medio, i) => !i || esSaldo(medio)),
  todos: (medios: MedioPago[]) => medios,
};
export type OfertaMedios = keyof typeof OFERTAS;

function esSaldo({ codigoPasarela }: MedioPago): boolean {
  return codigoPasarela === constantesProviders.VACIO;
}

/** The payment means that the customer may use; the first one is chosen unless another is tapped. */
@Component({
  selector: 'modulo-medio-pago',
  templateUrl: './medio-pago.html',
  styleUrl: './medio-pago.scss',
})
export class MedioPagoComponent extends PaginaBase implements OnInit {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  readonly saldo = inject(Saldo);
  readonly esSaldo = esSaldo;
  @Input() habilitarMedios: OfertaMedios = '';

  medioPago: MedioPago[] = [];
  select = 0;
  private pasarela = '';

  ngOnInit(): Promise<void> {
    return this.cargar();
  }

  private async cargar(): Promise<void> {
    try {
      const { listadoMedioPago, pasarela } =
        await this.transaccionesPasarelas.funConsultarMetodoPagoDirecto();
      // Without its code nobody knows who is to be paid.
      const conCodigo = (listadoMedioPago ?? []).filter(({ codigoPasarela }) => codigoPasarela);
      const medios = conCodigo.sort((a, b) => a.orden - b.orden);
      this.medioPago = OFERTAS[this.habilitarMedios](medios);
      this.pasarela = pasarela;
    } catch (fallo) {
      this.mostrarFallo(fallo, { sinValidar: true });
    }
  }

  get pagaConSaldo(): boolean {
    const medio = this.medioPago[this.select];
    return !!medio && esSaldo(medio);
  }

  funOpcionSelect(indice: number): void {
    this.select = indice;
  }

  /** The code of the chosen means; without one the customer is told. */
  exigir(
    aviso: OpcionesAlerta = {
      titulo: 'Medio de pago!',
      mensaje: 'Por favor seleccionar un medio de pago y vuelve a intentarlo',
    },
  ): string | undefined {
    const medio = this.funGetOpcionSelect();
    if (!medio) {
      void this.alertaProvider.informacion(aviso);
      // Else there would be nothing to choose when the customer tries again.
      void this.cargar();
    }
    return medio;
  }

  /** The code of the chosen means, "000" for the wallet; none while there is nothing to choose. */
  funGetOpcionSelect(): string | undefined {
    const medio = this.medioPago[this.select];
    if (!medio) return undefined;
    if (this.pagaConSaldo) {
      write('es_pagoDirecto', 'N');
      return SALDO_BILLETERA;
    }
    write('es_pagoDirecto', 'S');
    write('pasarela', this.pasarela);
    return medio.codigoPasarela;
  }
}
