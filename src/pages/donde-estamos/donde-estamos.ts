/*
 * Draws a map around the position it is given, marks the customer there, and then adds the nearby
 * agencies. The work starts once the view exists and runs inside `intentar`. The steps are
 * sequential: the marks need the finished map, and the agencies are requested only after the
 * customer's own mark is placed.
 */
import { AfterViewInit, Component, ElementRef, inject, Input, ViewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { Cargando } from 'src/plataforma/cargando';
import { dibujarMapa } from 'src/plataforma/mapas';
import { Posicion } from 'src/plataforma/posicion';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { PaginaBase } from 'src/services/pagina-base';
import { fichaPropia, marcaDe } from './ficha';

/** A street map with the customer's position and the nearest agencies. */
@Component({
  selector: 'page-donde-estamos',
  imports: [IonContent, ToolbarBackComponent],
  template: `
    <toolbar-back titulo="¿Dónde estamos?" />
    <ion-content><div #lugar class="mapa"></div></ion-content>
  `,
  styles: '.mapa { position: relative; height: 100%; }',
})
export class DondeEstamosPage extends PaginaBase implements AfterViewInit {
  static readonly necesita = ['position'];
  private readonly cargando = inject(Cargando);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);
  @ViewChild('lugar') private lugar!: ElementRef<HTMLElement>;

  @Input() position!: Posicion;

  ngAfterViewInit(): void {
    void this.intentar(() => this.initMap());
  }

  private async initMap(): Promise<void> {
    const { latitude: lat, longitude: lng } = this.position.coords;
    // The returned handle identifies this indicator, and `finally` hides it whether the map loads
    // or fails. It is gone before the agencies are requested, so the customer can already see the
    // map during that request.
    const indicador = this.cargando.mostrar('Estamos buscando tu ubicación, por favor espera...');
    const mapa = await dibujarMapa(this.lugar.nativeElement, { lat, lng })
      .catch(() => {
        // Replaces the original failure with one that carries a text for the customer. It still
        // rejects, so no marks or agency request follow.
        throw {
          mensaje: 'No fue posible mostrar el mapa. Por favor valida tu conexión a internet.',
        };
      })
      .finally(() => this.cargando.ocultar(indicador));
    mapa.marcarAbierta({
      punto: { lat, lng },
      icono: 'assets/imgs/maps/aqui_estoy.png',
      ficha: fichaPropia,
    });
    const { listaAgencias } = await this.dondeEstamosProvider.funConsultarAgenciasPorUbicacion({
      geoLatitud: lat,
      geoLongitud: lng,
    });
    // A missing list counts as empty and leaves just the customer's own mark.
    for (const agencia of listaAgencias ?? []) mapa.marcar(marcaDe(agencia));
  }
}
