import { Directive, inject, OnInit } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { PaginaBase } from 'src/services/pagina-base';
import { RegistroDocumentoProvider } from 'src/services/registro/registro-documento';
import { TipoDocumento } from 'src/services/registros';
import { ReglasNumero, reglasNumero } from './documentos';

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
  numeroDocumento = '';
  confirmarNumeroDocumento = '';
  /** The document that was looked up last, and whether the page may go on with it. */
  private consultado?: Documento;
  private sigue?: Promise<boolean>;

  get tipoDocumento(): TipoDocumento | undefined {
    return this.listaTiposDocumento.find(({ id }) => id === this.tipoDocumentoSelectId);
  }

  /** Of the number that is typed once more. */
  get reglas(): ReglasNumero {
    return reglasNumero(this.listaTiposDocumento, this.tipoDocumentoSelectId);
  }

  ngOnInit(): Promise<void> {
    return this.cargarTipos();
  }

  /** Also when the customer opens a list that is still empty: its answer may have been lost. */
  cargarTipos(): Promise<void> {
    return this.intentar(async () => {
      if (this.listaTiposDocumento.length) return;
      const { listaTipoDocumento } = await this.registroDocumentoProvider.funInitRegistroUsuario();
      // The rules of each type, and a scanned card, name it by its number.
      this.listaTiposDocumento = listaTipoDocumento.map((tipo) => ({
        ...tipo,
        id: Number(tipo.id),
      }));
    });
  }

  onSelectChange(tipoId: Id): void {
    this.tipoDocumentoSelectId = tipoId;
    this.numeroDocumento = '';
    this.confirmarNumeroDocumento = '';
  }

  /** Looks up who holds the document, each time that its number is left. */
  funValidarInfoDocumentUsuario(): Promise<boolean> {
    const { tipoDocumentoSelectId: tipoDocumentoId, numeroDocumento: identificacion } = this;
    if (!tipoDocumentoId || !identificacion) return Promise.resolve(false);
    if (this.consultado && !this.estaEnPantalla(this.consultado)) this.olvidarTitular();

    const documento = { tipoDocumentoId, identificacion };
    this.consultado = documento;
    const sigue = this.buscarDocumento(documento);
    this.sigue = sigue;
    void sigue.then((si) => {
      if (!si && this.sigue === sigue) this.sigue = undefined;
    });
    return sigue;
  }

  /** Whether the page may go on with the document on screen. It is asked again only after a no. */
  protected documentoRevisado(): Promise<boolean> {
    const revisado = this.consultado && this.estaEnPantalla(this.consultado) && this.sigue;
    return revisado || this.funValidarInfoDocumentUsuario();
  }

  /** Never rejects. What arrives for a document that is no longer on screen must be dropped. */
  protected abstract buscarDocumento(documento: Documento): Promise<boolean>;

  /** Another document is looked up: what came with the last one goes. */
  protected abstract olvidarTitular(): void;

  /** Only the latest look-up counts, also of the same document. */
  protected estaEnPantalla(documento: Documento): boolean {
    return (
      documento === this.consultado &&
      documento.tipoDocumentoId === this.tipoDocumentoSelectId &&
      documento.identificacion === this.numeroDocumento
    );
  }
}
