import { Component, Input } from '@angular/core';
import { AlAzarComponent } from 'src/components/al-azar/al-azar';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { CampoBase } from 'src/components/campo/campo-base';
import { numeroAlAzar } from 'src/services/apuestas/numeros';

/**
 * The number of a bet, typed by the customer or filled in at random with the button beside it:
 *
 *   <kx-campo-numero nombre="txtNumero" etiqueta="Digite número 1 *" [minimo]="3" [maximo]="4" [(valor)]="numero" />
 */
@Component({
  selector: 'kx-campo-numero',
  imports: [AlAzarComponent, CampoTextoComponent],
  templateUrl: './campo-numero.html',
})
export class CampoNumeroComponent extends CampoBase<string> {
  @Input() minimo = 0;
  @Input() maximo = 0;

  sortear(): void {
    this.valorChange.emit(numeroAlAzar(this.maximo));
  }
}
