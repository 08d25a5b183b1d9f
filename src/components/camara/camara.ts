/*
 * Takes the customer from the advice on scanning through the camera permission and the scanner to
 * the card's data, which leaves as an event for the parent. A refused permission, a failed scan or
 * a text that yields no data ends the path without an event. The title and the scan's instructions
 * are loaded separately when the component starts.
 */
import { Component, EventEmitter, inject, OnInit, Output } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { escanearPdf417 } from 'src/plataforma/escaner';
import { hayPuente } from 'src/plataforma/telefono';
import { TextosAyuda } from 'src/services/inicio/textos-ayuda';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { PermisosProvider } from 'src/services/permisos';
import { InfoCodeDocument, leerTarjeta } from 'src/services/registro/tarjeta-identidad';

const SOLO_ANDROID = {
  titulo: 'Escaneo de Documento de Identidad',
  mensaje: 'Este servicio solo se encuentra habilitado para dispositivos Android.',
};

/** Scans the back of a national identity card and emits the holder's data. */
@Component({
  selector: 'modulo-camara',
  templateUrl: './camara.html',
})
export class ModuloCamaraComponent extends PaginaBase implements OnInit {
  private readonly cargando = inject(Cargando);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly permisosProvider = inject(PermisosProvider);

  @Output() readonly funLoadDataDocument = new EventEmitter<{
    infoCodeDocument: InfoCodeDocument;
  }>();

  titulo = '';
  /** Instructions for holding the card. The loading layer shows them, because the phone's scanner can't. */
  private messageScann = '';

  ngOnInit(): void {
    void this.intentar(() => this.cargarDatos());
  }

  funVerRecomendaciones(): void {
    if (!hayPuente() && contex.so !== 'ios') {
      void this.alertaProvider.informacion(SOLO_ANDROID);
      return;
    }
    void this.unaVez(async () => {
      const { titulo, subtitulo, Recomendacion } = TextosAyuda.scannDocument;
      const sigue = await this.alertaProvider.confirmacion({
        titulo,
        subtitulo,
        mensaje: `Recomendación: ${Recomendacion.descripcion}`,
        textoBotonOk: 'Continuar',
        textoBotonCancel: 'Cancelar',
      });
      if (sigue) await this.funScannCode();
    });
  }

  private async cargarDatos(): Promise<void> {
    // The numbers select configured texts, and the keys, chosen freely here, name them in the
    // result.
    const textos = await this.mensajes.textosGiros({ escaner: 1, titulo: 2 });
    // Until this line has run, a scan passes an empty text to the loading layer.
    this.messageScann = textos.escaner.mensaje;
    this.titulo = textos.titulo.mensaje;
  }

  private async funScannCode(): Promise<void> {
    const { concedido, mensaje } = await this.permisosProvider.validarCamara();
    if (!concedido) {
      void this.alertaProvider.informacion({ mensaje });
      return;
    }
    const texto = await this.escanear();
    // An empty or undefined scan skips `leerTarjeta` and ends at the check below. If the scanner
    // failed, `escanear` has already shown a notice.
    const infoCodeDocument = texto && leerTarjeta(texto);
    if (!infoCodeDocument) return;
    // Emitted before the closing notice is requested, so the parent gets the data even if that
    // request fails.
    this.funLoadDataDocument.emit({ infoCodeDocument });
    try {
      const { leido } = await this.mensajes.textosGiros({ leido: 74 });
      // The app's own words stand in when the configured text is empty. A request that throws goes
      // to `catch` instead.
      const mensaje = leido.mensaje || 'Leímos tu documento. Revisa que los datos estén bien.';
      void this.alertaProvider.informacion({ mensaje });
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }

  private async escanear(): Promise<string | undefined> {
    const indicador = this.cargando.mostrar(this.messageScann);
    try {
      // The `await` matters: without it, a rejected scan would bypass the `catch`, and `finally`
      // would hide the layer while the scanner was still working.
      return await escanearPdf417();
    } catch {
      void this.alertaProvider.informacion(SOLO_ANDROID);
      return undefined;
    } finally {
      this.cargando.ocultar(indicador);
    }
  }
}
