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

/** A page whose form asks for an identity document and looks up the person who holds it. */
@Directive()
export abstract class PaginaConDocumento extends PaginaBase implements OnInit {
  protected readonly registroDocumentoProvider = inject(RegistroDocumentoProvider);

  listaTiposDocumento: TipoDocumento[] = [];
  tipoDocumentoSelectId?: Id;
  numeroDocumento = '';
  confirmarNumeroDocumento = '';
  /**
   * The document of the latest lookup. `sigue` is its result: whether the customer can continue
   * with the document.
   */
  private consultado?: Documento;
  private sigue?: Promise<boolean>;

  get tipoDocumento(): TipoDocumento | undefined {
    return this.listaTiposDocumento.find(({ id }) => id === this.tipoDocumentoSelectId);
  }

  /** The rules for the field in which the customer repeats the document number. */
  get reglas(): ReglasNumero {
    return reglasNumero(this.listaTiposDocumento, this.tipoDocumentoSelectId);
  }

  ngOnInit(): Promise<void> {
    return this.cargarTipos();
  }

  /**
   * The form also calls this when the customer taps the fields for the document, because the first request may
   * have failed.
   */
  cargarTipos(): Promise<void> {
    return this.intentar(async () => {
      if (this.listaTiposDocumento.length) return;
      const { listaTipoDocumento } = await this.registroDocumentoProvider.funInitRegistroUsuario();
      // The back end may return an id as text, but the rules for documents and the scanned ID cards
      // use numbers.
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

  /**
   * Looks up the person who holds the document. The form calls this each time the customer leaves
   * the number field.
   */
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

  /**
   * Whether the customer can continue with the document on screen. Uses the latest lookup, unless
   * its result was no.
   */
  protected documentoRevisado(): Promise<boolean> {
    const revisado = this.consultado && this.estaEnPantalla(this.consultado) && this.sigue;
    return revisado || this.funValidarInfoDocumentUsuario();
  }

  /** Must never reject, and must ignore an answer for a document that is no longer on screen. */
  protected abstract buscarDocumento(documento: Documento): Promise<boolean>;

  /**
   * Removes the data of the last holder from the form, because the customer has entered another
   * document.
   */
  protected abstract olvidarTitular(): void;

  /** True while the form still shows this document, and no newer lookup has begun. */
  protected estaEnPantalla(documento: Documento): boolean {
    return (
      documento === this.consultado &&
      documento.tipoDocumentoId === this.tipoDocumentoSelectId &&
      documento.identificacion === this.numeroDocumento
    );
  }
}
