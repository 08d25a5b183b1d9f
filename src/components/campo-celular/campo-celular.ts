/*
 * Offers a field for a mobile number and, where the phone allows it, a button that picks the
 * number from the contacts. This class doesn't set `valor` itself: a chosen number and the
 * clearing of a wrong one go out through `valorChange`, and the parent must bind the value back.
 * The way through the contacts asks for permission, reads them and opens a modal, and it stops if
 * permission or reading fails.
 */
import { Component, ElementRef, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addCircleOutline } from 'ionicons/icons';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { Cargando } from 'src/plataforma/cargando';
import type { Contacto } from 'src/plataforma/contactos';
import { hayPuente, sistemaTelefono } from 'src/plataforma/telefono';
import { PaginaBase } from 'src/services/pagina-base';
import { PermisosProvider } from 'src/services/permisos';

/**
 * The mobile number for a top-up. On Android phones it can also be chosen from the contacts.
 *
 *   <kx-campo-celular [(valor)]="numero" />
 */
@Component({
  selector: 'kx-campo-celular',
  imports: [CampoTextoComponent, IonButton, IonIcon],
  templateUrl: './campo-celular.html',
})
export class CampoCelularComponent extends PaginaBase {
  private readonly cargando = inject(Cargando);
  private readonly elemento: HTMLElement =
    inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly permisosProvider = inject(PermisosProvider);

  @Input() valor = '';
  @Output() readonly valorChange = new EventEmitter<string>();

  /**
   * Worked out once, when the component is created. Without the bridge it is false, whatever the
   * system.
   */
  readonly conAgenda = hayPuente() && sistemaTelefono() !== 'ios';
  readonly iconoAgregar = addCircleOutline;

  /** Colombian mobile numbers begin with 3. Any other number is removed, with a notice. */
  revisar(): boolean {
    // Looks at the first character only: "3001234567" passes, "6011234567" and an empty value
    // don't. Length isn't checked here.
    if (this.valor.startsWith('3')) return true;
    void this.alertaProvider.informacion({
      titulo: '¡Número de celular!',
      mensaje: 'El número de celular ingresado no es valido',
    });
    this.valorChange.emit('');
    void this.elemento.querySelector('ion-input')?.setFocus();
    return false;
  }

  onClickAgenda(): void {
    void this.unaVez(async () => {
      const { concedido, mensaje } = await this.permisosProvider.validarContacto();
      if (!concedido) return void this.alertaProvider.informacion({ mensaje });
      const contactList = await this.leerAgenda();
      // Undefined means that reading failed and the notice has been shown. An empty list is
      // truthy, so the modal still opens for it.
      if (!contactList) return;
      const numero = await this.abrirModalPropio(
        'ModalContactosPage',
        { contactList },
        { clase: 'modal-contactos' },
      );
      // Any result that isn't a string empties the field, even if it held a number before.
      this.valorChange.emit(typeof numero === 'string' ? numero : '');
    });
  }

  private async leerAgenda(): Promise<Contacto[] | undefined> {
    const indicador = this.cargando.mostrar('Estamos buscando tus contactos, por favor espera...');
    try {
      // Loaded only when the contacts are wanted; the import at the top is for the type alone and
      // disappears when compiled. A failed download ends in the same `catch` as a failed reading.
      const { leerContactos } = await import('src/plataforma/contactos');
      return await leerContactos();
    } catch {
      void this.alertaProvider.informacion({
        mensaje: 'Tu celular no permite ver los contactos, por favor ingresar el número.',
      });
      return undefined;
    } finally {
      this.cargando.ocultar(indicador);
    }
  }
}
