/*
 * Collects a customer's contact data, place and preferred time, and sends them as a request for a
 * call. `lugar` holds two choices, department and city, and the request that loads the departments
 * also fills the list of document types. Sending needs four choices and a confirmation. The
 * success message then clears the form when it goes away, so that a new request starts empty.
 */
import { Component, inject, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LaminaDirective, LaminasComponent } from 'src/components/laminas/laminas';
import { AgenciasCiudadeProvider, eleccionCiudad } from 'src/services/agencias-ciudade';
import { TeLlamamosProvider } from 'src/services/consultas/te-llamamos';
import { sinAcentos } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { TipoDocumento } from 'src/services/registros';

/**
 * The back end receives these texts themselves, not an index, so a change of wording here also
 * changes the value that is sent.
 */
const HORARIOS = [
  'Lo más pronto posible',
  'de 30 a 60 minutos',
  'En la mañana',
  'A medio día',
  'En la tarde',
  'En la noche',
].map((nombre) => ({ nombre }));

/**
 * `as const` keeps 'text' as a literal type. A plain string would be too wide wherever the rules
 * accept only certain keyboards.
 */
const LIBRE = { teclado: 'text', sinFiltro: true, conBorrar: true } as const;

/**
 * Each pattern ends in `*`, so an empty text matches too. `asunto` accepts no accents, ñ or
 * punctuation: "Informacion" matches, "Información" doesn't. In `celular`, `teclado` must stay
 * after the spread, or 'text' from `LIBRE` would win.
 */
const CLASES = {
  nombre: { ...LIBRE, patron: '^[0-9a-zA-ZñÑáéíóúüÁÉÍÓÚÜ\\s]*$', largoMaximo: 40 },
  celular: { ...LIBRE, patron: '^[0-9]*$', largoMaximo: 10, teclado: 'tel' },
  asunto: { ...LIBRE, patron: '^[0-9a-zA-Z\\s]*$', largoMaximo: 80 },
} satisfies Record<string, ReglasTexto>;

/** The form with which a customer asks for a call from customer service. */
@Component({
  selector: 'page-te-llamamos',
  imports: [FORMULARIO, LaminaDirective, LaminasComponent],
  templateUrl: './te-llamamos.html',
})
export class TeLlamamosPage extends PaginaBase {
  private readonly teLlamamosProvider = inject(TeLlamamosProvider);
  /**
   * Angular sets both view queries when it renders the template, so `resetarFormulario` can't run
   * before that.
   */
  @ViewChild(NgForm) private formulario!: NgForm;
  @ViewChild(LaminasComponent) private laminas!: LaminasComponent;

  readonly horarios = HORARIOS;
  readonly clases = CLASES;
  /**
   * `inject` works here because field initializers run while Angular creates the page. The loader
   * returns only the departments and stores the document types on the side.
   */
  readonly lugar = eleccionCiudad(inject(AgenciasCiudadeProvider), async () => {
    const { listaTipoDocumento, listaDepartamento } =
      await this.teLlamamosProvider.funCargarParametros();
    this.listaTipoDocumento = listaTipoDocumento;
    return listaDepartamento;
  });

  listaTipoDocumento: TipoDocumento[] = [];
  tipoDocumento?: TipoDocumento;
  tiempoContacto?: (typeof HORARIOS)[number];
  datos = this.datosVacios();
  aceptaPoliticaTratamientoDatos = false;

  /** Requests the departments. The answer also contains the document types. */
  cargarTipos(): void {
    void this.intentar(() => this.lugar.departamento.cargar());
  }

  /**
   * Does nothing, without a message, while the document type, time, department or city is missing.
   * The constants also keep these values defined for TypeScript inside the callback, which runs
   * later.
   */
  funConsultarLista(): void {
    const { datos, tipoDocumento, tiempoContacto, lugar } = this;
    const { elegida: departamento } = lugar.departamento;
    const { elegida: ciudad } = lugar.ciudad;
    if (!tipoDocumento || !tiempoContacto || !departamento || !ciudad) return;
    void this.paso(async () => {
      const confirma = await this.alertaProvider.confirmacion({
        titulo: 'Te Llamamos',
        mensaje: '¿Deseas confirmar el envio de datos?',
        textoBotonOk: 'Confirmar',
        textoBotonCancel: 'Modificar',
      });
      // "Modificar" ends here without a reset, so the entries stay for correction.
      if (!confirma) return;
      // The document type and the time go by name, the department by its id and the city by its
      // DANE code. If this call fails, neither the success message nor the reset follows.
      await this.teLlamamosProvider.funConsultarLista({
        ...datos,
        nombres: sinAcentos(datos.nombres),
        apellidos: sinAcentos(datos.apellidos),
        tipoDocumento: tipoDocumento.nombre,
        departamento: departamento.id,
        ciudad: ciudad.codigoDane,
        tiempoContacto: tiempoContacto.nombre,
        aceptaPoliticaTratamientoDatos: true,
      });
      void this.alertaProvider.informacion({
        titulo: 'Confirmación de Envio',
        mensaje:
          'La información ha sido enviada satisfactorimente.Te invitamos a continuar usando nuestro aplicativo Quenda Rozaz.',
        alIrse: () => this.resetarFormulario(),
      });
    });
  }

  resetarFormulario(): void {
    // Angular's reset sets the controls to null, and two-way bindings pass that null on to their
    // fields. The assignments below therefore come after it.
    this.formulario.resetForm();
    // For an empty subject, the back end expects "" from a new form, but `null` from a cleared one.
    this.datos = { ...this.datosVacios(), asunto: null };
    this.tipoDocumento = undefined;
    this.tiempoContacto = undefined;
    this.aceptaPoliticaTratamientoDatos = false;
    void this.lugar.departamento.elegir(undefined);
    this.laminas.mostrar(0);
  }

  /**
   * Returns a new object on each call, so that entries of one request can't show up in the next.
   * The cast on `asunto` lets `resetarFormulario` put `null` there.
   */
  private datosVacios() {
    return {
      nombres: '',
      apellidos: '',
      numeroDocumento: '',
      correoElectronico: '',
      numeroCelular: '',
      asunto: '' as string | null,
    };
  }
}
