import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import {
  ClienteRecaudo,
  Concepto,
  ConsultaRecaudo,
  MenuRecaudos,
  ObjPago,
  PagoRecaudo,
  ResultadoRecaudo,
} from './transacciones-recaudos';

/** What the pages of one payment pass on to each other. */
interface ObjRecaudos {
  objPago?: ObjPago;
  resumen?: ResultadoRecaudo;
  /** The bill is still being looked for, or lacks data that its biller wants. */
  visible: boolean;
}

/** Payments of bills to the billers of the catalogue. */
@Injectable({ providedIn: 'root' })
export class RecaudosProvider {
  private readonly http = inject(HttpServiceProvider);
  private _objRecaudos: ObjRecaudos = { visible: true };

  getValue(): Readonly<ObjRecaudos> {
    return this._objRecaudos;
  }

  addValue<K extends keyof ObjRecaudos>(clave: K, valor: ObjRecaudos[K]): void {
    this._objRecaudos[clave] = valor;
  }

  reset(): void {
    this._objRecaudos = { visible: true };
  }

  funAbrirPantallaRecaudo(lugar: Lugar) {
    return this.http.post<MenuRecaudos>('api/recaudo-epayment/init-recaudo-epayment', lugar);
  }

  funConsultarConcepto(solicitud: { logId: Id; codigoHolomogacion: Id }) {
    return this.http.post<Concepto>('api/recaudo-epayment/consulta-recaudo', solicitud, {
      conNulos: ['ldatoAdicional'],
    });
  }

  funConsultarRecaudo(consulta: ConsultaRecaudo) {
    return this.http.post<ResultadoRecaudo>('api/recaudo-epayment/detalle-recaudo', consulta, {
      conNulos: ['ldatosAdicionales'],
    });
  }

  funRegistrarRecaudo(pago: PagoRecaudo) {
    return this.http.post<RespuestaVenta & { transaccionId: Id }>(
      'api/recaudo-epayment/registrar-recaudo',
      pago,
    );
  }

  funConsultaCliente(solicitud: { tipoDocumento: string; documento: string }) {
    return this.http.post<ClienteRecaudo>(
      'api/recaudo-epayment/consulta-cliente-recaudo',
      solicitud,
    );
  }

  /** Whether a reference that was read from a barcode must not be paid. */
  funcionConsReferencia(solicitud: { numeroReferencia: string }) {
    return this.http.post<boolean>('api/recaudo-epayment/verificar-referencia', solicitud);
  }
}
