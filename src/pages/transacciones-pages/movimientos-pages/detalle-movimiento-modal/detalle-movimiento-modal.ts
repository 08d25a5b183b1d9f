/*
 * Shows the details of one movement and can ask for its receipt to be sent again. Initialization
 * turns the details into blocks of rows; for a bet placed for a friend, it also finds the bet in
 * `datosApuestas` and looks up the friend in the background. Sending the receipt again uses the
 * same `datosModal`, plus a security number taken from the details by position.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { FilasComponent } from 'src/components/filas/filas';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { Id } from 'src/nucleo/contex';
import { ModalAbierto } from 'src/plataforma/modales';
import { ConsultasProvider } from 'src/services/consultas/consultas';
import { unirTextos } from 'src/services/formatos';
import {
  DetalleMovimiento,
  InfoMovimiento,
  PARA_UN_AMIGO,
  ReenvioComprobante,
  TransaccionesMovimientos,
} from 'src/services/movimientos/transacciones-movimientos';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { Bloque, detalleOrbela } from './detalle';

/**
 * The caller doesn't supply `numeroSeguridad`, because `reeviarComprobante` reads it from
 * `detalle`. The two added fields serve the modal itself.
 */
interface DatosModal extends Omit<ReenvioComprobante, 'numeroSeguridad'> {
  detalle: DetalleMovimiento[];
  reenviaComprobante?: boolean;
}

/**
 * A position in `detalle`, counted from 0, so this is the third value. The rows of an Orbela
 * ticket skip the same position.
 */
const NUMERO_SEGURIDAD = 2;

/** Shows a movement of the wallet. Some receipts can be sent again by e-mail. */
@Component({
  selector: 'page-detalle-movimiento-modal',
  imports: [FilasComponent, IonButton, IonContent, ToolbarBackComponent],
  templateUrl: './detalle-movimiento-modal.html',
  host: { '(keydown.escape)': 'funGoBack()' },
})
export class DetalleMovimientoModalPage extends PaginaBase implements OnInit {
  static readonly necesita = ['datosModal'];
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly modal = inject(ModalAbierto);
  private readonly transaccionesMovimientos = inject(TransaccionesMovimientos);

  @Input() datosModal!: DatosModal;
  @Input() datosApuestas: InfoMovimiento[] = [];

  bloques: Bloque[] = [];
  /** The friend for whom the customer placed the bet. */
  apostador: Fila[] = [];

  ngOnInit(): void {
    const { detalle, nombreProducto, transaccionId } = this.datosModal;
    // An Orbela ticket gets its labels and blocks from the positions of its values. Other products
    // keep the labels they came with, in a single block without a title.
    this.bloques =
      nombreProducto === 'ORBELA'
        ? detalleOrbela(detalle)
        : [{ lineas: detalle.map(({ descripcion: etiqueta, valor }) => ({ etiqueta, valor })) }];
    if (nombreProducto !== PARA_UN_AMIGO) return;
    // The ids are compared as text, so the number 57 and the string "57" count as the same
    // transaction.
    const apuesta = this.datosApuestas.find(
      ({ transaccionTercero }) => String(transaccionTercero) === String(transaccionId),
    );
    // No bet found gives `NaN` and an id of "0" gives 0. Both are falsy, so neither starts a
    // lookup, and `apostador` stays empty.
    if (Number(apuesta?.terceroApostador)) {
      void this.intentar(() => this.consultarApostador(apuesta!.terceroApostador));
    }
  }

  reeviarComprobante(): void {
    const { datosModal } = this;
    // The request doesn't have these fields.
    const comprobante = { ...datosModal, detalle: undefined, reenviaComprobante: undefined };
    void this.paso(async () => {
      // The security number goes after the spread. With fewer than three details it is sent as an
      // empty string.
      await this.transaccionesMovimientos.reenviarComprobante({
        ...comprobante,
        numeroSeguridad: datosModal.detalle[NUMERO_SEGURIDAD]?.valor ?? '',
      });
      // Reached only once the request has succeeded, because a failure leaves the function at the
      // `await`.
      void this.alertaProvider.informacion({
        titulo: 'Reenvío de Comprobante',
        mensaje: 'El envío del comprobante se ha ejecutado correctamente.',
      });
    });
  }

  funGoBack(): void {
    this.modal.dismiss();
  }

  /**
   * Runs after the blocks are ready, so the movement doesn't wait for it. The rows are assigned
   * together when the answer arrives.
   */
  private async consultarApostador(usuarioId: Id): Promise<void> {
    const apostador = await this.consultasProvider.funConsultarUsuarioXId({ usuarioId });
    this.apostador = [
      { etiqueta: 'Tipo de documento', valor: apostador.tipoDocumento?.nombre },
      { etiqueta: 'Número de documento', valor: apostador.identificacion },
      {
        etiqueta: 'Nombres y apellidos',
        valor: unirTextos(apostador.primerNombre, apostador.primerApellido),
      },
      { etiqueta: 'Número de celular', valor: apostador.celular },
      { etiqueta: 'E-mail', valor: apostador.email },
    ];
  }
}
