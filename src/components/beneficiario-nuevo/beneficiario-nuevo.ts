/*
 * Draws one text field for each entry of `orden`, with its label, rules and limits from a fixed
 * table. The same key finds the field's settings in the table and the property of `datos` that the
 * field writes to.
 */
import { Component, Input } from '@angular/core';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { ClaseTexto, ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { BeneficiarioNuevo } from 'src/services/giros/beneficiario-nuevo';

type Dato = keyof BeneficiarioNuevo;

interface Campo {
  nombre: string;
  etiqueta: string;
  /**
   * Without a class, the field follows the rules in `letras`, as the first and last names do.
   */
  clase?: ClaseTexto;
  minimo?: number;
  maximo?: number;
}

/**
 * The `Record` type demands an entry for each property of `BeneficiarioNuevo`, so a property added
 * there doesn't compile until it has a field here.
 */
const CAMPOS: Record<Dato, Campo> = {
  nombres: { nombre: 'txtNombres', etiqueta: 'Nombres *', maximo: 65 },
  apellidos: { nombre: 'txtApellidos', etiqueta: 'Apellidos *', maximo: 130 },
  celular: { nombre: 'txtCelular', etiqueta: 'Número celular *', clase: 'celular' },
  telefono: {
    nombre: 'txtTelefono',
    etiqueta: 'Teléfono *',
    clase: 'numero',
    minimo: 7,
    maximo: 15,
  },
  email: { nombre: 'txtEmail', etiqueta: 'E-mail *', clase: 'email', maximo: 50 },
};

/**
 * The form fields for a beneficiary whom the back end doesn't know. They write into the record in `datos`:
 *
 *   <kx-beneficiario-nuevo [datos]="nuevo" [letras]="…" />
 */
@Component({
  selector: 'kx-beneficiario-nuevo',
  imports: [CampoTextoComponent],
  template: `
    @for (dato of orden; track dato) {
      @let campo = campos[dato];
      <kx-campo-texto
        [class.minusculas]="dato === 'email'"
        [nombre]="campo.nombre"
        [etiqueta]="campo.etiqueta"
        [clase]="campo.clase ?? letras"
        [minimo]="campo.minimo"
        [maximo]="campo.maximo"
        [mensaje]="dato === 'celular' ? 'Éste campo solo permite el ingreso de números' : undefined"
        [(valor)]="datos[dato]"
      />
    }
  `,
})
export class BeneficiarioNuevoComponent {
  /**
   * Changed in place: there is no output, so the parent reads the typed values from the same
   * object that it passed in.
   */
  @Input({ required: true }) datos!: BeneficiarioNuevo;
  /** The rules for the first and last names. */
  @Input({ required: true }) letras!: ReglasTexto;
  /**
   * Selects the fields as well as ordering them: `['celular', 'nombres']` draws just these two,
   * the mobile number first.
   */
  @Input() orden: readonly Dato[] = ['nombres', 'apellidos', 'celular', 'telefono', 'email'];

  readonly campos = CAMPOS;
}
