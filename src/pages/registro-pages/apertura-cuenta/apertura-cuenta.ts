import { Component, inject, OnInit } from '@angular/core';
import { FormsModule, NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { Id } from '../../../app/contex';
import { ModuloCamaraComponent } from '../../../components/camara/camara';
import { CampoTextoComponent } from '../../../components/campo-texto/campo-texto';
import { CampoComponent } from '../../../components/campo/campo';
import { CampoFechaComponent } from '../../../components/campo-fecha/campo-fecha';
import { CampoSeleccionComponent } from '../../../components/campo-seleccion/campo-seleccion';
import { ToolbarBackComponent } from '../../../components/toolbar-back/toolbar-back';
import { CiudadUsuario } from '../../../services/perfil/actualizar-datos';
import { Ciudad, Departamento } from '../../../services/agencias-ciudade';
import { AperturaCuentaProvider } from '../../../services/registro/apertura-cuenta';
import { CascadaCiudades } from '../../../services/cascada-ciudades';
import {
  PartesDireccion,
  separarDireccion,
  unirDireccion,
} from '../../../services/perfil/direcciones';
import { deDiaMesAnio, enDiaMesAnio, funExisteFecha } from '../../../services/fechas';
import { MensajesParametrizables } from '../../../services/mensajes-parametrizables';
import { PaginaBase } from '../../../services/pagina-base';
import { IdNombre } from '../../../services/registros';
import { esElCodigo, InfoCodeDocument } from '../../../services/registro/tarjeta-identidad';

/** When and where a document was issued, or its holder was born. */
interface Suceso {
  /** The ending of the names of its fields. */
  nombre: string;
  texto: string;
  fecha: string;
  lugar: CascadaCiudades<Ciudad>;
  /** What the ID card has filled can't be changed. */
  leido: { fecha?: boolean; departamento?: boolean; ciudad?: boolean };
}

const ANTES_DE_CONSULTAR = 70;
const ANTES_DE_SEGUIR = 50;

/** The texts of an address, each after its sign. */
const PARTES_DIRECCION = [
  { nombre: 'txtIngresaUno', etiqueta: 'Vía', signo: '', patron: '' },
  { nombre: 'txtIngresaDos', etiqueta: 'Cruce', signo: '#', patron: '^[0-9,.$]*$' },
  { nombre: 'txtIngresaTres', etiqueta: 'Placa', signo: '-', patron: '^[0-9,.$]*$' },
];

/** First step of opening an account: the customer's document, birth and address. */
@Component({
  selector: 'page-apertura-cuenta',
  imports: [
    CampoComponent,
    CampoFechaComponent,
    CampoSeleccionComponent,
    CampoTextoComponent,
    FormsModule,
    IonButton,
    IonContent,
    IonFooter,
    ModuloCamaraComponent,
    ToolbarBackComponent,
  ],
  templateUrl: './apertura-cuenta.html',
  styleUrl: './apertura-cuenta.scss',
})
export class AperturaCuentaPage extends PaginaBase implements OnInit {
  private readonly aperturaCuenta = inject(AperturaCuentaProvider);
  private readonly mensajesParametrizables = inject(MensajesParametrizables);

  readonly titulo = 'Apertura cuenta';
  readonly partesDireccion = PARTES_DIRECCION;
  listaDepartamento: Departamento[] = [];
  listaDireccion: IdNombre[] = [];
  readonly expedicion = this.suceso('Expedicion', 'expedición');
  readonly nacimiento = this.suceso('Nacimiento', 'nacimiento');
  direccion: PartesDireccion = separarDireccion('');
  private scanned = false;
  private mensajeFaltaPoco = '';
  private mensajeCancelar = '';

  ngOnInit(): void {
    void this.intentar(async () => {
      const { listadoDepartamentos } = await this.aperturaCuenta.funCargarDepartamentos();
      this.listaDepartamento = listadoDepartamentos;
    });
    void this.intentar(async () => {
      const textos = await this.mensajesParametrizables.textosGiros({ faltaPoco: 8, cancelar: 23 });
      this.mensajeFaltaPoco = textos.faltaPoco.mensaje;
      this.mensajeCancelar = textos.cancelar.mensaje;
    });
    setTimeout(
      () => void this.intentar(() => this.funInitConsultarInfoUsuario()),
      ANTES_DE_CONSULTAR,
    );
  }

  elegirDepartamento({ lugar }: Suceso, departamentoId: Id): void {
    void this.intentar(() => lugar.elegirDepartamento(departamentoId));
  }

  /** Only what the card really tells is filled and locked. */
  funLoadDataDocument({ infoCodeDocument }: { infoCodeDocument: InfoCodeDocument }): void {
    const { fechaNacimientoCompleta, deptoNacimiento, ciudadNacimiento } = infoCodeDocument;
    const { nacimiento } = this;
    this.scanned = true;
    nacimiento.leido = { fecha: funExisteFecha(fechaNacimientoCompleta) };
    if (nacimiento.leido.fecha) nacimiento.fecha = fechaNacimientoCompleta;
    const departamento = this.listaDepartamento.find(({ codigoRegistraduria }) =>
      esElCodigo(deptoNacimiento, codigoRegistraduria),
    );
    void this.intentar(async () => {
      const llegaron = await nacimiento.lugar.elegirDepartamento(
        departamento?.id,
        ({ codigoRegistraduria }) => esElCodigo(ciudadNacimiento, codigoRegistraduria),
      );
      if (!llegaron) return;
      nacimiento.leido.departamento = !!departamento;
      nacimiento.leido.ciudad = nacimiento.lugar.ciudadId !== undefined;
    });
  }

  funValidarInfoUsuario(formulario: NgForm): void {
    if (formulario.valid) void this.unaVez(() => this.intentar(() => this.funEnviarDatos()));
  }

  async funGoBack(): Promise<void> {
    const salir = await this.alertaProvider.pregunta({
      mensaje: this.mensajeCancelar,
      textoBotonOk: 'Aceptar',
      textoBotonCancel: 'Cancelar',
    });
    if (!salir) return;
    void this.navCtrl.popOInicio();
  }

  private suceso(nombre: string, texto: string): Suceso {
    const lugar = new CascadaCiudades(
      async (id) =>
        (await this.aperturaCuenta.funConsultarCiudadesPorDepartamento({ id })).listadoCiudades,
    );
    return { nombre, texto, fecha: '', lugar, leido: {} };
  }

  private async funInitConsultarInfoUsuario(): Promise<void> {
    const usuario = await this.aperturaCuenta.funConsultarInfoUsuario();
    this.listaDireccion = usuario.listadoTipoDireccion;
    if (usuario.direccion) this.direccion = separarDireccion(usuario.direccion);
    await Promise.all([
      this.rellenar(this.expedicion, usuario.fechaExpedicion, usuario.ciudadExpedicion),
      !this.scanned &&
        this.rellenar(this.nacimiento, usuario.fechaNacimiento, usuario.ciudadNacimiento),
    ]);
  }

  private async rellenar(
    suceso: Suceso,
    fecha?: string | null,
    ciudad?: CiudadUsuario | null,
  ): Promise<void> {
    suceso.fecha = deDiaMesAnio(fecha) ?? suceso.fecha;
    // A place that isn't known has the id 0.
    const departamentoId = ciudad?.departamento?.id;
    if (departamentoId)
      await suceso.lugar.elegirDepartamento(departamentoId, ({ id }) => id === ciudad.id);
  }

  private async funEnviarDatos(): Promise<void> {
    const { expedicion, nacimiento } = this;
    await this.aperturaCuenta.funRegistrarInfoPersonal({
      fechaExpedicion: enDiaMesAnio(expedicion.fecha),
      departamentoExpedicion: expedicion.lugar.departamentoId!,
      ciudadExpedicion: expedicion.lugar.ciudad,
      ciudadNacimiento: nacimiento.lugar.ciudad,
      fechaNacimiento: enDiaMesAnio(nacimiento.fecha),
      direccion: unirDireccion(this.direccion),
    });
    void this.alertaProvider.informacion({ mensaje: this.mensajeFaltaPoco });
    setTimeout(() => void this.navCtrl.push('ActividadEconomicaPage'), ANTES_DE_SEGUIR);
  }
}
