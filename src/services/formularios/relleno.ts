/**
 * Fills in fields of a form from a record that the page has looked up. The record can arrive late
 * or more than once, so the values that the customer has typed stay as they are.
 */
export class Relleno<Campo extends string> {
  /** The values that the page, not the customer, has put into the form. */
  private puesto: Partial<Record<Campo, string>> = {};

  constructor(private readonly formulario: Record<Campo, string>) {}

  /** Each group is filled in completely or not at all, such as a value together with its confirmation. */
  poner(...grupos: Partial<Record<Campo, string | number | null>>[]): void {
    for (const grupo of grupos) {
      const campos = Object.keys(grupo) as Campo[];
      if (!campos.every((campo) => !this.formulario[campo] || this.esPuesto(campo))) continue;
      for (const campo of campos)
        this.formulario[campo] = this.puesto[campo] = String(grupo[campo] ?? '');
    }
  }

  /** Empties the fields that the page has filled in, except those that the customer has changed since. */
  retirar(): void {
    for (const campo of Object.keys(this.puesto) as Campo[]) {
      if (this.esPuesto(campo)) this.formulario[campo] = '';
    }
    this.puesto = {};
  }

  private esPuesto(campo: Campo): boolean {
    return this.formulario[campo] === this.puesto[campo];
  }
}
