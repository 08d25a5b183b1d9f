const PEDIDOS_LIBRES = 2;

/** Demands a captcha of who asks for many codes. Each step answers whether a code may be sent now. */
export class PuertaCodigos {
  captchaView = false;
  private cantClic = 0;

  /** `pedidos`: the codes that were asked for before the page was entered. */
  entrar(pedidos: number): boolean {
    return this.pasar(pedidos);
  }

  pedirOtro(): boolean {
    return this.pasar(++this.cantClic);
  }

  resolver(acertado: boolean): boolean {
    if (acertado) this.captchaView = false;
    return acertado;
  }

  private pasar(pedidos: number): boolean {
    const libre = pedidos <= PEDIDOS_LIBRES;
    if (!libre) this.captchaView = true;
    return libre;
  }
}
