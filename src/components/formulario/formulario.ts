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
 * A page that is one form: its header, the fields, perhaps the payment means,
 * and two buttons at the foot. The page imports `FORMULARIO`.
 *
 *   <form kxFormulario titulo="Chance" conMedioPago (continuar)="funContinuar($event)" (cancelar)="…">
 *     <kx-campo-texto … />
 *     <p pie>What stands below the payment means.</p>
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
  /** Stands beside the title of the plain header. */
  @Input() iconoOrbelaPlus?: string;
  /** The header shows the wallet's balance. */
  @Input({ transform: booleanAttribute }) conSaldo = false;
  @Input({ transform: booleanAttribute }) conMenu = false;
  @Input() conAtras = true;
  /** Shows the payment means below the fields: which, `medio-pago.ts` says. */
  @Input() conMedioPago?: OfertaMedios;
  /** Told when there is no means to choose, where the usual words don't serve; "sigue" goes on without. */
  @Input() sinMedioPago?: OpcionesAlerta | 'sigue';
  @Input() boton = 'Continuar';
  @Input() botonCancelar = 'Cancelar';
  /** What the page asks for besides valid fields. */
  @Input() completo = true;
  /** What the page has against valid fields it tells itself, before the payment means is looked at. */
  @Input() revisar: () => boolean = () => true;

  /** Valid fields were sent. Tells the code of the payment means, "" where there is none to choose. */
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

/** The frame of a form and all that stands in it; a page brings only what its template uses. */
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
