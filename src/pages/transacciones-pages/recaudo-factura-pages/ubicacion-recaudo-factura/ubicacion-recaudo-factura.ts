/*
 * Settles the place of payment and loads its billers before the scan page opens. The place is
 * either the customer's location, kept in `recaudoDto`, or a department and city chosen in
 * `lugar`. Whether `lugar` is set decides which request `funContinuar` makes, and both routes end
 * in `abrir`.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, Input, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LogopagesComponent } from 'src/components/logos/logos';
import { PaginaComponent } from 'src/components/pagina/pagina';
import {
  AgenciasCiudadeProvider,
  EleccionCiudad,
  eleccionCiudad,
} from 'src/services/agencias-ciudade';
import { Aperturas, guardarIds } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaBase } from 'src/services/pagina-base';
import {
  PantallaRecaudo,
  RecaudoFacturaDto,
  RecaudoFacturaProvider,
} from 'src/services/recaudos/recaudo-factura';
import { Saldo } from 'src/services/saldo';

/** Asks for the place where the bill is paid, because each place has its own billers. */
@Component({
  selector: 'page-ubicacion-recaudo-factura',
  imports: [FORMULARIO, LogopagesComponent, NgTemplateOutlet, PaginaComponent],
  templateUrl: './ubicacion-recaudo-factura.html',
})
export class UbicacionRecaudoFacturaPage extends PaginaBase implements OnInit {
  private readonly agenciasCiudad = inject(AgenciasCiudadeProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly recaudoFacturaProvider = inject(RecaudoFacturaProvider);
  readonly saldo = inject(Saldo);

  /** Missing until the customer's location is known. */
  @Input() recaudoDto?: RecaudoFacturaDto;
  /** The fields for another place. Missing until the customer asks for them. */
  lugar?: EleccionCiudad;

  async ngOnInit(): Promise<void> {
    // A place that was passed in is kept, and the location isn't asked for.
    if (this.recaudoDto) return;
    const alCerrar = () => this.navCtrl.pop();
    const georreferenciacion = await this.aperturas.lugar(this, { alCerrar });
    // If no place comes back, `recaudoDto` stays missing.
    if (georreferenciacion) this.recaudoDto = { georreferenciacion };
  }

  /**
   * This also runs when the customer comes back from the scan page, so the fields for another
   * place are closed again.
   */
  ionViewWillEnter(): void {
    this.funAtras();
  }

  funAtras(): void {
    this.lugar = undefined;
  }

  funCambiarDepartamento(): void {
    void this.paso(async () => {
      const lugar = eleccionCiudad(this.agenciasCiudad);
      await lugar.departamento.cargar();
      // The fields are shown only after the departments have loaded. If loading fails, `lugar`
      // stays missing and the current place remains in use.
      this.lugar = lugar;
    });
  }

  funContinuar(): void {
    const { lugar, recaudoDto } = this;
    // Both values were read before the step began, so the route can't change while it runs.
    // Without `lugar`, a known location is required.
    void this.paso(() =>
      lugar ? this.seguirEn(lugar) : this.seguirAqui(recaudoDto!.georreferenciacion),
    );
  }

  private async seguirAqui(lugar: Lugar): Promise<void> {
    const pantalla = await this.recaudoFacturaProvider.funAbrirPantallaRecaudoFactura(lugar);
    const { colaboradorId, departamentoId, ciudadId } = pantalla;
    // Only this route stores the ids; `seguirEn` opens the page without doing so.
    guardarIds({ colaboradorId, departamentoId, ciudadId });
    await this.abrir(lugar, pantalla);
  }

  private async seguirEn({ departamento, ciudad }: EleccionCiudad): Promise<void> {
    // Both a department and a city must be chosen by now, because their names are the whole query.
    const lugar = {
      nombreDepartamento: departamento.elegida!.nombre,
      nombreCiudad: ciudad.elegida!.nombre,
    };
    const pantalla = await this.recaudoFacturaProvider.funListaRecaudoFacturaUbicacion(lugar);
    await this.abrir(lugar, pantalla);
  }

  private async abrir(
    georreferenciacion: Lugar,
    cargaPantallaRecaudoResponse: PantallaRecaudo,
  ): Promise<void> {
    // The chosen place replaces the earlier one. When the customer returns, `lugar` is cleared, so
    // continuing again goes through `seguirAqui` with this place.
    this.recaudoDto = { georreferenciacion, cargaPantallaRecaudoResponse };
    await this.navCtrl.push('RecaudoFacturaPage', { recaudoDto: this.recaudoDto });
  }
}
