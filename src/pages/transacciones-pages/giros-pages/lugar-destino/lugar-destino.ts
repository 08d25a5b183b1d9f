/*
 * Lets the customer choose a destination and passes the giro on to the page for its value.
 * DestinoGiro holds the choice and loads the cities and agencies through the two functions it
 * receives. The form counts as complete once an agency is chosen.
 */
import { Component, inject, Input } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { DestinoGiro } from 'src/services/giros/destino-giro';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { LugarDestinoProvider } from 'src/services/giros/lugar-destino';
import { selloAgencia } from 'src/services/giros/solicitud-giro';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * Asks for the city in which the giro will be collected. This is the second page when a giro is entered on
 * separate pages.
 */
@Component({
  selector: 'page-lugar-destino',
  imports: [AyudaComponent, FORMULARIO],
  template: `
    <form
      kxFormulario
      titulo="Lugar Destino"
      botonCancelar="Atrás"
      [completo]="!!destino.agencia"
      (continuar)="funIrValorGiro()"
      (cancelar)="navCtrl.pop()"
    >
      <h2>Destino <kx-ayuda [texto]="ayuda" /></h2>
      <kx-campo-lugar [lugar]="destino" />
    </form>
  `,
})
export class LugarDestinoPage extends PaginaBase {
  static readonly necesita = ['objgiroDto'];
  private readonly lugarDestinoProvider = inject(LugarDestinoProvider);

  @Input() objgiroDto!: GiroEnvioDto;

  readonly ayuda =
    'El destinatario podrá reclamar el giro en cualquier punto de atención a nivel nacional.';
  /**
   * The functions read objgiroDto only when they are called. Angular sets inputs after the field
   * initialisers have run, so reading it here directly would give undefined.
   */
  readonly destino = new DestinoGiro(
    this.lugarDestinoProvider,
    async ({ id }) =>
      (await this.lugarDestinoProvider.funConsultarCiudadesPorDepartamento({ id })).listadoCiudades,
    ({ codigoDaneTarn: codigoDaneMunicipio }) =>
      this.lugarDestinoProvider.funConsultarAgenciasCiudad({
        codigoDaneMunicipio,
        ...selloAgencia(this.objgiroDto),
      }),
  );

  funIrValorGiro(): void {
    const objGiroEnvioDto = this.objgiroDto;
    // The choice must be written into the giro before the push, because the next page receives
    // only this object, under the name objGiroEnvioDto.
    this.destino.anotarEn(objGiroEnvioDto);
    void this.navCtrl.push('ValorGiroPage', { objGiroEnvioDto });
  }
}
