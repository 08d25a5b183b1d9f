import { Directive, inject, OnInit } from '@angular/core';
import { Id } from '../app/contex';
import { reglasNumero } from './documentos';
import { PaginaBase } from './pagina-base';
import { RegistroDocumentoProvider } from './registro/registro-documento';
import { TipoDocumento } from './registros';

export interface Documento {
  tipoDocumentoId: Id;
  identificacion: string;
}

/** A page whose form takes an identity document and looks up whose it is. */
@Directive()
export abstract class PaginaConDocumento extends PaginaBase implements OnInit {
  protected readonly registroDocumentoProvider = inject(RegistroDocumentoProvider);

  listaTiposDocumento: TipoDocumento[] = [];
  tipoDocumentoSelectId?: Id;
  reglas = reglasNumero([], undefined);
  numeroDocumento = '';
  confirmarNumeroDocumento = '';
  private busqueda?: Documento & { fin: Promise<boolean> };

  async ngOnInit(): Promise<void> {
    try {
      const { listaTipoDocumento } = await this.registroDocumentoProvider.funInitRegistroUsuario();
      this.listaTiposDocumento = listaTipoDocumento;
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }

  onSelectChange(tipoId: Id): void {
    this.tipoDocumentoSelectId = tipoId;
    this.reglas = reglasNumero(this.listaTiposDocumento, tipoId);
    this.numeroDocumento = '';
    this.confirmarNumeroDocumento = '';
  }

  /**
   * Whether the page may go on with the document on screen. A yes is good until
   * the document changes: asking again would undo what the customer corrected.
   */
  funValidarInfoDocumentUsuario(): Promise<boolean> {
    const { tipoDocumentoSelectId: tipoDocumentoId, numeroDocumento: identificacion } = this;
    if (!tipoDocumentoId || !identificacion) return Promise.resolve(false);
    if (this.busqueda && this.estaEnPantalla(this.busqueda)) return this.busqueda.fin;

    const documento = { tipoDocumentoId, identificacion };
    const fin = this.buscarDocumento(documento);
    this.busqueda = { ...documento, fin };
    void fin.then((sigue) => {
      if (!sigue && this.busqueda?.fin === fin) this.busqueda = undefined;
    });
    return fin;
  }

  /** Never rejects. What arrives for a document that is no longer on screen must be dropped. */
  protected abstract buscarDocumento(documento: Documento): Promise<boolean>;

  protected estaEnPantalla({ tipoDocumentoId, identificacion }: Documento): boolean {
    return (
      tipoDocumentoId === this.tipoDocumentoSelectId && identificacion === this.numeroDocumento
    );
  }
}
