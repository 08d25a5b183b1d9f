import {
  booleanAttribute,
  Component,
  EventEmitter,
  inject,
  Input,
  Output,
  ViewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormsModule, NgForm } from '@angular/forms';
import { AceptaPoliticaComponent } from 'src/components/acepta-politica/acepta-politica';
import { CampoCelularComponent } from 'src/components/campo-celular/campo-celular';
import { CampoClaveComponent } from 'src/components/campo-clave/campo-clave';
import { CampoDocumentoComponent } from 'src/components/campo-documento/campo-documento';
import { CampoFechaComponent } from 'src/components/campo-fecha/campo-fecha';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoLugarComponent } from 'src/components/campo-lugar/campo-lugar';
import { CampoNumeroComponent } from 'src/components/campo-numero/campo-numero';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { CampoPaisComponent } from 'src/components/campo-pais/campo-pais';
import { CampoParrafoComponent } from 'src/components/campo-parrafo/campo-parrafo';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { DatoFijoComponent } from 'src/components/dato-fijo/dato-fijo';
import { MedioPagoComponent, OfertaMedios } from 'src/components/medio-pago/medio-pago';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { OpcionesAlerta } from 'src/services/alerta';

/**
 * The frame of a page with a form: header, fields, payment methods if needed, and two buttons. The page
 * imports `FORMULARIO`.
 *
 *   <form kxFormulario titulo="Chance" conMedioPago (continuar)="funContinuar($event)" (cancelar)="…">
 *     <kx-campo-texto … />
 *     <p pie>This text appears below the payment methods.</p>
 *   </form>
 */
@Component({
  selector: 'form[kxFormulario]',
  imports: [MedioPagoComponent, PaginaComponent],
  templateUrl: './formulario.html',
  host: { class: 'con-pie' },
})
export class FormularioComponent {
  readonly formulario = inject(NgForm);
  @ViewChild(MedioPagoComponent) private medioPago?: MedioPagoComponent;

  @Input({ required: true }) titulo = '';
  /** An icon beside the title. The header with the balance doesn't show it. */
  @Input() iconoOrbelaPlus?: string;
  /** Shows the wallet's balance in the header. */
  @Input({ transform: booleanAttribute }) conSaldo = false;
  @Input({ transform: booleanAttribute }) conMenu = false;
  @Input() conAtras = true;
  /** Shows the payment methods below the fields. `medio-pago.ts` lists the possible values. */
  @Input() conMedioPago?: OfertaMedios;
  /**
   * The notice when no payment method is available, instead of the usual one. "sigue" continues without a
   * payment method.
   */
  @Input() sinMedioPago?: OpcionesAlerta | 'sigue';
  @Input() boton = 'Continuar';
  @Input() botonCancelar = 'Cancelar';
  /**
   * A condition that the page adds. The button is disabled until this condition is true and all fields are
   * valid.
   */
  @Input() completo = true;
  /**
   * A check that the page adds. It runs before the payment method is read. If it returns false, the page must
   * tell the customer why.
   */
  @Input() revisar: () => boolean = () => true;

  /**
   * The customer has submitted a valid form. Emits the code of the payment method, or "" if there is none.
   */
  @Output() readonly continuar = new EventEmitter<string>();
  @Output() readonly cancelar = new EventEmitter<void>();

  constructor() {
    this.formulario.ngSubmit.pipe(takeUntilDestroyed()).subscribe(() => this.enviar());
  }

  get habilitado(): boolean {
    return !!this.formulario.valid && this.completo;
  }

  private enviar(): void {
    if (!this.habilitado || !this.revisar()) return;
    const medio = this.elegirMedio();
    if (medio !== undefined) this.continuar.emit(medio);
  }

  private elegirMedio(): string | undefined {
    const { medioPago, sinMedioPago } = this;
    if (!medioPago) return '';
    if (sinMedioPago === 'sigue') return medioPago.funGetOpcionSelect() ?? '';
    return medioPago.exigir(sinMedioPago);
  }
}

/** The frame of a form and all its fields. Angular only includes the ones that a template uses. */
export const FORMULARIO = [
  AceptaPoliticaComponent,
  CampoCelularComponent,
  CampoClaveComponent,
  CampoDocumentoComponent,
  CampoFechaComponent,
  CampoListaComponent,
  CampoLugarComponent,
  CampoNumeroComponent,
  CampoOpcionComponent,
  CampoPaisComponent,
  CampoParrafoComponent,
  CampoTextoComponent,
  DatoFijoComponent,
  FormsModule,
  FormularioComponent,
] as const;
