import { Component, Directive, inject, Input, OnInit } from '@angular/core';
import { LogopagesComponent } from 'src/components/logos/logos';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { contex, write } from 'src/nucleo/contex';
import { RelojErrado, SinRespuesta } from 'src/plataforma/servicio-firmado';
import { hayPuente } from 'src/plataforma/telefono';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { CaminoFacial, Encargo } from 'src/services/reconocimiento-facial/caminos';
import { EnrolamientoProvider } from 'src/services/reconocimiento-facial/enrolamiento';
import {
  continuar,
  DatosEnrolamiento,
  Persistir,
  repetir,
} from 'src/services/reconocimiento-facial/persistir';
import { RostroProvider } from 'src/services/reconocimiento-facial/rostro';

const SIN_CONEXION =
  'No pudimos revisar tu foto por un problema de conexión. Por favor intenta de nuevo.';
const RELOJ_ERRADO =
  'No pudimos revisar tu foto. Por favor revisa la fecha y la hora de tu dispositivo e intenta de nuevo.';

/** The parts of a text. Every second part is bold. */
export type Mensaje = readonly string[];

/** The template of every page that extends `ValidacionFoto`. */
@Component({
  selector: 'kx-validacion-foto',
  imports: [LogopagesComponent, PaginaComponent],
  templateUrl: './validacion-foto.html',
  styleUrl: './validacion-foto.scss',
  host: { class: 'con-pie' },
})
export class ValidacionFotoComponent {
  @Input({ required: true }) pagina!: ValidacionFoto;
}

/**
 * The base class for checking a photo of a face check. It then continues with the next photo, or ends the
 * check. A page adds what happens after the last photo and shows `<kx-validacion-foto [pagina]="this" />`.
 */
@Directive()
export abstract class ValidacionFoto extends PaginaBase implements OnInit {
  static readonly necesita = ['foto', 'persistir', 'dataEnrolamientoUsuario'];
  private readonly commonVxClient = inject(CommonVxclientProvider);
  private readonly enrolamientoProvider = inject(EnrolamientoProvider);
  private readonly rostroProvider = inject(RostroProvider);
  protected abstract readonly camino: CaminoFacial;
  abstract dataEnrolamientoUsuario: DatosEnrolamiento;

  @Input() foto!: string;
  @Input() persistir!: Persistir;
  @Input() encargo?: Encargo;

  readonly enTelefono = hayPuente();
  mensaje: Mensaje = ['Por favor espera...'];
  /** Empty while the photo is being checked. */
  boton = '';
  protected respuestaAmazon?: string;
  private alPulsar: () => Promise<unknown> = () => Promise.resolve();

  abstract get conCancelar(): boolean;
  abstract funGoBack(): void;
  /** Runs when the last photo has passed, and offers a button to finish the check. */
  protected abstract alPasar(): Promise<unknown>;

  ngOnInit(): void {
    void this.intentar(() => this.juzgar());
  }

  funSeguir(): void {
    void this.paso(this.alPulsar, { aviso: this.camino.aviso });
  }

  protected get enrolado(): boolean {
    return this.dataEnrolamientoUsuario.enrolamientoUsuario.existeEnrolamiento;
  }

  /** The photo of the person who must be in the new photo. */
  protected get fotoComparacion(): string | null {
    return this.persistir.fotoComparacion;
  }

  protected get tomas(): number {
    return this.enrolado ? 1 : this.camino.tomas;
  }

  protected ofrecer(boton: string, mensaje: Mensaje, alPulsar: () => Promise<unknown>): void {
    this.boton = boton;
    this.mensaje = mensaje;
    this.alPulsar = alPulsar;
  }

  /** The photo only counts as the customer's after the back end has accepted it. */
  protected async enrolar(): Promise<string> {
    const fotoEnrolamiento = this.persistir.primeraFoto ?? this.foto;
    await this.enrolamientoProvider.funEnrolamientoUsuario({ fotoEnrolamiento });
    const { enrolamientoUsuario } = this.dataEnrolamientoUsuario;
    Object.assign(enrolamientoUsuario, { existeEnrolamiento: true, fotoEnrolamiento });
    this.funIntentosFallidosAmazon(0);
    return fotoEnrolamiento;
  }

  private async juzgar(): Promise<void> {
    try {
      await this.funDetectCompareFace();
    } catch (fallo) {
      if (!(fallo instanceof SinRespuesta)) throw fallo;
      // Without an answer of the face service, the photo doesn't count as a failed attempt.
      const mensaje = fallo instanceof RelojErrado ? RELOJ_ERRADO : SIN_CONEXION;
      this.ofrecer('Repetir', [mensaje], () => this.tomarOtra(this.persistir));
    }
  }

  private async funDetectCompareFace(): Promise<void> {
    const { foto, persistir, camino } = this;
    const { parametrosIniciales, posicionValidacionAplicar, numeroValidacionActual } = persistir;
    const reparo = await this.rostroProvider.funDetectFace(
      foto,
      posicionValidacionAplicar,
      parametrosIniciales,
    );
    if (reparo) return this.ofrecerRepetir(reparo);
    this.mensaje = ['Rostro capturado. Por favor espera'];
    const { fotoComparacion } = this;
    if (fotoComparacion) {
      this.respuestaAmazon = await this.rostroProvider.funCompareFaces(
        fotoComparacion,
        foto,
        parametrosIniciales,
      );
    }
    // The photo fails if it shows another person. It also fails if the customer is enrolled but there is no
    // photo to compare with, because the app then can't tell who is in the new photo.
    if (!this.respuestaAmazon && (fotoComparacion || this.enrolado)) {
      return this.ofrecerRepetir(camino.distinto);
    }
    this.anotarFallidas(0);
    this.mensaje = [camino.correcto];
    if (numeroValidacionActual >= this.tomas) await this.alPasar();
    else this.ofrecer('Continuar', this.mensaje, () => this.funContinuar());
  }

  private ofrecerRepetir(reparo: string): void {
    this.anotarFallidas(this.persistir.contadorGestosFallidosTotal + 1);
    this.ofrecer('Repetir', [reparo], () => this.funRepetir());
    // After the last attempt, the customer is blocked at once. If the block waited for the button, the
    // customer could avoid it by going back.
    if (!repetir(this.persistir)) this.funSeguir();
  }

  private anotarFallidas(cuantas: number): void {
    const paso = this.persistir.numeroValidacionActual;
    write('fotosFallidas', { ...contex.fotosFallidas, [paso]: cuantas });
  }

  private async funRepetir(): Promise<void> {
    const siguiente = repetir(this.persistir);
    if (!siguiente) return this.funAccesoBloqueadoAmazon();
    this.funIntentosFallidosAmazon(siguiente.contadorGestosFallidosTotal);
    await this.tomarOtra(siguiente);
  }

  private async funContinuar(): Promise<void> {
    this.funIntentosFallidosAmazon(0);
    await this.tomarOtra(continuar(this.persistir, this.foto, contex.fotosFallidas));
  }

  private async tomarOtra(persistir: Persistir): Promise<void> {
    const { dataEnrolamientoUsuario, encargo, enTelefono } = this;
    const { telefono, navegador } = this.camino.captura;
    await this.navCtrl.push(enTelefono ? telefono : navegador, {
      persistir,
      dataEnrolamientoUsuario,
      encargo,
    });
  }

  private funIntentosFallidosAmazon(numeroIntentos: number): void {
    const solicitud = { numeroIntentos, bloqueoAccesoAmazon: 'N' } as const;
    void this.intentar(() => this.commonVxClient.funActualizaControlAmazon(solicitud), {
      aviso: this.camino.aviso,
    });
  }

  private async funAccesoBloqueadoAmazon(): Promise<void> {
    const { parametrosIniciales, contadorGestosFallidosTotal: numeroIntentos } = this.persistir;
    // The instructions page shares this object. With this value it starts no new check, even if the request
    // below fails.
    parametrosIniciales.bloqueoAccesoAmazon = true;
    const salir = () => void this.navCtrl.setRoot('InicioPage');
    try {
      const solicitud = { numeroIntentos, bloqueoAccesoAmazon: 'S' } as const;
      await this.commonVxClient.funActualizaControlAmazon(solicitud);
    } catch (fallo) {
      const alCerrar = this.camino.saleSinBloqueo ? salir : undefined;
      return this.mostrarFallo(fallo, { aviso: 'error', alCerrar });
    }
    write('fotosFallidas', {});
    void this.alertaProvider.alerta({
      mensaje: 'Tu usuario ha sido bloqueado por intentos fallidos al tomar la foto.',
      alIrse: salir,
    });
  }
}
