import { Directive, inject, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { Dispositivo, dispositivoActual } from 'src/services/registros';
import { Codigos } from './codigos';
import { PuertaCodigos } from './puerta-codigos';

/** A page that sends a one-time code when it is entered, after a captcha if there were many before. */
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

  /** Whose codes these are. */
  protected dispositivo(): Dispositivo {
    return dispositivoActual();
  }

  /** An address for the codes that the page sends by itself. */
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
