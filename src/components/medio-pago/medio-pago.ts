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

/** Selects the payment methods that a page offers. The methods come in the back end's order. */
const OFERTAS = {
  /** Only the wallet. If the back end doesn't list it, the first method is shown in its place. */
  '': (medios: MedioPago[]) => (medios.some(esSaldo) ? medios.filter(esSaldo) : medios.slice(0, 1)),
  /** Only the wallet, or nothing if the back end doesn't list it. */
  saldo: (medios: MedioPago[]) => medios.filter(esSaldo),
  /**
   * The first method, and the wallet. A payment at a gateway only tops up the wallet, so the customer may
   * still need the wallet to pay for the purchase.
   */
  primero: (medios: MedioPago[]) => medios.filter((medio, i) => !i || esSaldo(medio)),
  todos: (medios: MedioPago[]) => medios,
};
export type OfertaMedios = keyof typeof OFERTAS;

function esSaldo({ codigoPasarela }: MedioPago): boolean {
  return codigoPasarela === constantesProviders.VACIO;
}

/** Lets the customer choose the payment method. The first one is selected at the start. */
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
      // Without a code, the back end can't know which method to use.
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

  /** Returns the code of the selected payment method. Shows a notice if there is none. */
  exigir(
    aviso: OpcionesAlerta = {
      titulo: 'Medio de pago!',
      mensaje: 'Por favor seleccionar un medio de pago y vuelve a intentarlo',
    },
  ): string | undefined {
    const medio = this.funGetOpcionSelect();
    if (!medio) {
      void this.alertaProvider.informacion(aviso);
      // The request for the methods may have failed, so the app tries again.
      void this.cargar();
    }
    return medio;
  }

  /**
   * Returns the code of the selected payment method ("000" is the wallet), or `undefined` if there is none.
   * Also stores the choice in `contex`.
   */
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
