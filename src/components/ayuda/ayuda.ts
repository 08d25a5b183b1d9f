import { Component, inject, Input } from '@angular/core';
import { AlertaProvider, OpcionesAyuda } from 'src/services/alerta';
import { pasoDeAyuda, TextosAyuda } from 'src/services/inicio/textos-ayuda';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/**
 * A help button. Its help is a text, the number of a configured text, a step of the app's own help texts, or
 * a whole note:
 *
 *   <kx-ayuda [texto]="88" />
 *   <kx-ayuda modulo="bisAcierto" paso="Paso1" />
 *   <kx-ayuda [nota]="{ titulo: 'Información', subtitulo: 'Pagos', mensaje: … }" />
 */
@Component({
  selector: 'kx-ayuda',
  template: `
    <button type="button" class="ayuda" aria-label="Ayuda" (click)="mostrar()">
      <img src="assets/iconos/ayuda/icono_mas_informacion.png" alt="" />
    </button>
  `,
  styles: ':host { display: contents; }',
})
export class AyudaComponent {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  @Input() texto: number | string = '';
  @Input() modulo?: keyof typeof TextosAyuda;
  @Input() paso = '';
  @Input() nota?: OpcionesAyuda;

  /** If a configured text is missing, nothing opens, because the customer can go on without help. */
  async mostrar(): Promise<void> {
    const nota = this.modulo ? pasoDeAyuda(this.modulo, this.paso) : this.nota;
    if (nota) return void this.alertaProvider.ayuda(nota);
    const mensaje = typeof this.texto === 'string' ? this.texto : await this.pedir(this.texto);
    if (mensaje) void this.alertaProvider.informacion({ mensaje });
  }

  private async pedir(numero: number): Promise<string> {
    return (await this.mensajes.textosOpcionales({ ayuda: numero })).ayuda.mensaje;
  }
}
