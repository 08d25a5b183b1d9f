import { Component, inject, Input, OnInit } from '@angular/core';
import { DeclaracionComponent } from 'src/components/declaracion/declaracion';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { constantesProviders } from 'src/nucleo/constantes';
import { mostrarAvisoBreve } from 'src/plataforma/aviso-breve';
import { ModalAbierto } from 'src/plataforma/modales';
import { PersonaDeclarada } from 'src/services/giros/giro';
import { NADIE } from 'src/services/giros/solicitud-giro';
import { MensajesParametrizables, porNombre } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

const TEXTOS = { descripcion: 172, etiqueta: 173, ayuda: 214, error: 220 };
const NIT = 8;

/**
 * The back end expects the fields of a person. The form writes the company's name into both `nombres` and
 * `apellido1`.
 */
const empresaVacia = (): PersonaDeclarada => ({
  tipoIdentificacion: NIT,
  numeroIdentificacion: '',
  nombres: '',
  apellido1: '',
  apellido2: constantesProviders.VACIO,
});

/** Asks the sender of a giro about shares in a company, and which company it is. */
@Component({
  selector: 'page-modal-participacion-accionaria',
  imports: [DeclaracionComponent, FORMULARIO],
  templateUrl: './modal-participacion-accionaria.html',
})
export class ModalParticipacionAccionariaPage extends PaginaBase implements OnInit {
  private readonly modal = inject(ModalAbierto);
  private readonly mensajes = inject(MensajesParametrizables);

  /** Not used, because a company can only have a NIT. The caller still passes the list of document types. */
  @Input() tipoDocumento?: unknown;

  textos = porNombre(TEXTOS);
  option?: 'S' | 'N';
  info = NADIE;

  ngOnInit(): void {
    const cargar = async () => {
      this.textos = await this.mensajes.textos(TEXTOS);
    };
    // If the texts can't be loaded, the customer can't know what to declare, so the modal closes.
    void this.intentar(cargar, { enSeguida: () => this.modal.dismiss() });
  }

  responder(option: 'S' | 'N'): void {
    this.option = option;
    this.info = option === 'S' ? empresaVacia() : NADIE;
  }

  verAyuda(): void {
    void mostrarAvisoBreve(this.textos.ayuda.mensaje, 'middle');
  }
}
