/** Bills that the customer finds by reference, document or barcode, and pays from the wallet. */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { EntradaCatalogo, RespuestaCatalogo } from './pagina-de-catalogo';

export interface Recaudador extends EntradaCatalogo {
  codigoHolomogacion: Id;
}

export interface ReglasValor {
  /** The customer can change the amount. */
  digitaValor: boolean;
  validaValorMaximo: boolean;
  valorMaximo: number;
  validaValorMinimo: boolean;
  valorMinimo: number;
}

interface ConceptoDetalle extends ReglasValor {
  pkSecconcepto: Id;
  pkSecconceptoDetalle: Id;
  /** A missing value or "*" means that the company's bills have no barcode. */
  camposCodigoBarras?: string;
  /** A regular expression. Its groups are the reference, the amount and the due date. */
  mascaraCodigoBarras: string;
}

/** A field that the company adds to the form for its bills. Null and "*" mean that there is no value. */
export interface DefinicionDato {
  orden: number;
  nameInput: string;
  typeInput: string;
  /** "L" means that `Valor` contains the options of a list, such as "CC^Cédula=PA^Pasaporte". */
  tipoDato: string;
  Valor: string | null;
  label: string | null;
  placeholder: string | null;
  required: boolean;
  minLength: number;
  pattern: string | null;
  Descripcion: string;
}

export interface Concepto {
  usuario: string;
  nitEmpresa: string;
  idPuntoVenta: Id;
  pkUsuarioAplicacion: Id;
  PkSeccaja: Id;
  idSubproducto: Id;
  Id: Id;
  concepto: {
    /**
     * The customer can search for a bill by its reference. `consultaCedula` allows the search by
     * document.
     */
    realizaConsulta: boolean;
    consultaCedula: boolean;
    validaFechaLimitePago: boolean;
    idEmpresaExterna: Id;
    ldatoAdicional?: DefinicionDato[];
    conceptoDetalle: ConceptoDetalle;
  };
}

/** The company that the customer has chosen, with the ids that its payment needs. */
export interface ObjPago extends Recaudador, Concepto {
  idColaborador: Id;
  idDepartamento: Id;
  idCiudad: Id;
}

export interface DatoAdicional {
  descripcion: string;
  valor: string | number;
  placeholder: string;
}

/**
 * A bill. If the app has created it from a barcode or a typed reference, it has no customer and no
 * `horaConsulta`.
 */
export interface DetalleRecaudo {
  numeroReferencia: string;
  valor: number;
  fechaLimitePago?: string | number | null;
  identificacionCliente?: string;
  nombreCliente?: string;
  ldatosAdicionales?: DatoAdicional[];
  pkSecconcepto: Id;
  pkSecconceptoDetalle: Id;
  horaConsulta?: string;
}

/** The app only uses the first bill of the list. */
export interface ResultadoRecaudo {
  detalleRecaudo: DetalleRecaudo[];
}

export interface ConsultaRecaudo {
  usuario: string;
  pNumeroReferencia: string;
  pIdentificacion: string;
  pTipoIdentificacion: string;
  pkSecconceptoDetalle: Id;
  pkSecconcepto: Id;
  idEmpresaExternaConcepto: Id;
  nitEmpresa: string;
  idPuntoVenta: Id;
  identificacionUsuario: Id;
  valor: string;
  codigoBarraExterno: string;
  datosAdicionales: DefinicionDato[] | undefined;
  ciudad: string | undefined;
  departamento: string | undefined;
}

export interface PagoRecaudo {
  usuario: string;
  identificacionUsuario: string;
  nitEmpresa: string;
  idPuntoVenta: Id;
  pkUsuarioAplicacion: Id;
  pkSeccaja: Id;
  subproductoId: Id;
  colaboradorId: Id;
  valor: number;
  ciudadId: Id;
  departamentoId: Id;
  valorTotalRecaudo: number;
  lpagosConcepto: PagoConcepto[];
}

interface PagoConcepto {
  id: Id;
  horaConsulta: string | undefined;
  codigoBarras: string;
  valorRecaudo: number;
  valorRecaudoConsultado: number;
  valorComision: number;
  valorIvaComision: number;
  pkSecconcepto: Id;
  pkSecconceptoDetalle: Id;
  pNumeroReferencia: string;
  idEmpresaExterna: Id;
  secPagoConceptoEmp: string;
  colaboradorId: Id;
  subProductoId: Id;
  producto: string;
  nombreSubProducto: string;
  ldatosAdicionales: DatoAdicional[];
}

export interface ClienteRecaudo {
  nombreCliente: string;
  telefonoCliente: string;
  direccionCliente: string;
}

export type MenuRecaudos = RespuestaCatalogo<Recaudador>;

interface ObjRecaudos {
  objPago?: ObjPago;
  resumen?: ResultadoRecaudo;
  /** The customer is still searching for the bill, or entering data that the company wants to know. */
  visible: boolean;
}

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

  /**
   * Returns true if the bill with this reference must not be paid. Only for a reference from a
   * barcode.
   */
  funcionConsReferencia(solicitud: { numeroReferencia: string }) {
    return this.http.post<boolean>('api/recaudo-epayment/verificar-referencia', solicitud);
  }
}
