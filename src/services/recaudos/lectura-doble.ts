import { inject, Injectable } from '@angular/core';
import { Cargando } from 'src/plataforma/cargando';
import { hayPuente } from 'src/plataforma/telefono';
import { AlertaProvider } from 'src/services/alerta';
import { PermisosProvider } from 'src/services/permisos';

export const SOLO_MOVILES = {
  titulo: 'Servicio de recaudos',
  mensaje: '¡Este servicio solo se encuentra habilitado para dispositivos móviles!.',
};

export interface PreguntasLectura {
  /**
   * The question after the customer has closed the scanner. `diferentes` is the question after two
   * different readings.
   */
  cancelada: string;
  diferentes: string;
  /** Returns the reason why a barcode can't be used. The customer reads this reason and scans again. */
  reparo?: (texto: string) => string | undefined;
}

/**
 * `texto` is the barcode. `no` is the question that the customer has answered with no. There is no result if
 * the camera can't be used, or if another modal replaces a notice before the customer has read it. On a phone,
 * for example, the back button opens a question.
 */
export type Lectura = { texto: string } | { no: 'cancelada' | 'diferentes' } | undefined;

/**
 * Scans the barcode of a bill until two readings in a row are the same. Each page needs an instance
 * of its own (`providers: [LecturaDoble]`), because the instance keeps the first reading.
 */
@Injectable()
export class LecturaDoble {
  private readonly cargando = inject(Cargando);
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly permisosProvider = inject(PermisosProvider);
  private primera = '';

  async leer({ cancelada, diferentes, reparo }: PreguntasLectura): Promise<Lectura> {
    for (;;) {
      const texto = await this.abrirEscaner();
      if (texto === undefined) return undefined;
      if (!texto) {
        if (!(await this.releer(cancelada))) return { no: 'cancelada' };
      } else if (!this.primera) {
        this.primera = texto;
        if (!(await this.avisar('Por favor vuelva a escanear el código de barras.')))
          return undefined;
      } else if (texto !== this.primera) {
        if (!(await this.releer(diferentes))) return { no: 'diferentes' };
        this.primera = '';
      } else {
        const falla = reparo?.(texto);
        if (!falla) {
          this.primera = '';
          return { texto };
        }
        if (!(await this.avisar(falla))) return undefined;
      }
    }
  }

  private async escanear(): Promise<string | undefined> {
    if (!(await this.hayCamara())) return undefined;
    // Loaded on demand, because only phones need this code.
    return (await import('src/plataforma/escaner')).escanear();
  }

  private async hayCamara(): Promise<boolean> {
    if (!hayPuente()) {
      void this.alertaProvider.informacion(SOLO_MOVILES);
      return false;
    }
    const { concedido, mensaje } = await this.permisosProvider.validarCamara();
    if (!concedido) void this.alertaProvider.informacion({ mensaje });
    return concedido;
  }

  /**
   * An Android phone may have to download its scanner first, so the loading layer tells the
   * customer to wait.
   */
  private async abrirEscaner(): Promise<string | undefined> {
    const indicador = this.cargando.mostrar('Estamos abriendo el escáner, por favor espera...');
    try {
      return await this.escanear();
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  /** Resolves with true if the customer has closed the notice with its button. */
  private avisar(mensaje: string): Promise<boolean> {
    return new Promise((alIrse) => {
      void this.alertaProvider.informacion({ titulo: 'Código de Barras', mensaje, alIrse });
    });
  }

  private releer(mensaje: string): Promise<boolean> {
    return this.alertaProvider.confirmacion({
      titulo: 'Código de Barras',
      mensaje,
      textoBotonOk: 'Si',
      textoBotonCancel: 'No',
    });
  }
}
