import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { ObjTransaccion } from './camino-remitente';
import { PersonaDeclarada, Tercero } from './giro';
import { lugarDelGiro, NADIE } from './solicitud-giro';

/** The source of funds as the customer has left it: declared, or on the way out. */
interface DeclaracionFondos {
  texto: string;
  sale?: boolean;
}

export interface OpcionesDeclaracion {
  /** Asks whether the customer gives up; the server's text unless it is given. */
  salida?: string;
  /** The source of funds and the contact number alone, as the cash-out asks. */
  soloFondos?: boolean;
}

export const SALIDA = '¿Está seguro que desea salir? si es así, se anularía su giro.';

/**
 * What a sender must declare before money leaves: the source of funds, a contact number,
 * operations in foreign currency and shareholdings, each if it is due. The answers go into
 * the sender of the giro.
 */
@Injectable({ providedIn: 'root' })
export class Declaraciones {
  private readonly mensajes = inject(MensajesParametrizables);

  /** True once all that is due has been declared; false when the customer gives up, or a notice does it. */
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
      // It has no button to leave by.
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

/** What was declared for another amount doesn't hold for this one. */
function olvidarDeclaraciones(remitente: Tercero): void {
  remitente.constanciaDOF = undefined;
  remitente.constanciaOperacionesEnMonedaExtranjera = constantesProviders.VACIO;
  remitente.constanciaParticipacionAccionaria = NADIE;
}
