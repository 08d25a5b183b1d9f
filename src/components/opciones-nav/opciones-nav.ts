import { Component, Input } from '@angular/core';
import { OpcionesAlerta } from '../../services/alerta';
import { PaginaBase } from '../../services/pagina-base';
import { OpcionNav } from '../../services/tabs';

/** What the help button of a grid tells. */
export interface AyudaOpciones extends OpcionesAlerta {
  verAyuda: boolean;
}

/** A grid of the server's options, and the way from each to its page. */
@Component({
  selector: 'modulo-opciones-nav',
  templateUrl: './opciones-nav.html',
})
export class ModuloOpcionesNavComponent extends PaginaBase {
  @Input() etiquetaOpciones = '';
  @Input() opcionesNav: OpcionNav[] = [];
  @Input() helpObject?: AyudaOpciones;

  funVerAyuda(): void {
    if (this.helpObject) void this.alertaProvider.ayuda(this.helpObject);
  }

  funGotoOpcion({ pantallaRuta, pantallaNombre, opcionesHijas }: OpcionNav): void {
    if (opcionesHijas?.length) {
      void this.navCtrl.push('SubmenuPage', { opciones: opcionesHijas, titulo: pantallaNombre });
    } else {
      void this.navCtrl.push(pantallaRuta);
    }
  }
}
