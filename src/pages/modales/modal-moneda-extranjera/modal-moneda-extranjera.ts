import { Component, inject, OnInit } from '@angular/core';
import { DeclaracionComponent } from 'src/components/declaracion/declaracion';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { constantesProviders } from 'src/nucleo/constantes';
import { ModalAbierto } from 'src/plataforma/modales';
import { ValorGiroProvider } from 'src/services/giros/valor-giro';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { opcionesPais, PaisMoneda } from './paises';

/** Asks the sender of a giro about operations in foreign currency, and in which country. */
@Component({
  selector: 'page-modal-moneda-extranjera',
  imports: [DeclaracionComponent, FORMULARIO],
  template: `
    <form
      kxDeclaracion
      titulo="Operación en Moneda Extranjera"
      [mensaje]="descrip"
      [resultado]="pais?.codigo ?? ninguno"
      [respuesta]="option"
      (respuestaChange)="responder($event)"
    >
      @if (option === 'S') {
        <p>{{ label }}</p>
        <kx-campo-opcion
          nombre="txtPais"
          etiqueta="País *"
          [opciones]="arrPaises"
          [(valor)]="pais"
        />
      }
    </form>
  `,
})
export class ModalMonedaExtranjeraPage extends PaginaBase implements OnInit {
  private readonly modal = inject(ModalAbierto);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly valorGiroProvider = inject(ValorGiroProvider);

  descrip = '';
  label = '';
  option?: 'S' | 'N';
  pais?: PaisMoneda;
  arrPaises: PaisMoneda[] = [];
  readonly ninguno = constantesProviders.VACIO;

  ngOnInit(): void {
    // If the texts or the countries can't be loaded, the customer can't answer, so the modal closes.
    const cerrar = { enSeguida: () => this.modal.dismiss() };
    void this.intentar(async () => {
      const numeros = { descripcion: 170, etiqueta: 171 };
      const { descripcion, etiqueta } = await this.mensajes.textos(numeros);
      this.descrip = descripcion.mensaje;
      this.label = etiqueta.mensaje;
    }, cerrar);
    void this.intentar(async () => {
      const { listPaises } = await this.valorGiroProvider.funConsultarPaises();
      this.arrPaises = opcionesPais(listPaises);
    }, cerrar);
  }

  responder(option: 'S' | 'N'): void {
    this.option = option;
    this.pais = undefined;
  }
}
