/*
 * Searches the giros that a customer can collect within a range of days, and lets the customer
 * open one or collect it. Opening the page gets the customer's data first, because the search, the
 * detail page and the collection depend on it. The first search then runs by itself over the
 * default range. Each successful search stores its dates together with its list, so later steps
 * use the dates that produced the rows and not what the fields show now. After a collection the
 * search runs again.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import dayjs from 'dayjs';
import { Columna, ListaRegistrosComponent } from 'src/components/lista-registros/lista-registros';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { RangoFechasComponent } from 'src/components/rango-fechas/rango-fechas';
import { Aperturas } from 'src/services/aperturas';
import { conGuiones, diaActual } from 'src/services/fechas';
import { monedaConDecimal } from 'src/services/formatos';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { CobroGiro } from 'src/services/giros/cobro-giro';
import {
  AperturaCobro,
  DiasConsulta,
  GiroDepositoProvider,
  GiroPorCobrar,
  GiroRecibido,
} from 'src/services/giros/giro-deposito';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * The length of the default range in days. The start is counted back from today, so on 31 March it
 * is 1 March.
 */
const DIAS = 30;

/** Lists the giros that the customer can collect. */
@Component({
  selector: 'page-cobrar-giros',
  imports: [FormsModule, ListaRegistrosComponent, PaginaComponent, RangoFechasComponent],
  templateUrl: './cobrar-giros.html',
})
export class CobrarGirosPage extends PaginaBase implements OnInit {
  private readonly aperturas = inject(Aperturas);
  private readonly cobroGiro = inject(CobroGiro);
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  txtLabel = 'Seleccione fecha';
  txtFechaInicio = 'Fecha de inicio';
  txtFechaFin = 'Fecha de fin';
  /**
   * Both dates stay empty until `abrirPantalla` has the customer's data and fills them in.
   */
  rango = { inicio: '', fin: '' };

  listaGirosDeposito: GiroRecibido[] = [];
  seleccionado?: GiroRecibido;
  /**
   * Stays undefined until the opening succeeds, and `funConsultarGiros` does nothing until then.
   */
  private datosConsulta?: AperturaCobro;
  /** The dates of the giros on screen. The date fields may already show others. */
  private dias!: DiasConsulta;
  /**
   * Kept as a field so that successive searches share it. A search can start while another is
   * still waiting, for example after a collection.
   */
  private readonly ultima = new UltimaPeticion();

  readonly columnas: Columna<GiroRecibido>[] = [
    { titulo: 'Nombre remitente', valor: ({ remitente }) => remitente },
    { titulo: 'Pin', conTitulo: true, valor: ({ pin }) => pin },
    { titulo: 'Valor', importe: true, valor: ({ valor }) => monedaConDecimal(valor) },
    { titulo: 'Estado', valor: ({ estado }) => estado },
  ];

  /**
   * The two tasks run independently, so a failure to load the labels doesn't hold up the list.
   */
  ngOnInit(): void {
    void this.intentar(() => this.cargarEtiquetas());
    void this.abrirPantalla();
  }

  funConsultarGiros(): void {
    const { datosConsulta } = this;
    if (!datosConsulta) return;
    // The dates are copied before the request, because the customer can edit the fields while it
    // runs. `dias` must get the dates that were sent.
    const fechaIni = conGuiones(this.rango.inicio);
    const fechaFin = conGuiones(this.rango.fin);
    const consultar = async () => {
      const respuesta = await this.ultima.esperar(
        this.giroDepositoProvider.funConsultarGiroRango({
          fechaInicial: fechaIni,
          fechaFinal: fechaFin,
          colaboradorId: datosConsulta.colaboradorId,
          tipoIdentificacionRemitente: datosConsulta.tipoIdentificacionUsuario,
          identificacionRemitente: datosConsulta.identificacionUusario,
        }),
      );
      // Without an answer from `esperar`, the rows and `dias` stay as they are, so they still
      // belong together.
      if (!respuesta) return;
      // Set only after an answer, together with the rows. If it were set before the request, a
      // collection could be sent with dates that don't match the list.
      this.dias = { fechaIni, fechaFin };
      this.mostrar(respuesta.historicoGiros ?? []);
    };
    // A failed search empties the list, so rows from an earlier search don't stay under the new
    // dates.
    void this.intentar(consultar, { aviso: 'error', enSeguida: () => this.mostrar([]) });
  }

  mostrar(giros: GiroRecibido[]): void {
    this.listaGirosDeposito = giros;
    // The selection is compared by object, and a new answer brings new objects. An old selection
    // would match no row, yet `funRealizarCobro` would still collect it.
    this.seleccionado = undefined;
  }

  /**
   * A second tap on the same row clears the selection. Tapping A, then B, then B again selects A,
   * B and finally nothing.
   */
  funAgregarIndice(giro: GiroRecibido): void {
    this.seleccionado = giro === this.seleccionado ? undefined : giro;
  }

  funConsultarDetalle({ remitente, pin, estado, valor }: GiroRecibido): void {
    // A row exists only after a search, and a search needs `datosConsulta`, so it is set by the
    // time a row can be opened. The same holds for `dias`.
    const datos = this.datosConsulta!;
    const objDetalleGiro: GiroPorCobrar = {
      codigoAgencia: datos.codigoAgencia,
      codigoCajaAgencia: datos.codigoCajaAgencia,
      usuarioAgencia: datos.usuarioAgencia,
      colaboradorId: datos.colaboradorId,
      identificacion: datos.identificacionUusario,
      tipoDocumentoRemitente: datos.tipoIdentificacionUsuario,
      nombreRemitente: remitente,
      pin,
      estado,
      valor,
      ...this.dias,
    };
    // The object carries `fechaIni` and `fechaFin` from `dias` next to the giro's own data. The
    // detail page relies on that when it passes this one object to `cobrar` both as the giro and
    // as the dates.
    void this.navCtrl.push('DetalleGiroDepositoPage', { objDetalleGiro });
  }

  funRealizarCobro(): void {
    const { seleccionado } = this;
    if (!seleccionado) return;
    void this.paso(async () => {
      // The list stays below the receipt, so it is loaded again.
      if (await this.cobroGiro.cobrar(this, seleccionado, this.dias)) this.funConsultarGiros();
    });
  }

  /**
   * The configured text holds the three labels separated by "|". With "Fecha|Desde" the last label
   * becomes empty, because a missing part gets its default of ''. An empty text keeps the labels
   * set in the fields.
   */
  private async cargarEtiquetas(): Promise<void> {
    const { etiquetas } = await this.mensajes.textos({ etiquetas: 106 });
    if (!etiquetas.mensaje) return;
    [this.txtLabel, this.txtFechaInicio = '', this.txtFechaFin = ''] = etiquetas.mensaje.split('|');
  }

  private async abrirPantalla(): Promise<void> {
    this.datosConsulta = await this.aperturas.abrir(this, {
      operacion: ({ nombreDepartamento: departamento, nombreCiudad: ciudad }) =>
        this.giroDepositoProvider.abrirPantallaCobraTusGiros({ departamento, ciudad }),
      sinLugar: { aviso: 'error' },
      rechazada: { aviso: 'error' },
      sinPregunta: true,
    });
    // Without an opening there is nothing to search with, so the dates and the list stay empty.
    if (!this.datosConsulta) return;
    const hoy = diaActual();
    this.rango = { inicio: dayjs(hoy).subtract(DIAS, 'day').format('YYYY-MM-DD'), fin: hoy };
    this.funConsultarGiros();
  }
}
