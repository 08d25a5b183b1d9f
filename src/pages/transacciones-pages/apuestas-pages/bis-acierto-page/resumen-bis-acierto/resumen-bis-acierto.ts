/*
 * Turns the finished bet into labelled rows for a last look before payment. The rows are built
 * once from the four inputs, so a later change of an input wouldn't show in them.
 */
import { Component, Input, OnInit, ViewChild } from '@angular/core';
import { ModuloCodigoLoteriaComponent } from 'src/components/codigo-loteria/codigo-loteria';
import { FilasComponent } from 'src/components/filas/filas';
import { MedioPagoComponent } from 'src/components/medio-pago/medio-pago';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { constantesProviders } from 'src/nucleo/constantes';
import { CifrasBA, LoteriaBA, ValorBA } from 'src/services/apuestas/bis-acierto';
import { monedaConComas } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/**
 * The last page of a Bis Acierto bet. It asks for a one-time code, but the bet can't be placed yet: see
 * `ModuloCodigoLoteriaComponent`.
 */
@Component({
  selector: 'page-resumen-bis-acierto',
  imports: [FilasComponent, MedioPagoComponent, ModuloCodigoLoteriaComponent, PaginaComponent],
  templateUrl: './resumen-bis-acierto.html',
})
export class ResumenBAPage implements OnInit {
  /**
   * These names must equal both the inputs below and the keys that `NumerosBAPage` pushes.
   */
  static readonly necesita = ['loteriaSelect', 'cifraSeleccionada', 'numeros', 'valor'];
  readonly title = constantesProviders.BIS_ACIERTO.title;
  /** Only present while the wallet is the selected payment method. */
  @ViewChild(ModuloCodigoLoteriaComponent) codigo?: ModuloCodigoLoteriaComponent;

  @Input({ required: true }) loteriaSelect!: LoteriaBA[];
  @Input({ required: true }) cifraSeleccionada!: CifrasBA;
  @Input({ required: true }) numeros!: string[];
  @Input({ required: true }) valor!: ValorBA;
  lineas: Fila[] = [];

  /**
   * Angular sets the inputs after the constructor, so the rows can't be built in a field
   * initializer. The digit option and the amount must be present, because their fields are read
   * without a check. The lists become one text each: ['012', '345'] shows as "012, 345".
   */
  ngOnInit(): void {
    this.lineas = [
      { etiqueta: 'Loterías', valor: this.loteriaSelect.map(({ nombre }) => nombre).join(', ') },
      { etiqueta: 'Cifras', valor: this.cifraSeleccionada.nombre },
      { etiqueta: 'Números', valor: this.numeros.join(', ') },
      { etiqueta: 'Valor', valor: monedaConComas(this.valor.valor), esTotal: true },
    ];
  }
}
