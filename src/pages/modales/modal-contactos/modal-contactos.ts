import { Component, inject, Input, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { EnEspanolDirective } from 'src/components/en-espanol/en-espanol';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import type { Contacto } from 'src/plataforma/contactos';
import { ModalAbierto } from 'src/plataforma/modales';
import { numeroCelular } from './numero-celular';

/** The phone's contacts, one of which is to be topped up. Closes with the number, or with nothing. */
@Component({
  selector: 'page-modal-contactos',
  imports: [
    EnEspanolDirective,
    IonContent,
    IonSearchbar,
    IonSpinner,
    PorTandasComponent,
    SinDatosComponent,
    ToolbarBackComponent,
  ],
  templateUrl: './modal-contactos.html',
})
export class ModalContactosPage implements OnInit {
  static readonly necesita = ['contactList'];
  private readonly modal = inject(ModalAbierto);

  @Input() contactList: readonly Contacto[] = [];
  vistos: readonly Contacto[] = [];
  /** The customer is typing; the list follows shortly. */
  buscando = false;

  ngOnInit(): void {
    this.vistos = this.contactList;
  }

  buscar(texto: string): void {
    const buscado = texto.toLowerCase();
    this.vistos = this.contactList.filter(({ name }) => name.toLowerCase().includes(buscado));
    this.buscando = false;
  }

  /** Only mobile numbers can be topped up. */
  elegir({ number }: Contacto): void {
    const numero = numeroCelular(number);
    if (numero) this.cerrar(numero);
  }

  cerrar(numero?: string): void {
    this.modal.dismiss(numero);
  }
}
