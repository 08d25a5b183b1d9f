import { Component, inject, OnInit } from '@angular/core';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { write } from 'src/nucleo/contex';
import { PaginaBase } from 'src/services/pagina-base';
import { DatosSolicitanteProvider } from 'src/services/pqrs/datos-solicitante';
import { ListasSolicitud } from 'src/services/pqrs/solicitud';

/** The menu for complaints: file one, or ask about one. */
@Component({
  selector: 'page-gestion-pqrs',
  imports: [MenuOpcionesComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Gestión PQRS" conMenu><kx-menu-opciones [opciones]="opciones" /></kx-pagina>
  `,
})
export class GestionPqrsPage extends PaginaBase implements OnInit {
  static readonly conPestanas = true;
  private readonly datosSolicitanteProvider = inject(DatosSolicitanteProvider);

  private objListaMaestra?: ListasSolicitud;
  private carga?: Promise<void>;

  readonly opciones: OpcionMenu[] = [
    {
      titulo: 'Colocar PQRS',
      imagen: 'imgs/btnColocarPQRS.png',
      abrir: () => this.funIrACrearPQRS(),
    },
    {
      titulo: 'Consultar PQRS',
      imagen: 'imgs/btnConsultarPQRS.png',
      abrir: () => this.navCtrl.push('ConsultaSolicitudPage'),
    },
  ];

  ngOnInit(): void {
    void this.funConsultaListaMaestra();
  }

  /**
   * Opens the form when its lists have been loaded. If the request for the lists has failed, the app sends it
   * again.
   */
  async funIrACrearPQRS(): Promise<void> {
    if (!this.objListaMaestra) await this.funConsultaListaMaestra();
    const { objListaMaestra } = this;
    if (objListaMaestra) void this.navCtrl.push('DatosSolicitantePage', { objListaMaestra });
  }

  private funConsultaListaMaestra(): Promise<void> {
    this.carga ??= this.intentar(() => this.cargarListas(), { aviso: 'error' }).finally(
      () => (this.carga = undefined),
    );
    return this.carga;
  }

  private async cargarListas(): Promise<void> {
    const listas = await this.datosSolicitanteProvider.funConsultaListasMaestras();
    write('keyCaptcha', listas.keyRecaptcha);
    if (!listas.listadoPaises?.length) throw new Error('A complaint needs a country');
    this.objListaMaestra = {
      codigoUUID: listas.codigoUUID,
      paises: listas.listadoPaises,
      indicativos: listas.listadoIndicativos,
      medioRespuesta: listas.listadoMedioRespuesta,
      tipoSolicitud: listas.listadoTipoSolicitud,
      razon: listas.listadoRazon,
      tipoServicio: listas.listadoTipoServicio,
      tipoUsuario: listas.listadoTipoUsuario,
      tipoDocumento: listas.listadoTipoDocumento,
    };
  }
}
