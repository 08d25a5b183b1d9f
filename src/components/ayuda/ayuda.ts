import { Component, inject, Input } from '@angular/core';
import { AlertaProvider } from '../../services/alerta';
import { pasoDeAyuda, TextosAyuda } from '../../services/inicio/textos-ayuda';
import { MensajesParametrizables } from '../../services/mensajes-parametrizables';

/**
 * A button beside a field that explains it: with a text, the server's text of a number,
 * or a step of the texts that come with the app:
 *
 *   <kx-ayuda [texto]="88" />
 *   <kx-ayuda modulo="bisAcierto" paso="Paso1" />
 */
@Component({
  selector: 'kx-ayuda',
  template: `
    <button type="button" class="ayuda" aria-label="Ayuda" (click)="mostrar()">
      <img src="assets/iconos/ayuda/icono_mas_informacion.png" alt="" />
    </button>
  `,
})
export class AyudaComponent {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  @Input() texto: number | string = '';
  @Input() titulo?: string;
  @Input() modulo?: keyof typeof TextosAyuda;
  @Input() paso = '';

  /** Help that can't be had is no fault of the customer's. */
  async mostrar(): Promise<void> {
    if (this.modulo) return void this.alertaProvider.ayuda(pasoDeAyuda(this.modulo, this.paso));
    const mensaje = typeof this.texto === 'string' ? this.texto : await this.pedir(this.texto);
    if (mensaje) void this.alertaProvider.informacion({ titulo: this.titulo, mensaje });
  }

  private async pedir(numero: number): Promise<string> {
    return (await this.mensajes.textosOpcionales({ ayuda: numero })).ayuda.mensaje;
  }
}
