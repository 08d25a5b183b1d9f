/*
 * Loads the document types and texts, then makes sure there is a sender, before the customer may
 * enter the page. On continuing, the back end checks the beneficiary, and its answer leads to the
 * transfer form, to the offer of a giro or to an error. The loaded answer in `pantalla` is shared
 * by these steps: it supplies the list, the texts and the agency for the next page.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { contex } from 'src/nucleo/contex';
import { PaginaConRemitente } from 'src/services/giros/pagina-con-remitente';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import {
  RespuestaTransferencia,
  TipoDocumentoTransferencia,
  TransferenciasProvider,
} from 'src/services/giros/transferencias';
import { porNombre } from 'src/services/mensajes-parametrizables';

/**
 * These numbers are used twice: `cargar` requests them as the text "13,12", and `textos` finds the
 * returned messages under the same names.
 */
const TEXTOS = { noHabilitado: 13, salir: 12 };
const NO_HABILITADO =
  'En este momento tu beneficiario no tiene habitada la transferencia postal. Puedes enviarle un GIRO para que retire el dinero en cualquiera de nuestros puntos a nivel nacional';
const SALIR = 'Estás a punto de cancelar esta transferencia. ¿Estás seguro que quieres salir?';

/**
 * Asks for the beneficiary of a postal transfer. If this person can't receive transfers, the app offers a
 * giro instead.
 */
@Component({
  selector: 'page-giros-transfiere',
  imports: [FORMULARIO],
  templateUrl: './giros-transfiere.html',
})
export class GirosTransfierePage extends PaginaConRemitente {
  private readonly transaccionesGiros = inject(TransaccionesGiros);
  private readonly transferenciasProvider = inject(TransferenciasProvider);
  private pantalla?: RespuestaTransferencia;

  tipo?: TipoDocumentoTransferencia;
  numeroDocumento = '';

  /**
   * The order matters: if the page's own data can't be loaded, the sender is never asked for.
   */
  override async puedeEntrar(): Promise<boolean> {
    if (!(await this.cargar())) return false;
    return this.abrirRemitente({
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGiros(lugar),
      aunSinLugar: true,
    });
  }

  get listaTiposDocumento(): TipoDocumentoTransferencia[] {
    return this.pantalla?.listadoTiposDocumento ?? [];
  }

  /**
   * Does nothing until the sender's data and the opening answer are there and a document type is
   * chosen.
   */
  funContinuar(): void {
    const { traspaso, pantalla, tipo, numeroDocumento } = this;
    if (!traspaso || !pantalla || !tipo) return;
    const { id, codigoQuenda, nombre } = tipo;
    const datosBeneficiario = {
      tipoIdentificacion: id,
      strIdentificacion: numeroDocumento,
      listaTiposDocumentoSel: { id, codigoQuenda, nombre },
    };
    void this.paso(async () => {
      const { respuesta, mensaje } =
        await this.transferenciasProvider.validarBeneficiario(datosBeneficiario);
      // `String` lets the code arrive as a number or as text. 1 means that a giro is offered
      // instead. Going on takes both a 0 and the message "OK" in any case, so 0 with another
      // message throws, just like an unknown code.
      if (String(respuesta) === '1') return this.ofrecerGiro(mensaje);
      if (String(respuesta) !== '0' || mensaje.toUpperCase() !== 'OK') {
        throw new Error(`Whether the beneficiary may receive can't be told from ${respuesta}`);
      }
      // This changes the object inside `traspaso` itself. The spread below copies only the top
      // level, so the next page receives the same nested object with the new document type.
      const { terceroBeneficiario } = traspaso.objTransaccion.objgiroDto;
      terceroBeneficiario.tipoDocumento = { id, codigoQuenda, nombre };
      await this.navCtrl.push('TransaccionTransferenciasPage', {
        ...traspaso,
        pantallaPadre: 'transfiere',
        agenciaQuenda: pantalla.agenciaQuenda,
        datosBeneficiario,
      });
    });
  }

  async funGoBack(): Promise<void> {
    if (await this.preguntar(this.textos.salir.mensaje || SALIR)) void this.navCtrl.pop();
  }

  private get textos() {
    return porNombre(TEXTOS, this.pantalla?.listadoMensajes);
  }

  private async cargar(): Promise<boolean> {
    try {
      // A loaded answer is kept, so entering again sends no second request. After a failure
      // `pantalla` is still undefined, and the next attempt asks again.
      this.pantalla ??= await this.transferenciasProvider.initPantallaTransferencia({
        nombreDepartamento: contex.departamento,
        nombreCiudad: contex.ciudad,
        identificadorMensajes: Object.values(TEXTOS).join(),
      });
      // An empty list shows a message but doesn't keep the customer out.
      if (!this.listaTiposDocumento.length) {
        void this.alertaProvider.informacion({ mensaje: 'Ocurrió un error inesperado' });
      }
      return true;
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
  }

  /**
   * The text comes from the check's own answer, then from the configured message 13, and last from
   * the constant. If the customer declines, they stay on this page.
   */
  private async ofrecerGiro(mensaje: string): Promise<void> {
    if (await this.preguntar(mensaje || this.textos.noHabilitado.mensaje || NO_HABILITADO)) {
      await this.navCtrl.push('BeneficiarioInformationGirosPage');
    }
  }

  private preguntar(mensaje: string): Promise<boolean> {
    return this.alertaProvider.confirmacion({
      titulo: 'Advertencia:',
      mensaje,
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Cancelar',
    });
  }
}
