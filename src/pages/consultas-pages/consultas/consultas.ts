/*
 * Offers four enquiries as a menu, three of which open their page directly. The simulator first
 * loads its parameters, and these decide whether its page opens or the customer is asked to update
 * the personal data.
 */
import { Component, inject } from '@angular/core';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { ConsultasProvider } from 'src/services/consultas/consultas';
import { PaginaBase } from 'src/services/pagina-base';

@Component({
  selector: 'page-consultas',
  imports: [MenuOpcionesComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Consultas" conMenu><kx-menu-opciones [opciones]="opciones" /></kx-pagina>
  `,
})
export class ConsultasPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly consultasProvider = inject(ConsultasProvider);

  /**
   * The actions are arrow functions, so nothing is opened or loaded until an entry is used, and
   * `this` is still the page when the menu calls them.
   */
  readonly opciones: OpcionMenu[] = [
    {
      titulo: '¿Ya llegó mi giro?',
      imagen: 'imgs/Boton-YallegomiGiro.png',
      abrir: () => this.navCtrl.push('YaLlegoMiGiroPage'),
    },
    {
      titulo: '¿Cuánto cuesta mi giro?',
      imagen: 'imgs/Boton-CuantoCuestamiGiro.png',
      abrir: () => this.navCtrl.push('CuantoCuestaMiGirosPage'),
    },
    {
      titulo: 'Otros servicios',
      imagen: 'imgs/btn-otros-servicios.png',
      abrir: () => this.navCtrl.push('OtrosServiciosPage'),
    },
    {
      titulo: 'Simulador de chance',
      imagen: 'imgs/ico-simulador-chance.png',
      abrir: () => this.funIrASimuladorChance(),
    },
  ];

  private async funIrASimuladorChance(): Promise<void> {
    // Loaded at the tap and not when the menu opens. If this fails, neither of the two ways below
    // is taken.
    const { actualizarDatos, mensajeCliente } =
      await this.consultasProvider.funCargarParametrosSimuladorChance();
    // The two ways exclude each other: while data must be updated, the customer gets
    // `mensajeCliente` and the simulator stays closed.
    if (actualizarDatos) void this.pedirActualizarDatos(mensajeCliente);
    else void this.navCtrl.push('SimuladorChancePage');
  }
}
