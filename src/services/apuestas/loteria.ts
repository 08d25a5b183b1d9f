/*
 * Finds and sells fractions of lottery tickets through four POST requests. The draws of a lottery
 * come first, because their answer brings the service and product codes that the ticket and price
 * queries must send back. The chosen fractions travel between pages as a `LoteriaDto`, while the
 * sale sends a `VentaLoteria`, which names those two codes differently.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta } from 'src/services/respuesta-pantalla';
import { LugarApuesta, RespuestaVentaJuego, Sorteo } from './juegos-registros';

export interface LoteriaVendedor {
  /**
   * The key is required although its value may be undefined, so a caller can't forget it by
   * accident.
   */
  proveedorId: Id | undefined;
  idLoteriaColaborador: Id;
}

export interface RespuestaSorteos {
  muestraSorteos: boolean;
  listadoSorteos: Sorteo[];
  codigoServicio: Id;
  codigoProducto: Id;
}

type Producto = Pick<RespuestaSorteos, 'codigoServicio' | 'codigoProducto'>;

/**
 * Both codes are known only after `funConsultarDetalleSorteo` has answered.
 */
export interface LoteriaJugada extends LoteriaVendedor, Producto {}

export interface ConsultaBilletes extends LoteriaJugada {
  numeroSorteo?: Id;
  /** "%" finds tickets with any number. */
  numeroApostado: string;
}

export interface Billete {
  numeroDisponible: string;
  serie: string;
  /**
   * This can be text, so convert it before comparing: "10" < "9" is true for strings.
   */
  numeroFracciones: string | number;
}

/**
 * Number and series together identify the ticket whose fraction is priced; unlike the ticket
 * search, this query carries no draw.
 */
export interface ConsultaFraccion extends LoteriaJugada {
  numeroApostado: string;
  serie: string;
}

export interface VentaLoteria extends LugarVenta, LugarApuesta {
  codigoServicioColaborador: Id;
  codigoProductoColaborador: Id;
  idLoteriaColaborador: Id;
  nombreLoteria: string;
  numeroApostado: string;
  serie: string;
  cantidadFracciones: number;
  valorFraccion: number;
  valor: number;
  subproductoId: Id;
  numeroSorteo?: Id;
}

/**
 * The fractions of a ticket that the customer has chosen. The lottery page passes them to the
 * summary page.
 */
export interface LoteriaDto extends Producto {
  /**
   * Holds only the place of sale, without a price, unlike `Venta` in the other games.
   */
  venta: LugarVenta;
  subProducto: { subproductoId: Id; nombre: string };
  idLoteriaColaborador: Id;
  numeroSorteo?: Id;
  numeroApostado: string;
  serie: string;
  cantidadFracciones: number;
  /** The price of one fraction, in pesos. */
  valorFraccion: number;
}

@Injectable({ providedIn: 'root' })
export class LoteriaProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultarDetalleSorteo(solicitud: LoteriaVendedor) {
    return this.http.post<RespuestaSorteos>('/api/loteria/consultar-sorteos-loteria', solicitud);
  }

  consultarBilletes(solicitud: ConsultaBilletes) {
    return this.http.post<{ listadoBilletes: Billete[] }>(
      '/api/loteria/consultar-billetes',
      solicitud,
    );
  }

  consultarValorFraccion(solicitud: ConsultaFraccion) {
    return this.http.post<{ valorFraccion: number }>(
      '/api/loteria/consultar-valor-fraccion',
      solicitud,
    );
  }

  realizarLoteria(venta: VentaLoteria) {
    return this.http.post<RespuestaVentaJuego>('/api/loteria/realizar-venta-loteria', venta);
  }
}
