import { Component, inject, Input } from '@angular/core';
import { AlertaProvider } from '../../services/alerta';
import { MensajesParametrizables } from '../../services/mensajes-parametrizables';

/** A button beside a field that explains it: with a text, or the server's text of that number. */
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

  @Input({ required: true }) texto!: number | string;
  @Input() titulo?: string;

  /** Help that can't be had is no fault of the customer's. */
  async mostrar(): Promise<void> {
    const mensaje = typeof this.texto === 'string' ? this.texto : await this.pedir(this.texto);
    if (mensaje) void this.alertaProvider.informacion({ titulo: this.titulo, mensaje });
  }

  private async pedir(numero: number): Promise<string> {
    return (await this.mensajes.textosOpcionales({ ayuda: numero })).ayuda.mensaje;
  }
}
