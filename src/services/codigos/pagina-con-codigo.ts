import { Directive, inject, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { Dispositivo, dispositivoActual } from 'src/services/registros';
import { Codigos } from './codigos';
import { PuertaCodigos } from './puerta-codigos';

/**
 * A page that requests a one-time code when it opens. After many earlier codes, the customer must
 * solve a captcha first.
 */
@Directive()
export abstract class PaginaConCodigo<
  O extends { tipoRegistro: string } = { tipoRegistro: string },
> extends PaginaBase {
  protected readonly codigos = inject(Codigos);
  readonly puerta = new PuertaCodigos();

  @Input() objetoActivacion!: O;

  ionViewDidEnter(): void {
    const empezar = async () => {
      const { tipoRegistro } = this.objetoActivacion;
      const pedidos = await this.codigos.pedidos(tipoRegistro, this.dispositivo());
      if (this.puerta.entrar(pedidos)) void this.enviar(this.correo());
    };
    void this.intentar(empezar, { aviso: 'error' });
  }

  funCaptchaResolved(acertado: boolean): void {
    if (this.puerta.resolver(acertado)) void this.enviar(this.correo());
  }

  /** The mobile number and the device that the code belongs to. */
  protected dispositivo(): Dispositivo {
    return dispositivoActual();
  }

  /** The e-mail address for the codes that the page requests by itself. */
  protected correo(): string | undefined {
    return undefined;
  }

  protected async enviar(email?: string): Promise<boolean> {
    try {
      await this.codigos.enviar(this.objetoActivacion.tipoRegistro, email, this.dispositivo());
      return true;
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
  }
}
