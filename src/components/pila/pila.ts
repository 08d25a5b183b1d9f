/*
 * Hosts an `ion-nav` element and hands it to the `NavController` that the component itself
 * provides, so each instance has a stack of its own. Once the view exists, the controller gets the
 * element and opens the root page. If that page opens, the start screen is removed and an event
 * tells the rest of the app. Destroying the component ends the controller.
 */
import {
  AfterViewInit,
  Component,
  CUSTOM_ELEMENTS_SCHEMA,
  ElementRef,
  inject,
  Input,
  OnDestroy,
  ViewChild,
} from '@angular/core';
import { defineCustomElement } from '@ionic/core/components/ion-nav.js';
import { Eventos } from 'src/plataforma/eventos';
import { ElementoPila, NavController } from 'src/plataforma/navegacion';
import { Parametros } from 'src/plataforma/vistas';

/** Shows a navigation stack (`ion-nav`). The pages inside it get its `NavController` by injection. */
@Component({
  selector: 'kx-pila',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  providers: [NavController],
  template: '<ion-nav #pila></ion-nav>',
  styles: `
    :host {
      position: absolute;
      inset: 0;
    }
    :host([hidden]) {
      display: none;
    }
  `,
})
export class PilaComponent implements AfterViewInit, OnDestroy {
  /**
   * Read when the view is ready. A later change of this input opens no other page.
   */
  @Input({ required: true }) raiz!: string;
  @Input() parametros?: Parametros;
  @ViewChild('pila', { read: ElementRef }) private pila!: ElementRef<ElementoPila>;
  readonly nav = inject(NavController);
  private readonly eventos = inject(Eventos);

  constructor() {
    defineCustomElement();
  }

  ngAfterViewInit(): void {
    this.nav.iniciar(this.pila.nativeElement);
    void this.nav
      .setRoot(this.raiz, this.parametros)
      .then((abierta) => abierta && this.quitarArranque());
  }

  ngOnDestroy(): void {
    this.nav.terminar();
  }

  /** Removes the start screen when the first page is visible. `TabsPage` alone shows nothing yet. */
  private quitarArranque(): void {
    const arranque = document.getElementById('arranque');
    // Once the start screen is gone, later stacks stop here, so the event isn't published again.
    if (!arranque || this.raiz === 'TabsPage') return;
    arranque.remove();
    this.eventos.publicar('navegacion:primeraPagina');
  }
}
