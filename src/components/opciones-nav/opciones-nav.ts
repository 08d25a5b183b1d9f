/*
 * Opens whatever belongs to the menu option that the customer taps. A tap runs the first step
 * listed for its route in `antes`, if there is one, and goes on only if that returns true. It then
 * needs the customer's place, and finally opens a submenu, follows the entry in `caminos`, or
 * pushes the route as a page. The Orbela steps share one `CaminoOrbela`, which remembers that the
 * terms have been accepted.
 */
import { Component, inject, Input } from '@angular/core';
import ajustes from 'ajustes';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { contex } from 'src/nucleo/contex';
import { abrirPaginaWeb } from 'src/plataforma/navegador-interno';
import { esNavegadorDeEscritorio } from 'src/plataforma/telefono';
import { OpcionesAyuda } from 'src/services/alerta';
import { Aperturas } from 'src/services/aperturas';
import { AperturaJuegos } from 'src/services/apuestas/apertura-juegos';
import { ApuestasProvider } from 'src/services/apuestas/apuestas';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { formatearSaldo, reemplazarCaracter } from 'src/services/formatos';
import { Lugar } from 'src/services/georreferenciacion';
import { OpcionNav } from 'src/services/inicio/tabs';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { EstadoRetiro, GiroRetira } from 'src/services/retiros/giro-retira';
import { Saldo } from 'src/services/saldo';
import { comoTexto, textoConEnlace } from 'src/services/textos-html';
import { CaminoOrbela } from './camino-orbela';

/**
 * Placeholder for the amount, both in the text from the back end and in the default below.
 */
const VALOR = '{VALOR}';
const RETIRADO = `Tu retiro de ${VALOR} ya fue entregado.`;
const RETIRADO_SIN_VALOR = 'Tu retiro ya fue entregado.';

/**
 * The menu of the home page and of its categories. The options come from the back end, and the pages remove
 * those that the customer can't use.
 */
@Component({
  selector: 'modulo-opciones-nav',
  imports: [AyudaComponent, SinDatosComponent],
  templateUrl: './opciones-nav.html',
  providers: [CaminoOrbela],
})
export class ModuloOpcionesNavComponent extends PaginaBase {
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly giroRetira = inject(GiroRetira);
  private readonly juegos = inject(AperturaJuegos);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly orbela = inject(CaminoOrbela);
  private readonly recargaSaldo = inject(RecargaSaldo);
  private readonly saldo = inject(Saldo);

  @Input() etiquetaOpciones = '';
  @Input() opcionesNav: OpcionNav[] = [];
  /** The notice that the help button opens. Without it, there is no help button. */
  @Input() helpObject?: OpcionesAyuda;

  /**
   * The first step of some options. It returns false if it has opened a page itself, or if the customer can't
   * continue.
   */
  private readonly antes: Record<string, () => Promise<boolean>> = {
    MonevoPage: () => this.revisarMonevo(),
    OrbelaPage: () => this.revisarOrbela(),
    // The result false ends the tap, so `seguir` doesn't push this route as well.
    RecargaSaldoPage: () => this.recargaSaldo.abrir(this).then(() => false),
    RemitenteGirosPage: () => this.revisarDatos(194, () => this.navCtrl.setRoot('InicioPage')),
    // Runs before the place is requested, so tracking a giro doesn't depend on it.
    YaLlegoMiGiroPage: () => abrirPaginaWeb(ajustes.RASTREO_GIROS_URL).then(() => false),
  };

  /** Pages that need more than a `push` to open. */
  private readonly caminos: Record<string, (lugar: Lugar) => Promise<void>> = {
    ChancePage: (lugar) => this.juegos.abrir(this, 'ChancePage', lugar),
    DondeEstamosPage: () => this.funIrADondeEstamos(),
    LoteriaPage: (lugar) => this.irALoteria(lugar),
    LumichancePage: (lugar) => this.juegos.abrir(this, 'LumichancePage', lugar),
    // Reached only after `revisarOrbela` has returned true. `abrir` doesn't check the terms
    // itself.
    OrbelaPage: (lugar) => this.orbela.abrir(this, lugar),
    TransaccionRetirosPage: () => this.irARetiros(),
    VirenoPage: (lugar) => this.juegos.abrir(this, 'VirenoPage', lugar),
  };

  funGotoOpcion(opcion: OpcionNav): void {
    void this.paso(() => this.seguir(opcion));
  }

  /**
   * The order matters: a first step that returns false ends the tap before the place is requested,
   * and the place is needed for all that follows.
   */
  private async seguir(opcion: OpcionNav): Promise<void> {
    const { pantallaRuta: ruta, pantallaNombre: nombre = '' } = opcion;
    const opciones = opcion.opcionesHijas ?? [];
    if (this.antes[ruta] && !(await this.antes[ruta]())) return;
    const lugar = await this.aperturas.lugar(this);
    // Without a place nothing opens, not even a submenu or a page that doesn't use the place, such
    // as DondeEstamosPage.
    if (!lugar) return;

    // Child options take precedence: an option that has them opens the submenu even if its route
    // is also in `caminos`.
    if (opciones.length) return void this.navCtrl.push('SubmenuPage', { opciones, titulo: nombre });
    if (this.caminos[ruta]) return this.caminos[ruta](lugar);
    // Without a list of operators, these pages load it themselves.
    const sinOperadores = nombre === 'Minutos' || nombre === 'Paquetes';
    void this.navCtrl.push(
      ruta,
      sinOperadores ? { objOperadores: {}, varSaldo: contex.saldo_actual } : undefined,
    );
  }

  private async revisarMonevo(): Promise<boolean> {
    return esNavegadorDeEscritorio() ? this.avisarSoloEnCelular(176) : this.revisarDatos(193);
  }

  /**
   * While the terms are missing this returns false, and `CaminoOrbela` opens the game itself once
   * the customer accepts them.
   */
  private async revisarOrbela(): Promise<boolean> {
    return esNavegadorDeEscritorio() ? this.avisarSoloEnCelular(202) : this.orbela.revisar(this);
  }

  /**
   * The result is false even if the text can't be loaded. The option then stays closed without a
   * notice.
   */
  private async avisarSoloEnCelular(numero: number): Promise<boolean> {
    const textos = await this.mensajes.textos({ aviso: numero }).catch(() => undefined);
    if (textos) {
      const mensaje = textoConEnlace(textos.aviso.mensajeEspecial, textos.aviso);
      void this.alertaProvider.informacion({ mensaje });
    }
    return false;
  }

  /**
   * Returns true if the customer's data need no update. The question is loaded first, so that it
   * is ready if the check asks for one.
   */
  private async revisarDatos(numero: number, alCancelar?: () => unknown): Promise<boolean> {
    let mensaje = '';
    try {
      mensaje = (await this.mensajes.textosGiros({ pregunta: numero })).pregunta.mensaje;
    } catch (fallo) {
      // A missing question doesn't end the method. The check below still decides, and the customer
      // would be asked with an empty message.
      this.mostrarFallo(fallo);
    }
    try {
      const { actualizarDatos } = await this.giroRetira.funValidaActualizaDatosGiros();
      // Not awaited: the tap ends with false while the question is still open.
      if (actualizarDatos) void this.pedirActualizarDatos(mensaje, alCancelar);
      return !actualizarDatos;
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
  }

  private irALoteria(lugar: Lugar): Promise<void> {
    // The page is pushed only after the back end has accepted the request. A failure goes to
    // `intentar` with the title below.
    const entrar = async () => {
      await this.apuestasProvider.funAbrirPantallaLoteria(lugar);
      void this.navCtrl.push('LoteriaPage');
    };
    return this.intentar(entrar, { titulo: 'LO SENTIMOS' });
  }

  private funIrADondeEstamos(): Promise<void> {
    return this.dondeEstamosProvider.abrirMapa(this.navCtrl);
  }

  /**
   * The first flag that is "S" wins: if `panRetira` and `panRetiraPen` both are, the withdrawal
   * page opens. A failed request isn't caught here, so it reaches the caller of `seguir`.
   */
  private async irARetiros(): Promise<void> {
    const estado = await this.giroRetira.funRetiroProvider();
    if (estado.panRetira === 'S') {
      void this.navCtrl.push('TransaccionRetirosPage');
    } else if (estado.panRetiraPen === 'S') {
      const origen = 'ModuloOpcionesNavComponent';
      void this.navCtrl.push('GiroRetiroPendientePage', { origen });
    } else if (estado.panModal === 'S') {
      this.funIrAModalUQX(estado);
    } else {
      void this.alertaProvider.informacion({});
    }
  }

  /** The customer has collected the cash. Below the notice, the home page shows the new balance. */
  private funIrAModalUQX({ saldoActual, valorRetiro, mensajeUno, mensajeDos }: EstadoRetiro): void {
    // Must come before the home page opens, which shows this balance.
    this.saldo.anotar(saldoActual);
    const valor = formatearSaldo(valorRetiro);
    // An empty `mensajeUno` falls back to the default, so both texts get the amount in the same
    // way. With "20.000" the default reads "Tu retiro de 20.000 ya fue entregado." If the amount
    // is empty, a text with the placeholder gives way to the sentence without an amount.
    const texto = mensajeUno || RETIRADO;
    void this.alertaProvider.finalizarUQX({
      icono: 'assets/iconos/menu/icono_retira.png',
      mensaje1:
        !valor && texto.includes(VALOR)
          ? RETIRADO_SIN_VALOR
          : reemplazarCaracter(texto, VALOR, comoTexto(valor)),
      mensaje2: mensajeDos,
    });
    void this.navCtrl.setRoot('InicioPage');
  }
}
