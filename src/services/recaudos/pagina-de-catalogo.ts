/**
 * Payment of bills and purchase of pins. Both start with a catalogue: a page that extends `PaginaDeCatalogo`
 * and shows a `kx-catalogo`. Another way to pay a bill, only by its barcode, has no catalogue: see
 * `PaginaDeFactura`. `LecturaDoble` scans the barcode of a bill, and `SaldoSuficiente` offers a top-up to a
 * customer with too little money.
 */
import { Directive, inject, OnInit } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { Aperturas } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaBase } from 'src/services/pagina-base';

/** An entry of a catalogue: a company whose bills can be paid, or a service that sells pins. */
export interface EntradaCatalogo {
  nombreRecaudo: string;
  /** The file name of its picture. Missing if there is none. */
  iconoRecadudo?: string;
  /** The entry is also available in a browser, not only on a phone. */
  web: boolean;
}

export interface RespuestaCatalogo<E extends EntradaCatalogo> {
  /** The id of this visit. Later requests send it back. */
  logId: Id;
  menu?: E[];
  actualizar?: { actualizar: boolean; mensaje: string };
  idColaborador: Id;
  idDepartamento: Id;
  idCiudad: Id;
}

/** The first page of a purchase: a catalogue that depends on where the customer is. */
@Directive()
export abstract class PaginaDeCatalogo<E extends EntradaCatalogo>
  extends PaginaBase
  implements OnInit
{
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);

  /** The folder of the pictures, under "assets/iconos/". */
  protected abstract readonly carpeta: string;
  menu?: E[];
  protected apertura!: RespuestaCatalogo<E>;

  /** Empty if the entry has no picture. The page then shows the name instead. */
  readonly imagen = ({ iconoRecadudo }: E) =>
    iconoRecadudo ? `assets/iconos/${this.carpeta}/${iconoRecadudo.toLowerCase()}` : '';

  protected abstract abrir(lugar: Lugar): Promise<RespuestaCatalogo<E>>;

  async ngOnInit(): Promise<void> {
    const enSeguida = () => this.navCtrl.pop();
    const lugar = await this.aperturas.lugar(this, { aviso: 'informacion', enSeguida });
    if (lugar) await this.intentar(() => this.cargar(lugar), { enSeguida });
  }

  private async cargar(lugar: Lugar): Promise<void> {
    this.apertura = await this.abrir(lugar);
    const { menu = [], actualizar } = this.apertura;
    this.menu = menu.filter(({ web }) => web || hayPuente());
    if (!actualizar?.actualizar) return;
    // The catalogue is already loaded at this point, so it is ready when the customer comes back
    // from the update.
    void this.pedirActualizarDatos(actualizar.mensaje, () => this.navCtrl.setRoot('InicioPage'));
  }
}
