import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';

/** A biller whose bills are paid by their barcode. */
export interface SubproductoRecaudo {
  subproductoId: Id;
  nombre: string;
  codigoColaborador: Id;
}

/** What a place collects, and for whom. */
export interface PantallaRecaudo {
  listadoSubProductos: SubproductoRecaudo[];
  proveedorId: Id;
  colaboradorId: Id;
  codigoDaneDepartamento: Id;
  departamentoId: Id;
  ciudadId: Id;
}

/** How the bill is told to the back end, which reads the amount from the barcode. */
export interface CodigoRecaudo {
  codigoProductoColaborador: Id;
  referenciaRecaudar: string;
}

export interface Recaudo extends CodigoRecaudo {
  id: Id;
  nombre: string;
  valorRecaudar: number;
}

/** What the pages of one payment hand on; each adds its part. */
export interface RecaudoFacturaDto {
  georreferenciacion: Lugar;
  /** Always that of the place above. */
  cargaPantallaRecaudoResponse?: PantallaRecaudo;
  recaudo?: Recaudo;
  saldoActual?: string | number;
}

export interface PagoRecaudoFactura extends CodigoRecaudo {
  valor: number;
  colaboradorId: Id;
  subproductoId: Id;
  departamentoId: Id;
  ciudadId: Id;
  codigoDaneDepartamento: Id;
  nombreRecaudo: string;
}

/** Payments of bills by place and barcode. */
@Injectable({ providedIn: 'root' })
export class RecaudoFacturaProvider {
  private readonly http = inject(HttpServiceProvider);

  /** For the place where the customer is. */
  funAbrirPantallaRecaudoFactura(lugar: Lugar) {
    return this.http.post<PantallaRecaudo>('/api/recaudo-factura/abrir-pantalla-recaudo', lugar);
  }

  /** The same for another place that the customer has chosen. */
  funListaRecaudoFacturaUbicacion(lugar: Lugar) {
    return this.http.post<PantallaRecaudo>('/api/recaudo-factura/listar-recaudo-ubicacion', lugar);
  }

  funProcesarCodigoBarras(solicitud: {
    idColaborador: Id;
    recaudo: CodigoRecaudo;
    codigoDaneDepartamento: Id;
  }) {
    return this.http.post<{ valorRecaudar: number }>(
      '/api/recaudo-factura/procesar-codigo-barras',
      solicitud,
    );
  }

  funRealizarRecaudoFactura(pago: PagoRecaudoFactura) {
    return this.http.post<RespuestaVenta>('/api/recaudo-factura/realizar-recaudo', pago);
  }
}
