/**
 * The fields of a form that a page can fill in by itself, from a record that it has
 * looked up. The record can come late, or again: what the customer has typed stays.
 */
export class Relleno<Campo extends string> {
  /** What stands in the form because the page has put it there. */
  private puesto: Partial<Record<Campo, string>> = {};

  constructor(private readonly formulario: Record<Campo, string>) {}

  /** Fields that only make sense together, such as a value and its confirmation, form a group. */
  poner(...grupos: Partial<Record<Campo, string | number | null>>[]): void {
    for (const grupo of grupos) {
      const campos = Object.keys(grupo) as Campo[];
      if (!campos.every((campo) => !this.formulario[campo] || this.esPuesto(campo))) continue;
      for (const campo of campos)
        this.formulario[campo] = this.puesto[campo] = String(grupo[campo] ?? '');
    }
  }

  /** The record was another one's: what it has brought goes. */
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
