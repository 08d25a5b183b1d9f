/*
 * Lists the giros found between two dates and opens the detail of a chosen one. When the page
 * starts, the opening request fetches the agency and sender data, which is kept in datosConsulta.
 * Each search joins that data with the dates in rango, and the detail page gets it together with
 * the chosen row. The opening must therefore succeed first, and until then a search does nothing.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { Columna, ListaRegistrosComponent } from 'src/components/lista-registros/lista-registros';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { RangoFechasComponent } from 'src/components/rango-fechas/rango-fechas';
import { Aperturas } from 'src/services/aperturas';
import { conGuiones } from 'src/services/fechas';
import { monedaConDecimal } from 'src/services/formatos';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { giroEnviado } from 'src/services/giros/cambio-beneficiario';
import { GiroHistorico, HistoricoGiroProvider } from 'src/services/giros/historico-giro';
import {
  RespuestaHistoricoGiros,
  TransaccionesGiros,
} from 'src/services/giros/transacciones-giros';
import { esCierreDelDia, PaginaBase } from 'src/services/pagina-base';

/** Lists the giros that the customer has sent between two dates. */
@Component({
  selector: 'page-historico-giros',
  imports: [FormsModule, ListaRegistrosComponent, PaginaComponent, RangoFechasComponent],
  templateUrl: './historico-giros.html',
})
export class HistoricoGirosPage extends PaginaBase implements OnInit {
  private readonly aperturas = inject(Aperturas);
  private readonly historicoGiroProvider = inject(HistoricoGiroProvider);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  readonly rango = { inicio: '', fin: '' };
  listaHistoricaGiros: GiroHistorico[] = [];
  /**
   * The message for an empty list. It stays empty until a search finds nothing, because the page opens with
   * an empty list.
   */
  mensajeInformativo = '';
  /**
   * Undefined until the opening request has given its answer. funConsultarHistorico checks this
   * before it builds a request.
   */
  private datosConsulta?: RespuestaHistoricoGiros;
  /**
   * One instance serves all searches of this page. When it yields no answer for a search, the list
   * and the message stay as they were.
   */
  private readonly ultima = new UltimaPeticion();

  readonly columnas: Columna<GiroHistorico>[] = [
    { titulo: 'Fecha', valor: ({ fechaOperacion }) => fechaOperacion },
    { titulo: 'Pin', conTitulo: true, valor: ({ pin }) => pin },
    { titulo: 'Valor', importe: true, valor: ({ valor }) => monedaConDecimal(valor) },
    { titulo: 'Estado', valor: ({ estado }) => estado },
  ];

  async ngOnInit(): Promise<void> {
    const alCerrar = () => void this.navCtrl.pop();
    this.datosConsulta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaHistoricoGiros(lugar),
      sinLugar: { aviso: 'error', alCerrar },
      // A refusal because of the daily close is shown as information and passes no alCerrar, so
      // this page doesn't go back. Other refusals pass alCerrar, which pops the page.
      rechazada: (fallo) =>
        esCierreDelDia(fallo) ? { aviso: 'informacion' } : { aviso: 'error', alCerrar },
      sinPregunta: true,
    });
  }

  funConsultarHistorico(): void {
    const { datosConsulta, rango } = this;
    if (!datosConsulta) return;
    const consultar = async () => {
      const respuesta = await this.ultima.esperar(
        this.historicoGiroProvider.funConsultaHistoricoGiros({
          fechaInicial: conGuiones(rango.inicio),
          fechaFinal: conGuiones(rango.fin),
          codigoAgencia: datosConsulta.codigoAgencia,
          colaboradorId: datosConsulta.colaboradorId,
          usuarioAgencia: datosConsulta.usuarioAgencia,
          tipoIdentificacionRemitente: datosConsulta.tipoDocumentoRemitente,
          identificacionRemitente: datosConsulta.identificacionRemitente,
        }),
      );
      if (!respuesta) return;
      // An answer without the list counts as an empty list, so the table never receives undefined
      // and the message for an empty list is set.
      const { historicoGiros = [] } = respuesta;
      this.listaHistoricaGiros = historicoGiros;
      if (historicoGiros.length) return;
      this.mensajeInformativo = 'NO SE ENCONTRO REGISTRO CON ESTE RANGO DE FECHAS';
    };
    void this.intentar(consultar, { aviso: 'error' });
  }

  /**
   * The assertion on datosConsulta holds because rows come only from funConsultarHistorico, which
   * returns early while that data is undefined.
   */
  funConsultarDetalle(giro: GiroHistorico): void {
    const objDetalleGiro = giroEnviado(this.datosConsulta!, giro);
    void this.navCtrl.push('DetalleGiroPage', { objDetalleGiro });
  }
}
