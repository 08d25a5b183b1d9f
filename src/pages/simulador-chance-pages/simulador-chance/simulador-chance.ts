/*
 * Loads the modes of the game and the tax data, then calculates a prize from the chosen mode and
 * the typed amount. The calculation itself is in `premio.ts`; this class only supplies its inputs
 * and keeps the result for the template. The limits of the amount come from a separate request, so
 * the modes don't wait for them.
 */
import { Component, inject, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { PaginaComponent } from 'src/components/pagina/pagina';
import {
  conPremio,
  ModalidadChance,
  Retencion,
  SimuladorChanceProvider,
} from 'src/services/consultas/simulador-chance';
import { aPesos } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { calcularPremio, Premio } from './premio';

/** Calculates what a Chance bet would win. The customer can't bet here. */
@Component({
  selector: 'page-simulador-chance',
  imports: [FORMULARIO, FilasComponent, IonButton, PaginaComponent],
  templateUrl: './simulador-chance.html',
})
export class SimuladorChancePage extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly simuladorChanceProvider = inject(SimuladorChanceProvider);

  modalidadesChance: ModalidadChance[] = [];
  modalidadChance?: ModalidadChance;
  valorApostado = '';
  /** The maximum length of the amount, including its dots. */
  maxVal?: number;
  msjMaxVal = '';
  textoDecreto = '';
  premio?: Premio;
  /**
   * Set from the same answer as the modes and before them, so it is present once the list can
   * offer a mode.
   */
  private retencion!: Retencion;

  ngOnInit(): void {
    void this.intentar(async () => {
      const respuesta = await this.simuladorChanceProvider.cargarPantallaSimuladorChance();
      this.retencion = respuesta;
      this.modalidadesChance = conPremio(respuesta.listaChanceEmulador);
      this.textoDecreto = respuesta.textoAdvertencia;
    });
    // Both texts come from one request. A length of "10" gives a `maxVal` of 9. A text that isn't
    // a number gives NaN, which becomes undefined, so no limit is set.
    void this.mensajes.textosOpcionales({ largo: 246, tope: 247 }).then(({ largo, tope }) => {
      // The back end's limit includes the "$", which isn't part of the field's text.
      this.maxVal = parseInt(largo.mensaje, 10) - 1 || undefined;
      this.msjMaxVal = `el tope máximo de la apuesta es ${tope.mensaje}`;
    });
  }

  calcularPremio(): void {
    // Without a mode there is no prize per peso to multiply. An earlier result stays as it is.
    if (!this.modalidadChance) return;
    // The bare name is the imported function, not this method. `aPesos` turns the field's text
    // into the number that the function needs.
    this.premio = calcularPremio(aPesos(this.valorApostado), this.modalidadChance, this.retencion);
  }
}
