/*
 * Collects a Chance bet in a form, lets the back end check it, and opens the page that follows.
 * Choosing lotteries or a fixed value recalculates the amounts, while the number only decides
 * whether the bet can stay combined. `funContinuar` turns the page's fields into a `ChanceDto`,
 * `continuar` checks the minimum, `cotizar` runs the presale, and one of two routes opens the next
 * page. A `pierna` changes several steps: the mode comes from `codigoProducto`, the total counts
 * one lottery, a minimum applies, and leaving needs a confirmation.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Id } from 'src/nucleo/contex';
import { OpcionesAlerta, OpcionesPregunta } from 'src/services/alerta';
import { RespuestaChance, textosAmigo } from 'src/services/apuestas/apuestas';
import { ChanceProvider } from 'src/services/apuestas/chance';
import {
  ChanceDto,
  Loteria,
  ValorFijo,
  VentaCruzada,
} from 'src/services/apuestas/juegos-registros';
import { PaginaModos } from 'src/services/apuestas/pagina-modos';
import { Pierna } from 'src/services/apuestas/piernas';
import { preventaChance } from 'src/services/apuestas/solicitud-chance';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { precioDe } from 'src/services/precio';
import {
  avisoDePrecio,
  calcularImportes,
  crearChance,
  sePuedeCombinar,
  textosDePierna,
} from './apuesta';

const SIN_CHANCE = 'El chance que acompaña tu apuesta no está disponible donde te encuentras.';

/** The form for a Chance bet: for the customer, for a friend, or together with an incentive game. */
@Component({
  selector: 'page-chance',
  imports: [FORMULARIO, IonSegment, IonSegmentButton],
  templateUrl: './chance.html',
})
export class ChancePage extends PaginaModos implements OnInit {
  private readonly chanceProvider = inject(ChanceProvider);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  override readonly juego = { ruta: 'chance' };
  /**
   * The answer of the opening request overwrites this input in `funCargarDatos`.
   */
  @Input() esEjeCafetero = false;
  /** Lets the customer bet for a friend. */
  @Input() chanceTerceroToggle = false;
  @Input() ventaCruzada?: VentaCruzada;

  // Set by an incentive game: its own bet, and the rules for the Chance bet.
  @Input() pierna?: Pierna;
  @Input() valorMinimo: string | number = '';
  @Input() codigoProducto: Id = '';

  varLoterias: Loteria[] = [];
  varNumero = '';
  varValorFormato = '';
  varObjValor?: ValorFijo;
  varTotalFormato = '';
  esCombinadoDataCenter = false;
  apuestaAmigo = false;

  textosAmigo = textosAmigo({});
  /** An explanation of combined bets. */
  mensaje = '';
  readonly importeDe = ({ valor }: ValorFijo) => formatearNumeroMoneda(valor);
  /**
   * Starts with the built-in texts, so the messages work before the configured ones arrive or if
   * loading them fails.
   */
  private textosPierna = textosDePierna();

  get puedeSerCombinado(): boolean {
    return sePuedeCombinar(this.varNumero);
  }

  ngOnInit(): void {
    if (this.pierna) this.varValorFormato = formatearNumeroMoneda(this.valorMinimo);
    // The calling page may pass modes that are only sold with another game. The list is loaded again, because
    // only the answer of the opening request marks them.
    this.listadoSubProductos = undefined;
  }

  /** Also runs when the customer returns from updating their personal data. */
  async ionViewWillEnter(): Promise<void> {
    // Not awaited, so the form can open while these texts are still loading.
    void this.cargarTextosPierna();
    // A loaded list is kept on later entries. Without an answer `funCargarDatos` doesn't run, so
    // the next entry requests the list again.
    if (this.listadoSubProductos) return;
    const respuesta = await this.abrirPantalla();
    if (respuesta) this.funCargarDatos(respuesta);
  }

  protected override async cargarTextos(): Promise<void> {
    this.mensaje = (await this.mensajes.textosOpcionales({ nota: 98 })).nota.mensaje;
  }

  protected override vaciar(): void {
    this.varLoterias = [];
    this.varObjValor = undefined;
    // An empty number also switches the combined bet off, because it has neither three nor four
    // digits.
    this.funCambiaNumero('');
    // With an incentive game the amount stays, because `ngOnInit` filled it from `valorMinimo`.
    if (!this.pierna) this.varValorFormato = '';
    // Must come after the fields are emptied, because the total is derived from them. With an
    // offer, its fixed total is filled in again.
    this.funCalculaTotal();
  }

  funEligeLoterias(elegidas: Loteria | readonly Loteria[]): void {
    // Accepts one lottery or a list, and stores a new array in both cases.
    this.varLoterias = [elegidas].flat();
    this.funCalculaTotal();
  }

  funCambiaNumero(numero: string): void {
    this.varNumero = numero;
    // This can only switch the option off. Going from 123 to 12 clears it, and typing 123 again
    // doesn't bring it back.
    this.esCombinadoDataCenter &&= this.puedeSerCombinado;
  }

  funSelectValor({ valor }: ValorFijo): void {
    this.varValorFormato = formatearNumeroMoneda(valor);
    this.funCalculaTotal();
  }

  funCalculaTotal(): void {
    // An incentive game counts as one lottery whatever is chosen, so without an offer the total
    // equals the amount entered.
    const cantLoterias = this.pierna ? 1 : this.varLoterias.length;
    // The page itself serves as the `Importes` argument, and the result is written back to
    // `varValorFormato` and `varTotalFormato`.
    Object.assign(this, calcularImportes(this, cantLoterias, this.ventaCruzada));
  }

  funContinuar(): void {
    const { varChance, detalle } = this;
    if (!varChance || !detalle) return;
    // The bet is built when the step runs, from the page's current fields.
    void this.paso(() => this.continuar(crearChance(varChance, detalle, this)));
  }

  async funGoBack(): Promise<void> {
    const { mensaje } = this.textosPierna.cancelar;
    // Without an incentive game the page leaves at once. With one, the customer must confirm
    // first.
    if (!this.pierna || (await this.preguntar({ mensaje }))) void this.navCtrl.popToRoot();
  }

  private funCargarDatos(respuesta: RespuestaChance): void {
    this.esEjeCafetero = respuesta.esEjeCafetero === 'S';
    this.textosAmigo = textosAmigo(respuesta);
    const modos = respuesta.listadoSubProductos ?? [];
    if (!this.pierna) {
      // Modes marked as incentives are only sold with another game, so the plain form hides them.
      this.listadoSubProductos = modos.filter(({ es_incentivo }) => es_incentivo !== 'S');
      return;
    }
    const codigo = String(this.codigoProducto);
    // Both codes are compared as text, so the number 12 matches the string "12".
    this.listadoSubProductos = modos.filter((modo) => String(modo.codigoColaborador) === codigo);
    // If several modes share the code, the last one is used. Without a match the customer gets a
    // notice, and `alInicio` is passed as the action for leaving it.
    const modo = this.listadoSubProductos.at(-1);
    if (modo) this.funHabilitarLoterias(modo, true);
    else this.avisar({ mensaje: SIN_CHANCE, alIrse: this.alInicio });
  }

  private async cargarTextosPierna(): Promise<void> {
    if (!this.pierna) return;
    try {
      this.textosPierna = textosDePierna(await this.mensajes.textos(this.pierna.juego.textos));
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }

  private avisar(opciones: OpcionesAlerta): void {
    void this.alertaProvider.informacion(opciones);
  }

  private async continuar(chanceDto: ChanceDto): Promise<void> {
    const minimo = this.pierna ? Number(this.valorMinimo) : 0;
    // `valor` is the amount for each lottery, not the total. With a minimum of 2000, a bet of 1500
    // shows "El valor mínimo es $2000." and no presale request is sent.
    if (chanceDto.valor < minimo) {
      return this.avisar({ mensaje: `${this.textosPierna.minimo.mensaje}${this.valorMinimo}.` });
    }
    // If a check in here rejects, the error leaves this method and no further page opens.
    const precioPierna = await this.cotizar(chanceDto);
    await (this.pierna
      ? this.irAResumenPierna(this.pierna, precioPierna, chanceDto)
      : this.irAResumen(chanceDto));
  }

  /** Lets the back end check the bet. Returns the price of the incentive game's part. */
  private async cotizar(chance: ChanceDto): Promise<number> {
    // The Chance bet is checked alone first, and its total is needed below to separate the two
    // prices.
    const sola = preventaChance(chance, this.pierna, false);
    await this.commonVxclientProvider.funValidarPreventa({
      valorTransaccion: sola.valorTotal,
      subProductoId: sola.subproductoId,
      esVentaCruzada: this.ventaCruzada?.esVentaCruzada ?? 'N',
    });
    await this.chanceProvider.funRealizarPreventa(sola);
    // `continuar` ignores this 0, because only the incentive route uses the price.
    if (!this.pierna) return 0;
    const juntas = await this.chanceProvider.funRealizarPreventa(
      preventaChance(chance, this.pierna),
    );
    // The answer prices both bets together, so the Chance part is subtracted: 3500 together minus
    // 2000 alone leaves 1500 for the incentive game.
    return precioDe(juntas.valor) - sola.valorTotal;
  }

  private irAResumen(chanceDto: ChanceDto): Promise<boolean> {
    const mensajes = this.textosAmigo;
    // A bet for a friend first goes to the page for the bettor's data, which receives all the
    // friend texts. The summary needs only `mensaje1`.
    return this.apuestaAmigo
      ? this.navCtrl.push('DatosApostadorPage', { chanceDto, mensajes })
      : this.navCtrl.push('ResumenChancePage', {
          chanceDto,
          mensajeAmigoGanador: mensajes.mensaje1,
        });
  }

  /**
   * Opens the summary of both bets. If the price of the incentive game differs from the amount that the
   * customer entered, the customer must accept it first.
   */
  private async irAResumenPierna(
    pierna: Pierna,
    precio: number,
    chanceDto: ChanceDto,
  ): Promise<void> {
    const { juego, apuesta } = pierna;
    const aviso = avisoDePrecio(apuesta.valor, precio, this.textosPierna);
    if (aviso && !(await this.preguntar({ titulo: 'IMPORTANTE', mensaje: aviso }))) {
      // Declining the new price abandons the whole purchase and doesn't return to the form.
      return void this.navCtrl.popToRoot();
    }
    // The price goes into copies, so `pierna` keeps the amount the customer entered and a second
    // attempt compares against it again.
    await this.navCtrl.push(juego.resumen, {
      chanceDto,
      pierna: { ...pierna, apuesta: { ...apuesta, valor: precio } },
    });
  }

  private preguntar(opciones: OpcionesPregunta): Promise<boolean> {
    return this.alertaProvider.confirmacion({
      ...opciones,
      textoBotonOk: 'ACEPTAR',
      textoBotonCancel: 'Cancelar',
    });
  }
}
