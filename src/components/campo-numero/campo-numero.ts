import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, NgForm } from '@angular/forms';
import { AlAzarComponent } from 'src/components/al-azar/al-azar';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { numeroAlAzar } from 'src/services/apuestas/numeros';

/**
 * A number to bet, typed or drawn by the button beside it:
 *
 *   <kx-campo-numero nombre="txtNumero" etiqueta="Digite número 1 *" [minimo]="3" [maximo]="4" [(valor)]="numero" />
 */
@Component({
  selector: 'kx-campo-numero',
  imports: [AlAzarComponent, CampoTextoComponent],
  templateUrl: './campo-numero.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoNumeroComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() minimo = 0;
  @Input() maximo = 0;
  @Input() bloqueado = false;
  @Input() valor = '';
  @Output() readonly valorChange = new EventEmitter<string>();

  sortear(): void {
    this.valorChange.emit(numeroAlAzar(this.maximo));
  }
}
