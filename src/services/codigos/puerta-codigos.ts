const PEDIDOS_LIBRES = 2;

/** Demands a captcha of who asks for many codes. Each step answers whether a code may be sent now. */
export class PuertaCodigos {
  captchaView = false;
  private cantClic = 0;

  /** `pedidos`: how many codes were asked for so far. */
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
