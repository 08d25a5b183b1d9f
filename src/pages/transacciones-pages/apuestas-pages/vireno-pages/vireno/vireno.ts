/*
 * Keeps the lotteries, the numbers and the typed amount of one bet and hands them to `irAlChance`
 * together. The labels and the note come from configured texts, so they are empty until
 * `cargarTextos` has finished.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { JugadaComponent } from 'src/components/jugada/jugada';
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { PaginaIncentivo } from 'src/services/apuestas/pagina-incentivo';
import { VIRENO } from 'src/services/apuestas/piernas';
import { aPesos } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/**
 * Serves as the first value and again after each reset. The array is shared, so replace `numeros`
 * instead of writing into it; otherwise a reset would bring old numbers back.
 */
const SIN_NUMEROS = ['', '', ''];

/** The form for a Vireno bet: three numbers on three lotteries. It is sold together with a Chance bet. */
@Component({
  selector: 'page-vireno',
  imports: [FORMULARIO, JugadaComponent],
  templateUrl: './vireno.html',
})
export class VirenoPage extends PaginaIncentivo {
  private readonly mensajes = inject(MensajesParametrizables);
  override readonly juego = VIRENO;
  protected override tenEnCuenta = '';

  loterias: Loteria[] = [];
  numeros = SIN_NUMEROS;
  varValorFormato = '';
  rotulos = { loterias: '', ayudaLoterias: 111, numeros: '', ayudaNumeros: 112 };

  funContinuar(): void {
    const { loterias, numeros, varValorFormato } = this;
    // The amount is kept as text for the field and becomes a number only here.
    this.irAlChance({ loterias, numeros, valor: aPesos(varValorFormato) });
  }

  protected override vaciar(): void {
    this.loterias = [];
    this.numeros = SIN_NUMEROS;
    this.varValorFormato = '';
  }

  protected override cargarTextos(): Promise<void> {
    const cargar = async () => {
      const { loterias, numeros, tenEnCuenta } = await this.mensajes.textos({
        loterias: 108,
        numeros: 109,
        tenEnCuenta: 135,
      });
      // The spread keeps the two help entries, which aren't loaded here. If the request fails,
      // this line isn't reached and the labels stay as they were.
      this.rotulos = { ...this.rotulos, loterias: loterias.mensaje, numeros: numeros.mensaje };
      this.tenEnCuenta = tenEnCuenta.mensaje;
    };
    return this.intentar(cargar);
  }
}
