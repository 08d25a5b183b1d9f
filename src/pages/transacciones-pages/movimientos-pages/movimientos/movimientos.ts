/*
 * Queries the movements between two dates, filters them and opens the details of one. The
 * movements come from one request, and the records that tell whose bet each one was come from a
 * second, slower one. `cargarInfo` shares that second request between the filters and the details,
 * and fills both the list and the map that the rest of the page reads. The first query runs by
 * itself once the setting for friends' bets has been requested.
 */
import { Component, inject, OnInit } from '@angular/core';
import dayjs from 'dayjs';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Columna, ListaRegistrosComponent } from 'src/components/lista-registros/lista-registros';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { RangoFechasComponent } from 'src/components/rango-fechas/rango-fechas';
import { Cargando } from 'src/plataforma/cargando';
import { ApuestasProvider } from 'src/services/apuestas/apuestas';
import { diaActual } from 'src/services/fechas';
import { unirTextos } from 'src/services/formatos';
import {
  InfoMovimiento,
  Movimiento,
  PARA_UN_AMIGO,
  TransaccionesMovimientos,
} from 'src/services/movimientos/transacciones-movimientos';
import { esCierreDelDia, PaginaBase } from 'src/services/pagina-base';
import {
  esDeUnAmigo,
  Filtro,
  filtrarMovimientos,
  importeMovimiento,
  nombresDe,
  porTransaccion,
} from './movimientos-de';

interface OpcionFiltro {
  valor: Filtro;
  nombre: string;
  titulo: string;
}

/**
 * The first entry must stay the one for all movements, because it is the default when no filter is
 * chosen.
 */
const FILTROS: OpcionFiltro[] = [
  { valor: '1', nombre: 'Todos los movimientos', titulo: 'TODOS LOS MOVIMIENTOS' },
  { valor: '2', nombre: 'Mis movimientos', titulo: 'MIS MOVIMIENTOS' },
  { valor: '3', nombre: 'Movimientos a un amigo', titulo: 'MOVIMIENTOS A UN AMIGO' },
];

/** Lists the movements of the wallet between two dates. */
@Component({
  selector: 'page-movimientos',
  imports: [FORMULARIO, ListaRegistrosComponent, PaginaComponent, RangoFechasComponent],
  templateUrl: './movimientos.html',
})
export class MovimientosPage extends PaginaBase implements OnInit {
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly cargando = inject(Cargando);
  private readonly transaccionesMovimientos = inject(TransaccionesMovimientos);

  /** The back end expects the local time of the device, but with the "Z" of UTC. */
  private readonly hora = dayjs().format('[T]HH:mm:ss.SSS[Z]');
  readonly hoy = diaActual();
  /**
   * Queries append `hora` to both ends. A page created at 14:05:09.120 adds "T14:05:09.120Z" to
   * each, and keeps doing so in later queries.
   */
  readonly rango = { inicio: this.hoy, fin: this.hoy };
  readonly filtros = FILTROS;
  varTipoMovimiento?: OpcionFiltro;
  /** Tells whether customers can bet for friends. Otherwise the details of such bets can't be opened. */
  chanceTercerosActivo = false;

  titulo = '';
  listaMovimientos?: Movimiento[];
  private listInfoMovimientos: InfoMovimiento[] = [];
  /**
   * Holds the records of `listInfoMovimientos` by transaction id as text, for quick lookups by
   * movement. Both are replaced together.
   */
  private infoDe = new Map<string, InfoMovimiento>();
  /**
   * The load in progress or already completed. While it is set, `cargarInfo` returns it instead of
   * sending another request.
   */
  private cargaInfo?: Promise<void>;
  readonly columnas: Columna<Movimiento>[] = [
    { titulo: 'Movimiento', valor: ({ tipo }) => tipo },
    { titulo: 'Valor', importe: true, valor: ({ valor }) => importeMovimiento(valor) },
    { titulo: 'Fecha', valor: ({ fecha }) => fecha },
    { titulo: 'Estado', valor: ({ estado }) => estado },
    {
      titulo: 'Transacción',
      valor: ({ transactionId }) => unirTextos('Transacción', transactionId),
    },
  ];

  async ngOnInit(): Promise<void> {
    await this.intentar(async () => {
      // If this request fails, the flag keeps its initial `false`, and friends' bets remain
      // closed.
      const { chanceTerceros } = await this.apuestasProvider.consultaChanceTerceroActivo();
      this.chanceTercerosActivo = !!chanceTerceros;
    });
    this.funConsultaMovimientos();
  }

  /**
   * True only when bets for friends are off and the loaded record belongs to a friend: bettor 57
   * with user 12 is blocked, bettor 12 is not. Before the records arrive nothing is found and the
   * result is `false`.
   */
  readonly fondoDesac = (movimiento: Movimiento): boolean => {
    const info = this.infoDe.get(String(movimiento.transactionId));
    return !this.chanceTercerosActivo && !!info && esDeUnAmigo(info);
  };

  funConsultaMovimientos(): void {
    // Read before the requests, so the heading and the filter applied match even if the customer
    // picks another option while waiting.
    const { valor, titulo } = this.varTipoMovimiento ?? FILTROS[0];
    void this.unaVez(async () => {
      try {
        const { listadoMovimientos = [] } =
          await this.transaccionesMovimientos.funConsultaMovimientos({
            fechaInicio: this.rango.inicio + this.hora,
            fechaFin: this.rango.fin + this.hora,
          });
        // Started for every filter, so the records are on their way before the customer opens a
        // movement. With the filter "1", the list below doesn't read them.
        const info = this.cargarInfo();
        if (valor !== '1') await this.cargando.mientras(() => info);
        // Set together with the list once the movements are in. If their request fails, the
        // previous heading and list remain.
        this.titulo = titulo;
        this.listaMovimientos = filtrarMovimientos(
          listadoMovimientos,
          this.listInfoMovimientos,
          valor,
        );
      } catch (fallo) {
        // The closing of the day is announced as information rather than as an error.
        this.mostrarFallo(fallo, { aviso: esCierreDelDia(fallo) ? 'informacion' : 'error' });
      }
    });
  }

  funConsultarDetalle(movimiento: Movimiento): void {
    const { transactionId: transaccionId, productoId, subproductoId } = movimiento;
    const nombres = nombresDe(movimiento);
    void this.paso(async () => {
      // The check below and the search for the friend in the modal both need the records, and with
      // the filter "1" they may still be loading.
      if (nombres.nombreProducto === PARA_UN_AMIGO) {
        await this.cargando.mientras(() => this.cargarInfo());
      }
      // Must follow the wait above. Checked earlier, a friend's bet would seem allowed simply
      // because its record hadn't arrived.
      if (this.fondoDesac(movimiento)) return;
      const { detalleTransaccion: detalle = [] } =
        await this.transaccionesMovimientos.funConsultarDetalle({
          transaccionId,
          productoId,
          subproductoId,
        });
      // Spreading `nombres` adds the product name, by which the modal chooses the layout and
      // decides whether to look for a friend.
      const datosModal = {
        detalle,
        transaccionId,
        fechaTransaccion: movimiento.fecha,
        reenviaComprobante: movimiento.reenviaComprobante,
        ...nombres,
        subproductoId,
        colaboradorId: movimiento.colaboradorId,
      };
      // Read after the wait, because loading replaces the array instead of filling the existing
      // one.
      const datosApuestas = this.listInfoMovimientos;
      await this.abrirModalPropio(
        'DetalleMovimientoModalPage',
        { datosModal, datosApuestas },
        { clase: 'modal-pantalla con-atras' },
      );
    });
  }

  /**
   * This request returns the customer's whole history and may be slow, so the list only waits for it if the
   * customer has chosen a filter.
   */
  private cargarInfo(): Promise<void> {
    const cargar = async () => {
      const { listadoInfoMovimientos = [] } =
        await this.transaccionesMovimientos.funConsultaInfMovimientos();
      this.listInfoMovimientos = listadoInfoMovimientos;
      this.infoDe = porTransaccion(listadoInfoMovimientos, (info) => info.transaccionTercero);
    };
    // If the request fails, the next call sends it again.
    const enSeguida = () => (this.cargaInfo = undefined);
    // `??=` creates the promise only if there is none, so a query and a tap on a movement at the
    // same time share one request. After a success the promise stays, and later calls finish at
    // once with the records already loaded.
    return (this.cargaInfo ??= this.intentar(cargar, { sinValidar: true, enSeguida }));
  }
}
