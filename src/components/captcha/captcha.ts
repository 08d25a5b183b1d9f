/*
 * Draws a random text on a canvas and tells the parent whether the customer typed it correctly.
 * `funGenerateCaptcha` stores the text in `txtCaptcha` and draws it, first when the view is ready
 * and then after each check. `funValidCaptcha` compares that stored text with `txtInput` and emits
 * the result.
 */
import {
  AfterViewInit,
  Component,
  ElementRef,
  EventEmitter,
  Output,
  ViewChild,
} from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { checkboxOutline, refreshOutline } from 'ionicons/icons';

/** Leaves out characters that look alike, such as "0" and "O". */
const ALFABETO = 'abcdefghijkmnpqrtuvwxyzABCDEFGHIJKLMNPQRTUVWXYZ2346789';
const ESPERA = 2000;

/** A captcha that the app itself draws and checks. */
@Component({
  selector: 'kx-captcha',
  imports: [FormsModule, IonButton, IonIcon, IonSpinner],
  templateUrl: './captcha.html',
})
export class CaptchaComponent implements AfterViewInit {
  @Output() readonly validCaptcha = new EventEmitter<boolean>();
  /** The text field has gained or lost the focus, so the phone's keyboard opens or closes. */
  @Output() readonly focusedPadre = new EventEmitter<void>();
  @ViewChild('lienzo') private lienzo!: ElementRef<HTMLCanvasElement>;

  readonly iconoOtro = refreshOutline;
  readonly iconoComprobar = checkboxOutline;
  readonly longText = 5;
  readonly canvasWidth = 170;
  readonly cancasHeight = 40;

  txtCaptcha = '';
  txtInput = '';
  /** False after a wrong answer. */
  colorBackground = true;
  viewCheck = false;
  viewSpinner = false;
  viewCaptcha = false;

  /**
   * The first drawing needs the canvas, which the view query provides only now.
   */
  ngAfterViewInit(): void {
    this.funGenerateCaptcha();
  }

  funViewCaptcha(): void {
    // The spinner shows only if the box is ticked. The timer then clears both flags and reveals
    // the captcha.
    this.viewSpinner = this.viewCheck;
    setTimeout(() => {
      this.viewCheck = false;
      this.viewSpinner = false;
      this.viewCaptcha = true;
    }, ESPERA);
  }

  funGenerateCaptcha(): void {
    this.txtCaptcha = this.funGenerateTextCaptcha();
    this.funGenerateCanvas(this.txtCaptcha);
  }

  funGenerateTextCaptcha(): string {
    // The index runs from 0 to 53 for the 54 characters. A random 0.5 gives 27, which is "E".
    const caracter = () => ALFABETO[Math.floor(Math.random() * ALFABETO.length)];
    return Array.from({ length: this.longText }, caracter).join('');
  }

  funGenerateCanvas(texto: string): void {
    const dibujo = this.lienzo.nativeElement.getContext('2d');
    if (!dibujo) return;
    const { canvasWidth: ancho, cancasHeight: alto } = this;

    // Set again each time, because the previous drawing left the fill blue. The rectangle paints
    // over the old text.
    dibujo.fillStyle = 'whitesmoke';
    dibujo.fillRect(0, 0, ancho, alto);

    dibujo.setLineDash([7, 10]);
    dibujo.lineDashOffset = 5;
    // Starts an empty path. Otherwise `stroke` would draw the lines of earlier captchas again.
    dibujo.beginPath();
    for (let i = 0; i < ancho; i++) {
      // Joins the top edge to the left edge: for `i` = 10, from (50, 0) to (0, 50). The result is
      // a set of parallel diagonals.
      dibujo.moveTo(5 * i, 0);
      dibujo.lineTo(0, 5 * i);
    }
    dibujo.stroke();

    dibujo.font = 'bold 30px Verdana, sans-serif';
    dibujo.textAlign = 'center';
    dibujo.shadowOffsetX = -2;
    dibujo.shadowOffsetY = 2;
    dibujo.shadowBlur = 5;
    dibujo.shadowColor = '#777';
    dibujo.fillStyle = 'blue';
    dibujo.fillText(texto, ancho / 2, (alto * 2) / 3);
  }

  /** Each answer, right or wrong, is followed by a new captcha. */
  funValidCaptcha(): void {
    // Compared before the next line replaces `txtCaptcha`. Case and spaces count.
    const acierto = this.txtInput === this.txtCaptcha;
    this.funGenerateCaptcha();
    this.txtInput = '';
    this.colorBackground = acierto;
    this.validCaptcha.emit(acierto);
  }

  focused(): void {
    this.focusedPadre.emit();
  }
}
