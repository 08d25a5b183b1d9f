import { Component, inject, Input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { repeatOutline } from 'ionicons/icons';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { Billete, ConsultaBilletes, LoteriaProvider } from 'src/services/apuestas/loteria';
import { PaginaBase } from 'src/services/pagina-base';

/** Lets the customer choose one of the lottery tickets on sale, and returns it. */
@Component({
  selector: 'page-modal-confir-num-loteria',
  imports: [IonIcon, MarcoModalComponent, SinDatosComponent],
  templateUrl: './modal-confir-num-loteria.html',
  styleUrl: './modal-confir-num-loteria.scss',
})
export class ModalConfirNumLoteriaPage extends PaginaBase {
  static readonly necesita = ['consultaBilletes'];
  private readonly loteriaProvider = inject(LoteriaProvider);

  @Input() titulo = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;
  @Input() listadoNumeros: Billete[] = [];
  /** The request that loaded the list. The refresh button sends it again. */
  @Input({ required: true }) consultaBilletes!: ConsultaBilletes;

  billeteSeleccionado?: Billete;
  readonly iconoActualizar = repeatOutline;

  /** If the request fails, the list stays as it was. */
  funActualizarModal(): void {
    void this.unaVez(async () => {
      const respuesta = await this.loteriaProvider
        .consultarBilletes(this.consultaBilletes)
        .catch(() => undefined);
      if (!respuesta) return;
      this.listadoNumeros = respuesta.listadoBilletes;
      this.billeteSeleccionado = undefined;
    });
  }
}
