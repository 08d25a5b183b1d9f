import { Component, inject, Injector, Input } from '@angular/core';
import {
  ValidacionFoto,
  ValidacionFotoComponent,
} from 'src/components/reconocimiento-facial/validacion-foto';
import { contex, write } from 'src/nucleo/contex';
import { DatosConfiguracion } from 'src/services/giros/camino-remitente';
import { Encargo, ROSTRO_TRANSACCIONES } from 'src/services/reconocimiento-facial/caminos';
import { Operacion, operacionDe } from './operaciones';

/** Checks the photo before money is sent, or to register a sender. */
@Component({
  selector: 'page-validar-foto',
  imports: [ValidacionFotoComponent],
  template: '<kx-validacion-foto [pagina]="this" />',
})
export class ValidarFotoPage extends ValidacionFoto {
  static override readonly necesita = [...ValidacionFoto.necesita, 'encargo'];
  private readonly injector = inject(Injector);
  protected override readonly camino = ROSTRO_TRANSACCIONES;

  @Input() override dataEnrolamientoUsuario!: DatosConfiguracion;
  declare encargo: Encargo;
  private preparacion?: Promise<boolean>;

  override get conCancelar(): boolean {
    return !!this.boton && !!this.encargo.validaTrans;
  }

  /** If the customer has registered their face in this session, that photo is used for the comparison. */
  protected override get fotoComparacion(): string | null {
    return contex.fotoEnrolamiento ?? super.fotoComparacion;
  }

  protected override get tomas(): number {
    return this.encargo.validaTrans ? 1 : super.tomas;
  }

  override funGoBack(): void {
    void this.navCtrl.setRoot('InicioPage');
  }

  protected override async alPasar(): Promise<void> {
    const operacion = this.injector.get<Operacion>(operacionDe(this.encargo));
    this.ofrecer(operacion.boton, operacion.mensaje(this.encargo), () => this.terminar(operacion));
    await this.preparar(operacion);
  }

  /** Runs the preparation only once. If it fails or returns false, the next tap runs it again. */
  private preparar(operacion: Operacion): Promise<boolean> {
    this.preparacion ??= (async () => {
      let lista = false;
      try {
        lista = (await operacion.preparar?.(this, this.encargo)) ?? true;
      } finally {
        if (!lista) this.preparacion = undefined;
      }
      return lista;
    })();
    return this.preparacion;
  }

  private async terminar(operacion: Operacion): Promise<void> {
    if (!(await this.preparar(operacion))) return;
    if (!this.enrolado && !contex.fotoEnrolamiento) {
      write('fotoEnrolamiento', await this.enrolar());
    }
    const { foto, respuestaAmazon } = this;
    await operacion.terminar(this, this.encargo, { foto, respuestaAmazon });
  }
}
