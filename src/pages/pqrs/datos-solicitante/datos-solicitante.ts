import { NgTemplateOutlet } from '@angular/common';
import {
  Component,
  inject,
  Input,
  OnInit,
  QueryList,
  ViewChild,
  ViewChildren,
} from '@angular/core';
import { NgForm } from '@angular/forms';
import ajustes from 'ajustes';
import { CaptchaExternoComponent } from 'src/components/captcha-externo/captcha-externo';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LaminaDirective, LaminasComponent } from 'src/components/laminas/laminas';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { LINEA_GRATUITA } from 'src/nucleo/conexiones';
import { contex } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { FechasProvider } from 'src/services/fechas';
import { Eslabon } from 'src/services/formularios/cascada';
import { PaginaBase } from 'src/services/pagina-base';
import { Adjuntos } from 'src/services/pqrs/adjuntos';
import {
  DatosSolicitanteProvider,
  IdDescripcion,
  SolicitudPqrs,
} from 'src/services/pqrs/datos-solicitante';
import {
  detalleSolicitud,
  eleccionVacia,
  esDeGiros,
  ListasSolicitud,
  Solicitante,
  solicitante,
  solicitudPqrs,
} from 'src/services/pqrs/solicitud';
import { IdNombre } from 'src/services/registros';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { AdjuntosSolicitudComponent } from './adjuntos-solicitud';
import { DatoFijo, datosFijos } from './datos-fijos';

const QUIZAS_RADICADA =
  'No recibimos respuesta, y es posible que tu solicitud ya esté radicada. Revisa tu correo electrónico antes de enviarla de nuevo.';

const DONDE_CORREGIR = `Completa o corrige estos datos en “Información personal”, en el menú de tu cuenta. Si allí no puedes cambiarlos, comunícate a la línea gratuita ${LINEA_GRATUITA}.`;

/** The form for a complaint, in five parts. */
@Component({
  selector: 'page-datos-solicitante',
  imports: [
    AdjuntosSolicitudComponent,
    CaptchaExternoComponent,
    EnlacePoliticaComponent,
    FORMULARIO,
    LaminaDirective,
    LaminasComponent,
    NgTemplateOutlet,
    PaginaComponent,
  ],
  templateUrl: './datos-solicitante.html',
})
export class DatosSolicitantePage extends PaginaBase implements OnInit {
  static readonly necesita = ['objListaMaestra'];
  private readonly cargando = inject(Cargando);
  private readonly datosSolicitanteProvider = inject(DatosSolicitanteProvider);
  private readonly fechas = inject(FechasProvider);
  @ViewChild(LaminasComponent) private laminas!: LaminasComponent;
  @ViewChildren(NgForm) private formularios!: QueryList<NgForm>;

  @Input() objListaMaestra!: ListasSolicitud;

  readonly dondeCorregir = DONDE_CORREGIR;
  readonly esValido = esValido;
  readonly politica = ajustes.POLITICA_DATOS_PQRS_URL;

  readonly pais = new Eslabon<IdNombre>();
  readonly departamento = new Eslabon<IdNombre, IdNombre>(this.pais, async ({ id }) => {
    const { listadoDepartamentos } =
      await this.datosSolicitanteProvider.funConsultaDepartamentoPorPais({ id });
    return listadoDepartamentos.map(conNombre);
  });
  readonly ciudad = new Eslabon<IdNombre, IdNombre>(this.departamento, async ({ id }) => {
    const { listaCiudades } = await this.datosSolicitanteProvider.funConsultaCiudadesPorDepto({
      id,
    });
    return listaCiudades.map(conNombre);
  });
  readonly lugar = { departamento: this.departamento, ciudad: this.ciudad };

  adjuntos!: Adjuntos;
  /** `undefined` until the customer's data has been loaded. */
  quien?: Solicitante;
  datos = datosFijos();
  /** Only entered by customers who have no address in their profile. */
  direccion = '';
  eleccion = eleccionVacia();
  posicion = 0;
  captchaRespuesta?: string;

  /**
   * Additional conditions for each part of the complaint except the last, about read-only data and the chosen
   * city. The part's form must also be valid.
   */
  private readonly loDemas = [
    () => this.datos.personales.every(esValido),
    () => [...this.datos.documento, ...this.datos.telefono].every(esValido),
    () =>
      !!this.ciudad.elegida && (!this.validacionDireccion || this.datos.direccion.every(esValido)),
    () => true,
  ];

  get enUltima(): boolean {
    return this.posicion === this.formularios?.length - 1;
  }

  /** Customers who have an address in their profile can't change it here. */
  get validacionDireccion(): boolean {
    return !!this.quien?.direccion;
  }

  get seleccionGirosNaciones(): boolean {
    return esDeGiros(this.eleccion.tipoServicio);
  }

  get diaTransaccion(): string | undefined {
    return this.fechas.funFormatDatePicker(this.eleccion.fecha);
  }

  /** Noon is on the same date in Colombia and in UTC. */
  set diaTransaccion(dia: string) {
    this.eleccion.fecha = new Date(`${dia}T12:00`).toISOString();
  }

  ngOnInit(): void {
    const { codigoUUID, paises } = this.objListaMaestra;
    this.adjuntos = new Adjuntos(this.datosSolicitanteProvider, codigoUUID, (fallo) =>
      this.mostrarFallo(fallo, {
        texto: (mensaje) => mensaje || 'No pudimos cargar uno de los archivos. Intenta de nuevo.',
      }),
    );
    this.pais.opciones = paises;
    this.pais.elegida = paises[0];
    void this.intentar(() => this.funConsultarDatosUsuario(), { aviso: 'error' });
  }

  private async funConsultarDatosUsuario(): Promise<void> {
    const { numero = '' } = contex;
    const usuario = await this.datosSolicitanteProvider.funConsultaInformacionUsuario({ numero });
    this.quien = solicitante(usuario, numero, this.objListaMaestra.tipoDocumento);
    this.datos = datosFijos(this.quien);
    this.funObtenerDepartamentos(this.pais.elegida);
  }

  funObtenerDepartamentos(pais: IdNombre | undefined): void {
    void this.intentar(() => this.pais.elegir(pais));
  }

  funMostrarInformacion(servicio: IdDescripcion): void {
    this.eleccion.tipoServicio = servicio;
    if (esDeGiros(servicio)) return;
    const { fecha } = eleccionVacia();
    Object.assign(this.eleccion, { pin: '', solicitante: undefined, fecha });
  }

  funResolverCaptcha(respuesta: string | undefined): void {
    this.captchaRespuesta = respuesta;
  }

  /** Enables the button of the current part. */
  get funActivarBoton(): boolean {
    if (this.enUltima) return this.estaAutorizada && this.captchaRespuesta !== undefined;
    const valida = !!this.formularios?.get(this.posicion)?.valid;
    return valida && this.loDemas[this.posicion]();
  }

  private get estaAutorizada(): boolean {
    return this.eleccion.autorizacionTratamiento && this.eleccion.notificaciones;
  }

  funValidacionFormularios(): void {
    if (!this.enUltima) {
      if (this.funActivarBoton) this.irA(this.posicion + 1);
    } else if (this.funActivarBoton) {
      void this.paso(() => this.funRealizarSolicitud());
    } else {
      void this.alertaProvider.error({
        titulo: 'Complete todos los campos',
        mensaje: 'Por favor diligencie todos los campos para crear la solicitud',
      });
    }
  }

  funLimpiarCampos(): void {
    this.eleccion = { ...eleccionVacia(), pin: '' };
    this.departamento.elegida = undefined;
    this.ciudad.elegida = undefined;
    this.direccion = '';
    // Without this, the emptied fields would show errors.
    this.formularios.forEach(({ control }) => control.markAsUntouched());
    this.irA(1);
  }

  private irA(posicion: number): void {
    this.posicion = posicion;
    this.laminas.mostrar(posicion);
  }

  private async funRealizarSolicitud(): Promise<void> {
    const { captchaRespuesta: captcha, eleccion, quien } = this;
    const { elegida: pais } = this.pais;
    const { elegida: departamento } = this.departamento;
    const { elegida: ciudad } = this.ciudad;
    if (!quien || !pais || !departamento || !ciudad) return;
    if (!captcha) {
      void this.alertaProvider.error({
        titulo: '¡Debe completar todos los campos para continuar!',
        mensaje: 'Por favor verifica que el reCAPTCHA este resulto correctamente',
      });
      return;
    }
    if (!(await this.esperarAdjuntos())) return;
    const respuesta = await this.crear(
      solicitudPqrs({
        uuid: this.objListaMaestra.codigoUUID,
        quien: { ...quien, direccion: quien.direccion || this.direccion },
        lugar: { pais, departamento, ciudad },
        eleccion,
        captcha,
      }),
    );
    if (!respuesta) return;
    this.adjuntos.olvidar();
    void this.navCtrl.push('DetalleSolicitudPage', {
      objDetalleSolicitud: detalleSolicitud(respuesta.payload, quien, eleccion),
    });
  }

  /** Waits for running uploads, so that the complaint includes all files. */
  private async esperarAdjuntos(): Promise<boolean> {
    return !this.adjuntos.subiendo || this.cargando.mientras(() => this.adjuntos.llegaron());
  }

  private async crear(solicitud: SolicitudPqrs) {
    try {
      return await this.datosSolicitanteProvider.funCrearSolicitud(solicitud);
    } catch (fallo) {
      if (!quedoSinRespuesta(fallo)) throw fallo;
      void this.alertaProvider.informacion({ mensaje: QUIZAS_RADICADA });
      return undefined;
    }
  }
}

const esValido = ({ valido }: DatoFijo) => valido;

const conNombre = ({ id, name }: { id: IdNombre['id']; name: string }): IdNombre => ({
  id,
  nombre: name,
});
