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

/** Lets the customer choose one of the phone's contacts, and returns the contact's number. */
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
  /** Shows a spinner while the customer is typing. */
  buscando = false;

  ngOnInit(): void {
    this.vistos = this.contactList;
  }

  buscar(texto: string): void {
    const buscado = texto.toLowerCase();
    this.vistos = this.contactList.filter(({ name }) => name.toLowerCase().includes(buscado));
    this.buscando = false;
  }

  /** Only mobile numbers can be topped up, so a tap on a contact with another number does nothing. */
  elegir({ number }: Contacto): void {
    const numero = numeroCelular(number);
    if (numero) this.cerrar(numero);
  }

  cerrar(numero?: string): void {
    this.modal.dismiss(numero);
  }
}
