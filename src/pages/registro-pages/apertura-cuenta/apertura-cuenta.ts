/*
 * Collects the customer's document date, birth data and address, and registers them before
 * `ActividadEconomicaPage` opens. The fields have three sources: the customer, the back end's
 * stored data, and a scanned identity card. Stored data only fills gaps, while a card overwrites
 * the birth data and locks the fields that it filled. Both go through `situar`, which selects a
 * department and then a city, so the departments must be loaded first. The two events, issue and
 * birth, share one list of departments but keep separate selections.
 */
import { Component, inject, OnInit } from '@angular/core';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ModuloCamaraComponent } from 'src/components/camara/camara';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import {
  Ciudad,
  AgenciasCiudadeProvider,
  Departamento,
  EleccionCiudad,
  eleccionCiudad,
} from 'src/services/agencias-ciudade';
import { deDiaMesAnio, enDiaMesAnio, funExisteFecha } from 'src/services/fechas';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { ciudadId, CiudadUsuario } from 'src/services/perfil/actualizar-datos';
import { PartesDireccion, separarDireccion, unirDireccion } from 'src/services/perfil/direcciones';
import { AperturaCuentaProvider } from 'src/services/registro/apertura-cuenta';
import { esElCodigo, InfoCodeDocument } from 'src/services/registro/tarjeta-identidad';
import { IdNombre } from 'src/services/registros';

/** The date and place in which a document was issued or the customer was born. */
interface Suceso {
  /** The suffix for the names of the form fields. */
  nombre: string;
  texto: string;
  /**
   * Holds the date with the year first. It is converted for the back end on sending, for example
   * from "1994-08-17" to "17/08/1994".
   */
  fecha: string;
  lugar: EleccionCiudad;
  /** Fields that were filled from the identity card. They are read-only. */
  leido: { fecha?: boolean; departamento?: boolean; ciudad?: boolean };
}

/**
 * Milliseconds from the opening of the page until the stored data is requested.
 */
const ANTES_DE_CONSULTAR = 70;
/**
 * Milliseconds from the notice that the data was saved until the next page opens.
 */
const ANTES_DE_SEGUIR = 50;

/** The text fields of an address, each with the sign in front of it. */
const PARTES_DIRECCION = [
  { nombre: 'txtIngresaUno', etiqueta: 'Vía', signo: '', patron: '' },
  { nombre: 'txtIngresaDos', etiqueta: 'Cruce', signo: '#', patron: '^[0-9,.$]*$' },
  { nombre: 'txtIngresaTres', etiqueta: 'Placa', signo: '-', patron: '^[0-9,.$]*$' },
];

/** The first step of opening an account asks for the customer's document, birth and address. */
@Component({
  selector: 'page-apertura-cuenta',
  imports: [
    FORMULARIO,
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
  /**
   * Must stay above `departamentos`, `expedicion` and `nacimiento`. Their initializers read it,
   * and class fields are initialized in the order of their declaration.
   */
  private readonly agenciasCiudadeProvider = inject(AgenciasCiudadeProvider);
  private readonly aperturaCuenta = inject(AperturaCuentaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  readonly titulo = 'Apertura cuenta';
  readonly partesDireccion = PARTES_DIRECCION;
  /** The list of departments for both `expedicion` and `nacimiento`. */
  readonly departamentos = eleccionCiudad(this.agenciasCiudadeProvider).departamento;
  listaDireccion: IdNombre[] = [];
  /**
   * Each event gets its own `eleccionCiudad`, so choosing a department for one leaves the other
   * unchanged.
   */
  readonly expedicion = this.suceso('Expedicion', 'expedición');
  readonly nacimiento = this.suceso('Nacimiento', 'nacimiento');
  direccion: PartesDireccion = separarDireccion('');
  /**
   * Once a card has been read, the stored birth data is no longer filled in.
   */
  private scanned = false;
  private mensajeFaltaPoco = 'Guardamos tus datos. Ahora cuéntanos a qué te dedicas.';
  private mensajeCancelar = '¿Seguro que quieres salir?';

  /**
   * Undefined until the address types have arrived, or when none of them matches the stored
   * `tipoId`.
   */
  get tipoDireccion(): IdNombre | undefined {
    return this.listaDireccion.find(({ id }) => id === this.direccion.tipoId);
  }

  ngOnInit(): void {
    void this.cargarDepartamentos();
    void this.intentar(async () => {
      const textos = await this.mensajes.textosGiros({ faltaPoco: 8, cancelar: 23 });
      // An empty message from the back end keeps the default text, so the notices are never blank.
      this.mensajeFaltaPoco = textos.faltaPoco.mensaje || this.mensajeFaltaPoco;
      this.mensajeCancelar = textos.cancelar.mensaje || this.mensajeCancelar;
    });
    setTimeout(
      () => void this.intentar(() => this.funInitConsultarInfoUsuario()),
      ANTES_DE_CONSULTAR,
    );
  }

  /** Also runs when the customer taps a department field, because the first request may have failed. */
  cargarDepartamentos(): Promise<void> {
    return this.intentar(() => this.departamentos.cargar());
  }

  elegirDepartamento({ lugar }: Suceso, departamento: Departamento): void {
    void this.intentar(() => lugar.departamento.elegir(departamento));
  }

  /** Fills in the data of the identity card. Fields that the card doesn't contain stay editable. */
  funLoadDataDocument({ infoCodeDocument }: { infoCodeDocument: InfoCodeDocument }): void {
    const { fechaNacimientoCompleta, deptoNacimiento, ciudadNacimiento } = infoCodeDocument;
    const { nacimiento } = this;
    // Set before any waiting, so that `funInitConsultarInfoUsuario` sees it even if the card is
    // read while that method is still loading the departments.
    this.scanned = true;
    // The new object also drops the locks on department and city from an earlier scan. They are
    // set again below only if this card's values are found.
    nacimiento.leido = { fecha: funExisteFecha(fechaNacimientoCompleta) };
    if (nacimiento.leido.fecha) nacimiento.fecha = fechaNacimientoCompleta;
    void this.intentar(async () => {
      await this.cargarDepartamentos();
      const { departamento, ciudad } = nacimiento.lugar;
      const llegaron = await this.situar(
        nacimiento,
        ({ codigoRegistraduria }) => esElCodigo(deptoNacimiento, codigoRegistraduria),
        ({ codigoRegistraduria }) => esElCodigo(ciudadNacimiento, codigoRegistraduria),
      );
      // If the department couldn't be chosen, both place fields stay unlocked and the customer can
      // select them.
      if (!llegaron) return;
      nacimiento.leido.departamento = !!departamento.elegida;
      // A city that wasn't found in the list leaves `elegida` undefined, so only the department is
      // locked.
      nacimiento.leido.ciudad = !!ciudad.elegida;
    });
  }

  funValidarInfoUsuario(formulario: NgForm): void {
    if (formulario.valid) void this.paso(() => this.funEnviarDatos());
  }

  async funGoBack(): Promise<void> {
    const salir = await this.alertaProvider.confirmacion({
      mensaje: this.mensajeCancelar,
      textoBotonOk: 'Aceptar',
      textoBotonCancel: 'Cancelar',
    });
    if (!salir) return;
    void this.navCtrl.pop();
  }

  private suceso(nombre: string, texto: string): Suceso {
    return {
      nombre,
      texto,
      fecha: '',
      lugar: eleccionCiudad(this.agenciasCiudadeProvider),
      leido: {},
    };
  }

  private async funInitConsultarInfoUsuario(): Promise<void> {
    const usuario = await this.aperturaCuenta.funConsultarInfoUsuario();
    this.listaDireccion = usuario.listadoTipoDireccion ?? [];
    // Without the address types, the customer can't enter an address.
    if (!this.listaDireccion.length) void this.alertaProvider.informacion({});
    // Any text already typed in the address wins. The stored address is used only while all the
    // parts are empty.
    if (!this.direccion.partes.join('')) this.direccion = separarDireccion(usuario.direccion);
    // `situar` searches the loaded departments, so this has to finish before the two calls of
    // `rellenar`. Otherwise no stored place would be found.
    await this.cargarDepartamentos();
    // `scanned` is read only now, after the waiting, so a card scanned in the meantime counts. The
    // issue data is filled in either way.
    await Promise.all([
      this.rellenar(this.expedicion, usuario.fechaExpedicion, usuario.ciudadExpedicion),
      !this.scanned &&
        this.rellenar(this.nacimiento, usuario.fechaNacimiento, usuario.ciudadNacimiento),
    ]);
  }

  /** The customer may have filled in the fields before this data arrives. Those values stay. */
  private async rellenar(
    suceso: Suceso,
    fecha?: string | null,
    guardada?: CiudadUsuario | null,
  ): Promise<void> {
    // Assigns only if the date is still empty. A missing stored date becomes an empty string
    // instead of null.
    suceso.fecha ||= deDiaMesAnio(fecha) ?? '';
    // A department that is already chosen also protects the city, because `situar` would replace
    // both.
    if (!guardada?.departamento || suceso.lugar.departamento.elegida) return;
    await this.situar(
      suceso,
      ({ id }) => id === guardada.departamento.id,
      ({ id }) => id === guardada.id,
    );
  }

  private async situar(
    { lugar: { departamento, ciudad } }: Suceso,
    esDepartamento: (departamento: Departamento) => boolean,
    esCiudad: (ciudad: Ciudad) => boolean,
  ): Promise<boolean> {
    // The department comes first, because the city is looked up in `ciudad.opciones` after this
    // call has finished. When it returns a falsy result, the city isn't touched.
    if (!(await departamento.elegir(this.departamentos.opciones.find(esDepartamento))))
      return false;
    ciudad.elegida = ciudad.opciones.find(esCiudad);
    return true;
  }

  private async funEnviarDatos(): Promise<void> {
    const { expedicion, nacimiento } = this;
    // `funValidarInfoUsuario` gets here only with a valid form. The department of issue must be
    // chosen by then, because its id is read directly.
    await this.aperturaCuenta.funRegistrarInfoPersonal({
      fechaExpedicion: enDiaMesAnio(expedicion.fecha),
      departamentoExpedicion: expedicion.lugar.departamento.elegida!.id,
      ciudadExpedicion: ciudadId(expedicion.lugar),
      ciudadNacimiento: ciudadId(nacimiento.lugar),
      fechaNacimiento: enDiaMesAnio(nacimiento.fecha),
      direccion: unirDireccion(this.direccion),
    });
    void this.alertaProvider.informacion({ mensaje: this.mensajeFaltaPoco });
    setTimeout(() => void this.navCtrl.push('ActividadEconomicaPage'), ANTES_DE_SEGUIR);
  }
}
