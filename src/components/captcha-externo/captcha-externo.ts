/*
 * Shows an external captcha and passes its answers to the parent. Once the view exists, `cargar`
 * fetches the key, has the captcha placed in the `lugar` element and keeps the function it gets
 * back for `reiniciar`. If either step fails, the template shows an error and a button that runs
 * `cargar` again.
 */
import {
  AfterViewInit,
  Component,
  ElementRef,
  EventEmitter,
  inject,
  NgZone,
  Output,
  ViewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ponerCaptcha } from 'src/plataforma/captcha';
import { DatosSolicitanteProvider } from 'src/services/pqrs/datos-solicitante';

/**
 * A captcha of an external service. The back end checks its answer:
 *
 *   <kx-captcha-externo (respuesta)="funResolverCaptcha($event)" />
 */
@Component({
  selector: 'kx-captcha-externo',
  imports: [IonButton],
  template: `
    <div #lugar></div>
    @if (sinServicio) {
      <p class="mensaje-error" role="alert">No pudimos cargar el reCAPTCHA.</p>
      <ion-button fill="clear" (click)="cargar()">Reintentar</ion-button>
    }
  `,
  styles: `
    :host:not([hidden]) {
      display: flex;
      flex-direction: column;
      align-items: center;
      margin-bottom: var(--e4);
    }
  `,
})
export class CaptchaExternoComponent implements AfterViewInit {
  private readonly datosSolicitanteProvider = inject(DatosSolicitanteProvider);
  private readonly zona = inject(NgZone);
  @ViewChild('lugar') private lugar!: ElementRef<HTMLElement>;
  /** Emits each answer, and `undefined` when the answer is no longer valid. */
  @Output() readonly respuesta = new EventEmitter<string | undefined>();

  sinServicio = false;
  /**
   * Unset until a load succeeds, so `reiniciar` calls it optionally.
   */
  private reponer?: () => void;

  /**
   * `lugar` is a view query, so loading can't start earlier.
   */
  ngAfterViewInit(): void {
    void this.cargar();
  }

  async cargar(): Promise<void> {
    this.sinServicio = false;
    try {
      const clave = await this.datosSolicitanteProvider.claveCaptcha();
      // An answer may arrive outside Angular's zone. `zona.run` makes the parent's handler trigger
      // change detection.
      this.reponer = await ponerCaptcha(this.lugar.nativeElement, clave, (respuesta) =>
        this.zona.run(() => this.respuesta.emit(respuesta)),
      );
    } catch {
      this.sinServicio = true;
    }
  }

  /** Each answer is valid for only one request. */
  reiniciar(): void {
    this.reponer?.();
    // Emitted even if no captcha has loaded, so the parent drops any answer it still holds.
    this.respuesta.emit(undefined);
  }
}
