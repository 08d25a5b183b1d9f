/*
 * Asks the PEP questions, records the answer in the sender and continues with the next step. The
 * texts are loaded first, and one of them switches between two ways of working. With the switch
 * off, a chosen question needs a plain confirmation and the answer goes to the back end. With it
 * on, a dialog asks for more data and the request is kept in the session storage. Both ways end in
 * guardar.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { guardar } from 'src/nucleo/guardar';
import { PasoRemitente, seguirConRemitente } from 'src/services/giros/paso-remitente';
import { RemitentePepsGirosProviders } from 'src/services/giros/remitente-peps-giros';
import {
  anotarPeps,
  cargoGuardado,
  RespuestaPublica,
  solicitudPeps,
} from 'src/services/giros/respuesta-peps';
import { CargoPublico, PreguntaPeps } from 'src/services/giros/transacciones-giros';
import {
  MensajeParametrizable,
  MensajesParametrizables,
} from 'src/services/mensajes-parametrizables';
import { confirmacionDe, TEXTOS_PEPS } from './confirmacion';

/** Asks whether the sender is a politically exposed person (PEP), for example because of a public position. */
@Component({
  selector: 'page-remitente-peps-giros',
  imports: [AyudaComponent, PaginaComponent],
  templateUrl: './remitente-peps-giros.html',
})
export class RemitentePepsGirosPage extends PasoRemitente implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly remitentePepsGirosProviders = inject(RemitentePepsGirosProviders);

  @Input() objListaCargoPublico: CargoPublico[] = [];

  textos?: Record<keyof typeof TEXTOS_PEPS, MensajeParametrizable>;
  elegida?: PreguntaPeps;
  /** The last answer. "CONTINUAR" uses it. */
  respuesta?: RespuestaPublica;

  async ngOnInit(): Promise<void> {
    this.textos = await this.mensajes.textosOpcionales(TEXTOS_PEPS);
  }

  /** Tells whether the page also asks for dates and for the public position. */
  get camposNuevos(): boolean {
    // False until the texts have loaded, so a choice made before that takes the plain
    // confirmation. It also means that textos is defined wherever this is true.
    return this.textos?.interruptor.mensaje === 'ON';
  }

  funElegir(pregunta: PreguntaPeps): void {
    this.elegida = pregunta;
    // Drops the earlier answer, so that cancelling the new question can't leave the old one for
    // "CONTINUAR".
    this.respuesta = undefined;
    void this.paso(async () => {
      if (!this.camposNuevos) {
        const mensaje = `Confirma que ${pregunta.descripcion}`;
        if (await this.alertaProvider.confirmacion({ mensaje })) await this.guardar({ pregunta });
        return;
      }
      const confirmada = await this.alertaProvider.funConfirmacionPeps({
        ...confirmacionDe(pregunta, this.textos!),
        cargosPublicos: this.objListaCargoPublico,
      });
      // Cancelling the dialog also clears the selection. Nothing is saved.
      if (!confirmada) return void (this.elegida = undefined);
      // The answer is saved at once but also kept, so "CONTINUAR" can save it again without a new
      // dialog.
      this.respuesta = { pregunta, ...cargoGuardado() };
      await this.guardar(this.respuesta);
    });
  }

  funNoAplica(): void {
    this.elegida = undefined;
    // An answer without a question means that none applies. funContinuar still asks the customer
    // to confirm this.
    this.respuesta = {};
  }

  /** Runs for the first button: "CONTINUAR" or, if the page asks no date, "No es PEPS". */
  funContinuar(): void {
    const respuesta = this.respuesta ?? {};
    const mensaje = '¿Confirmas que NO eres una Persona Expuesta Políticamente?';
    void this.paso(async () => {
      // An answer with a question was already confirmed in the dialog, so the second confirmation
      // is skipped.
      if (respuesta.pregunta || (await this.alertaProvider.confirmacion({ mensaje }))) {
        await this.guardar(respuesta);
      }
    });
  }

  private async guardar(respuesta: RespuestaPublica): Promise<void> {
    const { objgiroDto, remitente, camposNuevos: conPeps } = this;
    // Must come before the request is built, because solicitudPeps receives the giro and the
    // switch but not the answer.
    anotarPeps(remitente, respuesta);
    const solicitud = solicitudPeps(objgiroDto, conPeps);
    // With the switch on, nothing is sent here. The request waits under "objPeps", and conPeps
    // tells the next step which way was taken.
    if (conPeps) guardar(sessionStorage, 'objPeps', solicitud);
    else await this.remitentePepsGirosProviders.funGuardarPeps(solicitud);
    await seguirConRemitente(this, this.traspaso, { conPeps });
  }
}
