import { Component, inject, Input } from '@angular/core';
import { AlertaProvider } from '../../services/alerta';
import { MensajesParametrizables } from '../../services/mensajes-parametrizables';

/** A button beside a field that explains it with the server's text of that number. */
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

  @Input({ required: true }) texto!: number;
  @Input() titulo?: string;

  /** Help that can't be had is no fault of the customer's. */
  async mostrar(): Promise<void> {
    const { ayuda } = await this.mensajes.textosOpcionales({ ayuda: this.texto });
    if (!ayuda.mensaje) return;
    void this.alertaProvider.informacion({ titulo: this.titulo, mensaje: ayuda.mensaje });
  }
}
