/*
 * Loads two lists, contact details and information, once when the page is created, and opens the
 * target of an entry on request. One answer fills both lists and the image, so until it arrives
 * the lists are empty and the image is unset. An entry's target is either a web address or the
 * name of an app page, and `funIrAPage` tells them apart by parsing it.
 */
import { Component, inject, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForwardOutline } from 'ionicons/icons';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { abrirPaginaWeb } from 'src/plataforma/navegador-interno';
import { hayPuente } from 'src/plataforma/telefono';
import { InfoUsuario, MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

const FONDOS = ['#5ce8ff', '#00fec8'];

/** Contact details and information that the law requires. */
@Component({
  selector: 'page-info-usuarios',
  imports: [IonContent, IonIcon, ToolbarRecargaSaldoComponent],
  templateUrl: './info-usuarios.html',
  styleUrl: './info-usuarios.scss',
})
export class InfoUsuariosPage extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);

  readonly titulo = hayPuente() ? 'Información importante' : 'Información importante para usuarios';
  readonly iconoAdelante = chevronForwardOutline;
  objeto: { contacto: InfoUsuario[]; informacion: InfoUsuario[] } = {
    contacto: [],
    informacion: [],
  };
  imagen?: string;

  ngOnInit(): void {
    void this.intentar(() => this.funConsultarMensajes());
  }

  private async funConsultarMensajes(): Promise<void> {
    const { infoUsuario = [], mensajeSic } = await this.mensajes.funConsultaMensajesInfoUsuario();
    // The position of a group decides its meaning: the first is contact, the second information.
    // Later groups are ignored, and a missing group becomes an empty list.
    const [contacto, informacion] = infoUsuario.map((grupo) => grupo.infoUsuario);
    this.objeto = { contacto: contacto ?? [], informacion: informacion ?? [] };
    this.imagen = mensajeSic?.icono;
  }

  funIrAPage({ links }: InfoUsuario): void {
    // If the link has no target, `push` fails and the customer gets a notice.
    const destino = links?.[0]?.link ?? '';
    if (funValidHttpUrl(destino)) void abrirPaginaWeb(destino);
    else void this.navCtrl.push(destino);
  }

  funColorBackground(posicion: number): string {
    // Positions 0 and 1 take their colour from `FONDOS`; position 2 is already past its end and
    // gets the fallback.
    return FONDOS[posicion] ?? '#f6f6f8';
  }
}

/** Anything that isn't a web address is the name of a page of the app. */
function funValidHttpUrl(texto: string): boolean {
  // `new URL` throws on text without a scheme, so "InicioPage" ends in the catch and counts as a
  // page name.
  try {
    return ['http:', 'https:'].includes(new URL(texto).protocol);
  } catch {
    return false;
  }
}
