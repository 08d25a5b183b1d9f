/*
 * Loads one configured text when the component starts and shows its icon as a link; until an icon
 * arrives, the template renders nothing.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import {
  MensajeParametrizable,
  MensajesParametrizables,
} from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * The logo of a payment gateway, with a link to its site. Both come from the configured text with the number
 * `texto`.
 */
@Component({
  selector: 'kx-logo-pasarela',
  imports: [EnlacePoliticaComponent],
  template: `
    @if (logo?.icono) {
      <kx-enlace-politica [url]="logo?.url ?? ''">
        <img [src]="logo?.icono" alt="Pasarela de pagos" />
      </kx-enlace-politica>
    }
  `,
  styles: `
    :host {
      display: block;
      text-align: end;
    }
    img {
      height: 40px;
    }
  `,
})
export class LogoPasarelaComponent extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  @Input({ required: true }) texto!: number;
  logo?: MensajeParametrizable;

  /**
   * `texto` is read once, at the start, so a later change of the input doesn't load another logo.
   */
  ngOnInit(): void {
    const cargar = async () => {
      // The key `logo` in the request is also the key under which the answer comes back.
      this.logo = (await this.mensajes.textos({ logo: this.texto })).logo;
    };
    void this.intentar(cargar);
  }
}
