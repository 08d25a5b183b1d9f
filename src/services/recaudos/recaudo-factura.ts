import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';

export interface SubproductoRecaudo {
  subproductoId: Id;
  nombre: string;
  codigoColaborador: Id;
}

/** The companies whose bills can be paid in one place, with the ids of that place. */
export interface PantallaRecaudo {
  listadoSubProductos: SubproductoRecaudo[];
  proveedorId: Id;
  colaboradorId: Id;
  codigoDaneDepartamento: Id;
  departamentoId: Id;
  ciudadId: Id;
}

/** Identifies a bill. The back end reads its amount from the barcode in `referenciaRecaudar`. */
export interface CodigoRecaudo {
  codigoProductoColaborador: Id;
  referenciaRecaudar: string;
}

export interface Recaudo extends CodigoRecaudo {
  id: Id;
  nombre: string;
  valorRecaudar: number;
}

/** The data that the pages of this flow pass on. Each page adds its part. */
export interface RecaudoFacturaDto {
  georreferenciacion: Lugar;
  /** Always belongs to the place in `georreferenciacion`. */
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

@Injectable({ providedIn: 'root' })
export class RecaudoFacturaProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaRecaudoFactura(lugar: Lugar) {
    return this.http.post<PantallaRecaudo>('/api/recaudo-factura/abrir-pantalla-recaudo', lugar);
  }

  /** Returns the companies for a place that the customer has chosen instead of the current one. */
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
