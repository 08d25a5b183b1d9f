const PEDIDOS_LIBRES = 2;

/**
 * Asks for a captcha when a customer requests many codes. Each method returns whether a code may be
 * sent now.
 */
export class PuertaCodigos {
  captchaView = false;
  private cantClic = 0;

  entrar(pedidos: number): boolean {
    const libre = pedidos <= PEDIDOS_LIBRES;
    if (!libre) this.captchaView = true;
    return libre;
  }

  pedirOtro(): boolean {
    return this.entrar(++this.cantClic);
  }

  resolver(acertado: boolean): boolean {
    if (acertado) this.captchaView = false;
    return acertado;
  }
}
