/*
 * Takes the files that the customer picks through a series of checks and hands them to `Adjuntos`,
 * which uploads them and keeps the list. The checks run from the files themselves, through the
 * customer's consent to use mobile data, to the total size. The first one that fails ends the
 * attempt, and nothing is uploaded.
 */
import { Component, Input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { documentOutline, trashOutline } from 'ionicons/icons';
import { hayPuente } from 'src/plataforma/telefono';
import { PaginaBase } from 'src/services/pagina-base';
import { Adjuntos, reparoDeArchivos } from 'src/services/pqrs/adjuntos';
import { ArchivoAdjunto } from 'src/services/pqrs/datos-solicitante';

/** Lets the customer attach files to a complaint, and lists the ones that have been uploaded. */
@Component({
  selector: 'kx-adjuntos-solicitud',
  imports: [IonButton, IonIcon],
  templateUrl: './adjuntos-solicitud.html',
  styles: ':host > ion-button { margin-bottom: var(--e3); }',
})
export class AdjuntosSolicitudComponent extends PaginaBase {
  @Input({ required: true }) adjuntos!: Adjuntos;

  readonly iconoArchivo = documentOutline;
  readonly iconoQuitar = trashOutline;
  readonly enTelefono = hayPuente();

  async funSeleccionarArchivo(elegidos: FileList | null): Promise<void> {
    // A null or empty selection becomes an empty array and ends quietly.
    const archivos = [...(elegidos ?? [])];
    if (!archivos.length) return;
    // This comes before the question about mobile data, so the customer isn't asked about files
    // that can't be sent.
    const reparo = reparoDeArchivos(archivos);
    if (reparo) {
      void this.alertaProvider.error({ titulo: 'Archivo no permitido', mensaje: reparo });
      return;
    }
    // A refusal needs no message, because the customer has just made that choice.
    if (!(await this.aceptaGastarDatos())) return;
    // The files must fit together with those already attached, so a small file can still be turned
    // down.
    if (!this.adjuntos.caben(archivos)) {
      void this.alertaProvider.error({
        titulo: 'Error',
        mensaje:
          'El tamaño total de la lista de archivos adjuntos debe ser menor o igual a 15 MB. ',
      });
      return;
    }
    void this.adjuntos.subir(archivos);
  }

  /**
   * On a phone, uploads may use the customer's mobile data. The app asks before each upload until the
   * complaint has a file.
   */
  private async aceptaGastarDatos(): Promise<boolean> {
    if (!this.enTelefono || this.adjuntos.lista?.length) return true;
    return this.alertaProvider.confirmacion({
      titulo: 'Atención',
      mensaje: 'Si desea adjuntar archivos a su solicitud se consumiran datos de su plan.',
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Cancelar',
    });
  }

  funRemover(archivo: ArchivoAdjunto): void {
    void this.paso(() => this.adjuntos.quitar(archivo));
  }
}
