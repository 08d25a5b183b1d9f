/*
 * Loads the choices for a form about occupation, income and expenses, and registers what the
 * customer selected. When the page opens, it obtains a place and uses it to request the lists, the
 * agency and `idColaborador`, while the text of the terms loads independently. `guardar` later
 * combines the selections with that agency, that id and the answer computed by `respuestaPeps`.
 * Sending therefore depends on the first request having succeeded, but not on the terms.
 */
import { Component, inject, OnInit } from '@angular/core';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Id } from 'src/nucleo/contex';
import { Aperturas } from 'src/services/aperturas';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaApertura, AperturaCuentaProvider } from 'src/services/registro/apertura-cuenta';
import { IdNombre } from 'src/services/registros';
import { funTransformTextToHTML } from 'src/services/textos-html';
import { alternarPeps, PreguntaPeps, respuestaPeps } from './peps';

/** The second step of opening an account asks for the customer's occupation, income and expenses. */
@Component({
  selector: 'page-actividad-economica',
  imports: [FORMULARIO, IonToggle],
  templateUrl: './actividad-economica.html',
  styleUrl: './actividad-economica.scss',
})
export class ActividadEconomicaPage extends PaginaBase implements OnInit {
  private readonly aperturaCuentaProvider = inject(AperturaCuentaProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  /**
   * The back end names its fields differently in each list, so `funConsultarActividadEconomica`
   * converts both lists to `IdNombre`.
   */
  listaActividad: IdNombre[] = [];
  /** The ranges for both income and expenses. */
  listaRangos: IdNombre[] = [];
  /**
   * A tap replaces the whole list with new objects. `alternarPeps` compares by identity, so the
   * question passed to `seleccionPeps` must come from the current list.
   */
  listaPeps: PreguntaPeps[] = [];
  /** The agency that opens the account. */
  agencia?: AgenciaApertura;
  private idColaborador: Id = '';
  actividadEconomica?: IdNombre;
  ingresos?: IdNombre;
  egresos?: IdNombre;
  terminosHtml = '';

  ngOnInit(): void {
    void this.intentar(() => this.funConsultarActividadEconomica());
    void this.funTerminosCondiciones();
  }

  seleccionPeps(pregunta: PreguntaPeps): void {
    this.listaPeps = alternarPeps(this.listaPeps, pregunta);
  }

  funEnviarDatos(): void {
    const { agencia } = this;
    // `agencia` is undefined until the lists have arrived, and also if the back end returned no
    // agency. In both cases a tap has no effect.
    if (agencia) void this.paso(() => this.guardar(agencia));
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private async funConsultarActividadEconomica(): Promise<void> {
    const lugar = await this.aperturas.lugar(this, { aviso: 'informacion' });
    // Without a place no request is made. The lists stay empty and `agencia` stays undefined, so
    // the form can't be sent.
    if (!lugar) return;
    const respuesta = await this.aperturaCuentaProvider.funConsultarActividadEconomica(lugar);
    this.listaActividad = respuesta.listaActividadEconomica.map(({ codigo, descripcion }) => ({
      id: codigo,
      nombre: descripcion,
    }));
    this.listaRangos = respuesta.listaRangosSalariales.map(({ rangoSalariaId, nombre }) => ({
      id: rangoSalariaId,
      nombre,
    }));
    this.listaPeps = respuesta.listaPropiedadesConvenioQuenda.map((propiedad) => ({
      ...propiedad,
      opcionSeleccionada: false,
    }));
    // Only the first agency is used. An empty list gives undefined, which `funEnviarDatos` checks
    // for.
    this.agencia = respuesta.listaAgenciaQuenda[0];
    this.idColaborador = respuesta.idColaborador;
  }

  private async funTerminosCondiciones(): Promise<void> {
    try {
      const { terminosHtml } = await this.transaccionesGiros.funTerminosCondiciones('aceptaPdptyc');
      this.terminosHtml = funTransformTextToHTML(terminosHtml, true);
    } catch {
      // The page works without the text of the terms.
    }
  }

  private async guardar(agencia: AgenciaApertura): Promise<void> {
    const { codigo, codigoCaja, usuario, clave, nombre, nombreTercero, telefono, direccion } =
      agencia;
    // Occupation, income and expenses must have been selected before this runs, because their ids
    // are read directly. The agency's `codigo` goes out twice, once with the PEP answer and once
    // with the agency itself.
    await this.aperturaCuentaProvider.funRegistrarActividadEconomica({
      actividadId: this.actividadEconomica!.id,
      ingresoId: this.ingresos!.id,
      egresoId: this.egresos!.id,
      peps: {
        codigoQuenda: codigo,
        colaboradorId: this.idColaborador,
        ...respuestaPeps(this.listaPeps),
      },
      agenciaQuenda: {
        codigo,
        codigoCaja,
        usuario,
        clave,
        nombre,
        nombreTercero,
        telefono,
        direccion,
      },
    });
    void this.alertaProvider.informacion({
      mensaje: 'Aquí envía a la pantalla de configurar cuenta, que falta crear.',
    });
  }
}
