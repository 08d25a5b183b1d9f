import {
  Component,
  Directive,
  ElementRef,
  HostListener,
  inject,
  Input,
  OnDestroy,
  ViewChild,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { Camara, CamaraNavegador, revelar } from 'src/plataforma/camara';
import { Pilas } from 'src/plataforma/navegacion';
import { hayPuente } from 'src/plataforma/telefono';
import { PaginaBase } from 'src/services/pagina-base';
import { CaminoFacial, Encargo } from 'src/services/reconocimiento-facial/caminos';
import {
  DatosEnrolamiento,
  medidasDe,
  mensajeDe,
  Persistir,
} from 'src/services/reconocimiento-facial/persistir';

const SEGUNDO = 1000;

/** The template of every page that extends `CapturaFoto`. */
@Component({
  selector: 'kx-captura-foto',
  imports: [IonContent],
  templateUrl: './captura-foto.html',
  styleUrl: './captura-foto.scss',
  host: { class: 'con-pie' },
})
export class CapturaFotoComponent {
  @Input({ required: true }) pagina!: CapturaFoto;
  /** Missing on a phone, where the camera's picture is behind the page. */
  @ViewChild('video') readonly video?: ElementRef<HTMLVideoElement>;
}

/**
 * The base class for taking a photo of the customer's face. It asks for a pose, counts down, takes the photo
 * and opens the page that checks it. A page adds its `camino` and shows `<kx-captura-foto [pagina]="this"
 * />`.
 */
@Directive()
export abstract class CapturaFoto extends PaginaBase implements OnDestroy {
  static readonly necesita = ['persistir', 'dataEnrolamientoUsuario'];
  private readonly elemento: Element = inject(ElementRef).nativeElement;
  private readonly pilas = inject(Pilas);
  protected abstract readonly camino: CaminoFacial;

  @Input() persistir!: Persistir;
  @Input() dataEnrolamientoUsuario!: DatosEnrolamiento;
  @Input() encargo?: Encargo;
  @ViewChild(CapturaFotoComponent) private vista!: CapturaFotoComponent;

  readonly enTelefono = hayPuente();
  /** `undefined` until the camera is running. */
  segundos?: number;
  private camara?: Camara;
  /**
   * Identifies the current attempt to take a photo. If `toma` changes during an attempt, the customer has
   * left the page or the app, or a new attempt has started. The old photo is then discarded.
   */
  private toma?: object;
  private entregada = false;
  private interrumpida = false;

  get mensaje(): string {
    return mensajeDe(this.persistir);
  }

  /** The customer can't come back to this page after the photo. Going back leads to the instructions. */
  override puedeEntrar(): boolean {
    if (this.entregada) void this.navCtrl.popToPage(this.camino.instrucciones);
    return !this.entregada;
  }

  ionViewDidEnter(): void {
    void this.tomarFoto();
  }

  ionViewWillLeave(): void {
    this.apagar();
  }

  ngOnDestroy(): void {
    this.apagar();
  }

  /**
   * A phone takes the camera away from an app in the background, and the photo would never arrive. The app
   * takes a new one when the customer returns.
   */
  @HostListener('document:visibilitychange')
  alCambiarDeApp(): void {
    if (!document.hidden) {
      if (this.interrumpida) void this.tomarFoto();
      return;
    }
    this.interrumpida = !!this.toma && !this.entregada;
    if (this.interrumpida) this.apagar();
  }

  private async tomarFoto(): Promise<void> {
    this.apagar();
    this.segundos = undefined;
    const toma = (this.toma = {});
    const sigue = () => this.toma === toma;
    try {
      const camara = await this.abrirCamara();
      // The customer may have left the page in the meantime.
      if (!sigue()) return;
      this.camara = camara;
      await camara.encender();
      if (!sigue()) return;
      const { biometriaFotoTemporizador } = this.persistir.parametrosIniciales;
      this.segundos = Number(biometriaFotoTemporizador) || 0;
      do {
        await new Promise((seguir) => setTimeout(seguir, SEGUNDO));
        if (!sigue()) return;
        if (!this.tapada) this.segundos = Math.max(this.segundos - 1, 0);
      } while (this.segundos || this.tapada);
      const foto = revelar(await camara.tomar(), ...medidasDe(this.persistir, this.enTelefono));
      if (sigue()) await this.entregar(foto);
    } catch {
      if (sigue()) this.rendirse();
    }
  }

  /**
   * The countdown waits while a modal or another page covers this one, because the customer can't see the
   * instructions for the photo.
   */
  private get tapada(): boolean {
    return this.pilas.autores().some((otra) => otra !== this.elemento);
  }

  private async abrirCamara(): Promise<Camara> {
    const { video } = this.vista;
    if (video) return new CamaraNavegador(video.nativeElement);
    const { CamaraTelefono } = await import('src/plataforma/camara-telefono');
    return new CamaraTelefono();
  }

  private async entregar(foto: string): Promise<void> {
    const { persistir, dataEnrolamientoUsuario, encargo } = this;
    this.entregada = true;
    const parametros = { foto, persistir, dataEnrolamientoUsuario, encargo };
    if (await this.navCtrl.push(this.camino.validacion, parametros)) return;
    void this.navCtrl.pop();
  }

  private rendirse(): void {
    this.apagar();
    const alPrincipio = this.camino.sinCamaraAlPrincipio && !this.enTelefono;
    void this.alertaProvider.error({
      mensaje: this.enTelefono
        ? 'No pudimos abrir la cámara. Por favor vuelve a intentar en unos minutos.'
        : 'Por favor conecte su Cámara Web.',
      alIrse: () =>
        void (alPrincipio ? this.navCtrl.popAlPrincipioDelCamino() : this.navCtrl.pop()),
    });
  }

  private apagar(): void {
    this.toma = undefined;
    this.camara?.apagar();
  }
}
