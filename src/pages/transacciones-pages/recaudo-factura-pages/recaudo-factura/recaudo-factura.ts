/*
 * Takes a biller and a barcode that was scanned twice, and turns them into a bill with an amount.
 * The scan only fills `barCode`. Continuing sends that code to the back end, validates the sale
 * with the amount that comes back, and then opens the summary with the bill added to `recaudoDto`.
 */
import { Component, inject, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LogopagesComponent } from 'src/components/logos/logos';
import { hayPuente } from 'src/plataforma/telefono';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { precioDe } from 'src/services/precio';
import { LecturaDoble, SOLO_MOVILES } from 'src/services/recaudos/lectura-doble';
import { PaginaDeFactura } from 'src/services/recaudos/pagina-de-factura';
import {
  Recaudo,
  RecaudoFacturaProvider,
  SubproductoRecaudo,
} from 'src/services/recaudos/recaudo-factura';

/** Asks for the biller and scans the bill's barcode. */
@Component({
  selector: 'page-recaudo-factura',
  imports: [FORMULARIO, IonButton, LogopagesComponent],
  templateUrl: './recaudo-factura.html',
  providers: [LecturaDoble],
})
export class RecaudoFacturaPage extends PaginaDeFactura implements OnInit {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly lecturaDoble = inject(LecturaDoble);
  private readonly recaudoFacturaProvider = inject(RecaudoFacturaProvider);

  listadoSubproductos: SubproductoRecaudo[] = [];
  varSubproducto?: SubproductoRecaudo;
  /** The barcode, after two scans with the same result. */
  barCode = '';

  ngOnInit(): void {
    // Without the bridge the list of billers stays empty and the customer sees only the message.
    if (hayPuente()) this.listadoSubproductos = this.pantalla.listadoSubProductos;
    else void this.alertaProvider.informacion(SOLO_MOVILES);
  }

  funEscanearCodigo(): void {
    void this.paso(async () => {
      // The old code goes first, so a cancelled or failed scan can't leave the barcode of another
      // bill behind.
      this.barCode = '';
      const lectura = await this.lecturaDoble.leer({
        cancelada: '¿Desea volver escanear el código de barras?',
        diferentes: 'Los códigos de barras son diferentes, ¿Desea volver a escanearlo?.',
      });
      if (!lectura) return;
      // A result has either `texto` or `no`. Only a cancelled scan leaves the page; after another
      // refusal the customer stays, with no barcode.
      if ('texto' in lectura) {
        this.barCode = lectura.texto;
        const mensaje = '¡El código es correcto!.';
        void this.alertaProvider.informacion({ titulo: 'Código de Barras', mensaje });
      } else if (lectura.no === 'cancelada') void this.funGoBack();
    });
  }

  funContinuar(): void {
    // A biller must be chosen before this runs. Its values are read before the first request, so a
    // later change of the selection doesn't mix two billers.
    const { subproductoId: id, nombre, codigoColaborador } = this.varSubproducto!;
    const codigo = {
      codigoProductoColaborador: codigoColaborador,
      referenciaRecaudar: this.barCode,
    };
    void this.paso(async () => {
      const { proveedorId: idColaborador, codigoDaneDepartamento } = this.pantalla;
      // The customer doesn't type the amount: it comes from the barcode, so this request has to
      // come before the validation that needs it.
      const { valorRecaudar } = await this.recaudoFacturaProvider.funProcesarCodigoBarras({
        idColaborador,
        recaudo: codigo,
        codigoDaneDepartamento,
      });
      // If this validation rejects, the summary doesn't open.
      await this.commonVxclientProvider.funValidarPreventa({
        valorTransaccion: precioDe(valorRecaudar),
        subProductoId: id,
      });
      const recaudo: Recaudo = { ...codigo, id, nombre, valorRecaudar };
      // The bill goes into a copy, so the `recaudoDto` of this page keeps only the place and the
      // billers for another attempt.
      await this.navCtrl.push('ResumenRecaudoFacturaPage', {
        recaudoDto: { ...this.recaudoDto, recaudo },
      });
    });
  }
}
