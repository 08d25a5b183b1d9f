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
  /** Asked when the customer has closed the scanner, and when the second reading isn't the first. */
  cancelada: string;
  diferentes: string;
  /** What is wrong with a text that was read twice. It is told, and the bill is read again. */
  reparo?: (texto: string) => string | undefined;
}

/**
 * What was read, or the question to which the customer said no; nothing when there is no camera,
 * or when something came in between, such as the phone's back button.
 */
export type Lectura = { texto: string } | { no: 'cancelada' | 'diferentes' } | undefined;

/**
 * Reads the barcode of a bill with the phone's camera until two readings in a row agree.
 * A page has one of its own, which keeps the first reading between two tries.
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
    // Only phones need this code.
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

  /** An Android phone may have to fetch its scanner first. */
  private async abrirEscaner(): Promise<string | undefined> {
    const indicador = this.cargando.mostrar('Estamos abriendo el escáner, por favor espera...');
    try {
      return await this.escanear();
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  /** Whether the customer has read it. */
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
