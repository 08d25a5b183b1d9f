/**
 * Bills and pins. Their catalogue extends `PaginaDeCatalogo` and shows a `kx-catalogo`, `LecturaDoble`
 * reads a barcode until two readings agree, and `SaldoSuficiente` leads a customer with too little
 * money to a top-up.
 */
import { Directive, inject, OnInit } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { Aperturas } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaBase } from 'src/services/pagina-base';

/** Something of a catalogue: a biller, or a service that sells pins. */
export interface EntradaCatalogo {
  nombreRecaudo: string;
  /** The file name of its picture, if it has one. */
  iconoRecadudo?: string;
  /** Offered in browsers too. */
  web: boolean;
}

export interface RespuestaCatalogo<E extends EntradaCatalogo> {
  /** The visit, by which the back end knows what is asked next. */
  logId: Id;
  menu?: E[];
  actualizar?: { actualizar: boolean; mensaje: string };
  idColaborador: Id;
  idDepartamento: Id;
  idCiudad: Id;
}

/** The first step of what is bought from a catalogue that depends on the place. */
@Directive()
export abstract class PaginaDeCatalogo<E extends EntradaCatalogo>
  extends PaginaBase
  implements OnInit
{
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);

  /** Where its pictures are, under "assets/iconos/". */
  protected abstract readonly carpeta: string;
  menu?: E[];
  protected apertura!: RespuestaCatalogo<E>;

  /** Where there is none, the name stands in its place. */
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
    // The customer comes back from it to a catalogue that is ready.
    void this.pedirActualizarDatos(actualizar.mensaje, () => this.navCtrl.setRoot('InicioPage'));
  }
}
