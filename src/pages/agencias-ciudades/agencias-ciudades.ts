/*
 * Lets the customer choose a department and a city, and keeps that city's agencies on screen while
 * the form is emptied for the next search. `lugar` holds the choice of place, and `agencia` hangs
 * on its city and loads the agencies for it. `activacionAgencias` copies the loaded options before
 * it resets the form, so the list outlives the choice that produced it.
 */
import { Component, inject, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';
import { AgenciasCiudadeProvider, Ciudad, eleccionCiudad } from 'src/services/agencias-ciudade';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { Eslabon } from 'src/services/formularios/cascada';
import { PaginaBase } from 'src/services/pagina-base';
import { IdNombre } from 'src/services/registros';

/** Lists the agencies of a city. A tap on an agency shows its details. */
@Component({
  selector: 'page-agencias-ciudades',
  imports: [FORMULARIO, PorTandasComponent],
  templateUrl: './agencias-ciudades.html',
})
export class AgenciasCiudadesPage extends PaginaBase {
  private readonly agenciasCiudadeProvider = inject(AgenciasCiudadeProvider);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);

  @ViewChild(NgForm) private formulario!: NgForm;

  /**
   * Reads the provider at once, so it must stand below the `inject` fields. `agencia` in turn
   * needs `lugar` to exist.
   */
  readonly lugar = eleccionCiudad(this.agenciasCiudadeProvider);
  readonly agencia = new Eslabon<IdNombre, Ciudad>(this.lugar.ciudad, ({ id: ciudadId }) =>
    this.agenciasCiudadeProvider
      .funConsultarAgenciasCiudad({ ciudadId })
      .then(({ listadoAgencias }) => listadoAgencias),
  );
  /** The agencies of the chosen city have been loaded. */
  agenciasListas = false;
  /** The agencies on screen. They disappear when the customer chooses a department for the next search. */
  listaAgenciasCiudad?: IdNombre[];

  alElegir(): void {
    this.agenciasListas = false;
    // While a city is chosen, the old list stays until the next one is taken over. Only a choice
    // that leaves no city clears it.
    if (!this.lugar.ciudad.elegida) this.listaAgenciasCiudad = undefined;
  }

  activacionAgencias(): void {
    // Taken before the department is reset, because these options belong to the chain whose choice
    // the next line undoes.
    this.listaAgenciasCiudad = this.agencia.opciones;
    void this.lugar.departamento.elegir(undefined);
    this.formulario.resetForm();
  }

  funConsultarInformacionAgencia({ id: agenciaId }: IdNombre): void {
    void this.paso(async () => {
      const { nombre, direccion, marcaComercial, nombreLogo } =
        await this.agenciasCiudadeProvider.funConsultarInformacionAgencia({ agenciaId });
      const lineas = [
        { etiqueta: 'Nombre:', valor: nombre },
        { etiqueta: 'Dirección:', valor: direccion },
        { etiqueta: 'Empresa:', valor: marcaComercial },
      ];
      // Encoded so that the name stays a single path segment: `a b/c.png` becomes `a%20b%2Fc.png`.
      const logo = nombreLogo ? `assets/imgs/logos/${encodeURIComponent(nombreLogo)}` : '';
      const opciones = { lineas, textoBotonOk: 'Ok' };
      void this.alertaProvider.funAlertGenerica(opciones, 'Puntos de Servicio', logo);
    });
  }

  funVerMapaAgencias(): void {
    void this.paso(() => this.dondeEstamosProvider.abrirMapa(this.navCtrl));
  }
}
