/**
 * The page for the amount sends either a giro, which is collected at an agency, or a postal transfer to a
 * wallet. This file contains their differences.
 */
import { inject, Injectable, Type } from '@angular/core';
import { ObjTransaccion } from 'src/services/giros/camino-remitente';
import {
  anotarCosto,
  CostoGiro,
  leerCosto,
  reparoDeMaximo,
  solicitudConceptos,
} from 'src/services/giros/costo-giro';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import { PagoDirecto } from 'src/services/giros/pago-directo';
import {
  MEDIO_PASARELA,
  solicitudSinFoto,
  solicitudTransferencia,
} from 'src/services/giros/solicitud-giro';
import {
  BeneficiarioTransferencia,
  TransferenciasProvider,
} from 'src/services/giros/transferencias';
import { ValorGiroProvider } from 'src/services/giros/valor-giro';
import type { PaginaBase } from 'src/services/pagina-base';
import { AgenciaQuenda } from 'src/services/registros';
import { anotarBeneficiario, leerCostoTransferencia, solicitudTarifa } from './transferencia';

/** The amount can't be sent. The error's message explains the reason to the customer. */
export class ValorRechazado extends Error {}

/** The page's parameters and the chosen payment method. */
export interface Envio {
  objTransaccion: ObjTransaccion;
  correo?: string;
  medioPago: string;
  // Only for postal transfers.
  agenciaQuenda?: AgenciaQuenda;
  datosBeneficiario?: BeneficiarioTransferencia;
}

export interface Costo extends CostoGiro {
  /** A text that the customer must accept before the face check. */
  avisoFoto?: string;
}

export interface ModoEnvio {
  readonly titulo: string;
  readonly etiquetaValor: string;
  readonly etiquetaCosto: string;
  /** The text of the button that sends the money without a face check. */
  readonly boton: string;
  /** Offers all payment methods instead of only the wallet. */
  readonly todosLosMedios: boolean;

  /** Returns the price. Throws `ValorRechazado` if the amount can't be sent. */
  cotizar(envio: Envio, valor: number): Promise<Costo>;
  /** Stores the price in the giro before it is sent. */
  anotar(envio: Envio, costo: Costo): void;
  /**
   * Returns the payment data for the face check's pages, or `undefined` if the customer cancels or can't pay
   * now.
   */
  antesDeLaFoto(pagina: PaginaBase, envio: Envio, costo: Costo): Promise<object | undefined>;
  enviar(pagina: PaginaBase, envio: Envio): Promise<unknown>;
}

@Injectable({ providedIn: 'root' })
class ModoGiro implements ModoEnvio {
  private readonly envioGiro = inject(EnvioGiro);
  private readonly pagoDirecto = inject(PagoDirecto);
  private readonly valorGiroProvider = inject(ValorGiroProvider);

  readonly titulo = 'Envía';
  readonly etiquetaValor = 'Ingresa el Valor del Giro';
  readonly etiquetaCosto = 'Costo del Giro';
  readonly boton = 'Enviar Giro';
  readonly todosLosMedios = true;

  async cotizar({ objTransaccion }: Envio, valor: number): Promise<Costo> {
    const reparo = reparoDeMaximo(valor);
    if (reparo) throw new ValorRechazado(reparo);
    const solicitud = solicitudConceptos(objTransaccion.objgiroDto, String(valor));
    return leerCosto(valor, await this.valorGiroProvider.funCalcularCostoFletes(solicitud));
  }

  anotar({ objTransaccion }: Envio, costo: Costo): void {
    anotarCosto(objTransaccion.objgiroDto, costo);
  }

  async antesDeLaFoto(pagina: PaginaBase, envio: Envio): Promise<object | undefined> {
    return envio.medioPago === MEDIO_PASARELA ? this.pagoDirecto.abrir(pagina, envio.correo) : {};
  }

  async enviar(pagina: PaginaBase, envio: Envio): Promise<void> {
    const solicitud = () => solicitudSinFoto(envio.objTransaccion.objgiroDto, envio.medioPago);
    if (envio.medioPago !== MEDIO_PASARELA) return this.envioGiro.enviarGiro(pagina, solicitud);
    const pago = await this.pagoDirecto.abrir(pagina, envio.correo);
    if (pago) await this.pagoDirecto.pagar(pagina, solicitud(), pago);
  }
}

@Injectable({ providedIn: 'root' })
class ModoTransferencia implements ModoEnvio {
  private readonly envioGiro = inject(EnvioGiro);
  private readonly transferenciasProvider = inject(TransferenciasProvider);

  readonly titulo = 'Transfiere';
  readonly etiquetaValor = 'Ingresa el Valor a Transferir';
  readonly etiquetaCosto = 'Costo de Transferencia';
  readonly boton = 'Transfiere';
  readonly todosLosMedios = false;

  async cotizar(envio: Envio, valor: number): Promise<Costo> {
    const { objgiroDto } = envio.objTransaccion;
    const { tipoIdentificacion, strIdentificacion: identificacion } = envio.datosBeneficiario!;
    const permiso = await this.transferenciasProvider.validarBeneficiarioValor({
      tipoIdentificacion,
      identificacion,
      valorATransferir: String(valor),
    });
    const salida = String(permiso.codigoSalida);
    if (salida !== '1') {
      throw new ValorRechazado(salida === '2' ? permiso.mensaje : 'Ocurrió un error inesperado.');
    }
    anotarBeneficiario(objgiroDto, permiso);
    const respuesta = await this.transferenciasProvider.consultaconsultaPlanTarifario(
      solicitudTarifa(objgiroDto, envio.agenciaQuenda!, envio.datosBeneficiario!, valor),
    );
    return { ...leerCostoTransferencia(valor, respuesta), avisoFoto: permiso.mensaje };
  }

  anotar({ objTransaccion }: Envio, { conceptos }: Costo): void {
    objTransaccion.objgiroDto.listaConceptos = conceptos;
  }

  async antesDeLaFoto(
    pagina: PaginaBase,
    _envio: Envio,
    { avisoFoto }: Costo,
  ): Promise<object | undefined> {
    const acepta = await pagina.alertaProvider.confirmacion({
      titulo: 'Advertencia:',
      mensaje: avisoFoto || '¿Quieres continuar con la transferencia?',
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Cancelar',
    });
    return acepta ? {} : undefined;
  }

  enviar(pagina: PaginaBase, { objTransaccion, agenciaQuenda }: Envio): Promise<unknown> {
    return this.envioGiro.enviarTransferencia(pagina, () =>
      solicitudTransferencia(objTransaccion.objgiroDto, agenciaQuenda!),
    );
  }
}

export const MODOS = {
  envia: ModoGiro,
  transfiere: ModoTransferencia,
} satisfies Record<string, Type<ModoEnvio>>;
