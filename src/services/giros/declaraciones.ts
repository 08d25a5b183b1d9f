import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { ObjTransaccion } from './camino-remitente';
import { PersonaDeclarada, Tercero } from './giro';
import { lugarDelGiro, NADIE } from './solicitud-giro';

/**
 * The customer's text about the source of funds. With `sale`, the customer wants to leave without declaring.
 */
interface DeclaracionFondos {
  texto: string;
  sale?: boolean;
}

export interface OpcionesDeclaracion {
  /** The question before the customer leaves. If it is missing, the configured text is used. */
  salida?: string;
  /** Only asks for the source of funds and a contact number. Cash withdrawals need no other declarations. */
  soloFondos?: boolean;
}

export const SALIDA = '¿Está seguro que desea salir? si es así, se anularía su giro.';

/**
 * Asks the sender of a giro for the required declarations: the source of funds, a contact number, operations
 * in foreign currency and shareholdings. The contact number goes to the back end at once. The other answers are
 * stored in the giro's sender.
 */
@Injectable({ providedIn: 'root' })
export class Declaraciones {
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * Returns true if the sender has made all required declarations. Returns false if the customer cancels, or
   * if a notice closes the modal.
   */
  async declarar(
    pagina: PaginaBase,
    transaccion: ObjTransaccion,
    opciones: OpcionesDeclaracion = {},
  ): Promise<boolean> {
    const giro = transaccion.objgiroDto;
    const remitente = giro.terceroRemitente;
    olvidarDeclaraciones(remitente);
    if (!debeDeclarar(remitente)) return true;
    if (!(await this.origenDeFondos(pagina, remitente, opciones.salida))) return false;
    if (!(await this.contacto(pagina, transaccion))) return false;
    if (opciones.soloFondos) return true;
    if (giro.constanciaMonedaExtranjera === 'S') {
      if (!(await this.monedaExtranjera(pagina, remitente))) return false;
    }
    if (giro.constanciaParticipacionAccionaria !== 'S') return true;
    return this.participacionAccionaria(pagina, transaccion);
  }

  private async origenDeFondos(
    pagina: PaginaBase,
    remitente: Tercero,
    salida?: string,
  ): Promise<boolean> {
    const { mensajeDOF: msj, mensajeDOFLength: cant } = remitente.dof ?? {};
    let declaracion = '';
    for (;;) {
      const fondos = await pagina.abrirModalPropio<DeclaracionFondos>('ModalOrigenFondosPage', {
        msj,
        cant,
        declaracion,
      });
      if (!fondos) return false;
      declaracion = fondos.texto;
      if (!fondos.sale) break;
      if (!(await this.quiereSeguir(pagina, salida))) return false;
    }
    remitente.constanciaDOF = declaracion;
    return true;
  }

  private async quiereSeguir(pagina: PaginaBase, salida?: string): Promise<boolean> {
    const mensaje =
      salida ?? (await this.mensajes.textosOpcionales({ salida: 191 })).salida.mensaje;
    return pagina.alertaProvider.confirmacion({
      mensaje: mensaje || SALIDA,
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Salir',
    });
  }

  private contacto(
    pagina: PaginaBase,
    { objgiroDto, objMensajeDOF }: ObjTransaccion,
  ): Promise<boolean> {
    const { dof } = objgiroDto.terceroRemitente;
    return pagina.confirmarEnModal(
      'ModalActualizarContactoPage',
      {
        data: objMensajeDOF?.mensajePrueba || dof?.mensajeAlerta,
        colaborador: dof?.colaboradorId ?? lugarDelGiro(objgiroDto).colaboradorId,
      },
      // This modal has no cancel button, so the back button of a browser closes it.
      { clase: 'modal-centrado con-atras' },
    );
  }

  private async monedaExtranjera(pagina: PaginaBase, remitente: Tercero): Promise<boolean> {
    const pais = await pagina.abrirModalPropio<string>('ModalMonedaExtranjeraPage');
    remitente.constanciaOperacionesEnMonedaExtranjera = pais;
    return !!pais;
  }

  private async participacionAccionaria(
    pagina: PaginaBase,
    { objgiroDto }: ObjTransaccion,
  ): Promise<boolean> {
    const empresa = await pagina.abrirModalPropio<PersonaDeclarada>(
      'ModalParticipacionAccionariaPage',
      { tipoDocumento: objgiroDto.listadoTipoDocumentoSarlaf },
    );
    objgiroDto.terceroRemitente.constanciaParticipacionAccionaria = empresa;
    return !!empresa;
  }
}

function debeDeclarar({ declaracionMarcacion, declaracionAutomatica }: Tercero): boolean {
  return declaracionMarcacion === 'S' || declaracionAutomatica === 'S';
}

/** The declarations for one amount aren't valid for another one. */
function olvidarDeclaraciones(remitente: Tercero): void {
  remitente.constanciaDOF = undefined;
  remitente.constanciaOperacionesEnMonedaExtranjera = constantesProviders.VACIO;
  remitente.constanciaParticipacionAccionaria = NADIE;
}
