import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

export interface Movimiento {
  transactionId: Id;
  productoId: Id;
  subproductoId: Id;
  colaboradorId: Id;
  /** The names of the product and the subproduct, such as "CHANCE - CHANCE". */
  tipo: string;
  fecha: string;
  valor: string | number;
  estado: string;
  reenviaComprobante: boolean;
}

/** The only product that a customer can also buy for a friend. */
export const PARA_UN_AMIGO = 'CHANCE';

/** Says whether the customer made a movement for a friend. */
export interface InfoMovimiento {
  transaccionTercero: Id;
  usuarioId: Id;
  /** The id of the friend. 0 or the customer's own id means that the movement wasn't for a friend. */
  terceroApostador: Id;
}

export interface DetalleMovimiento {
  descripcion: string;
  valor: string;
}

export interface ReenvioComprobante {
  transaccionId: Id;
  fechaTransaccion: string;
  nombreProducto: string;
  nombreSubproducto: string;
  subproductoId: Id;
  /** The value of the third row in the movement's details. */
  numeroSeguridad: string;
  colaboradorId: Id;
}

@Injectable({ providedIn: 'root' })
export class TransaccionesMovimientos {
  private readonly http = inject(HttpServiceProvider);

  funConsultaMovimientos(rango: { fechaInicio: string; fechaFin: string }) {
    return this.http.post<{ listadoMovimientos?: Movimiento[] }>(
      '/api/movimientos/billetera/consulta-movimientos',
      rango,
    );
  }

  funConsultaInfMovimientos() {
    return this.http.get<{ listadoInfoMovimientos?: InfoMovimiento[] }>(
      '/api/movimientos/billetera/consulta-info-movimientos',
      { alFondo: true },
    );
  }

  funConsultarDetalle(solicitud: { transaccionId: Id; productoId: Id; subproductoId: Id }) {
    return this.http.post<{ detalleTransaccion?: DetalleMovimiento[] }>(
      '/api/movimientos/billetera/consultar-detalle-transaccion',
      solicitud,
    );
  }

  reenviarComprobante(solicitud: ReenvioComprobante) {
    return this.http.post('/api/movimientos/billetera/reenviar-comprobante', solicitud);
  }
}
