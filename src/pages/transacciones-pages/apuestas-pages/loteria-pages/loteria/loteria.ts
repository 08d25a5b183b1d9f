import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { repeatOutline, searchOutline } from 'ionicons/icons';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { contex } from 'src/nucleo/contex';
import { Aperturas } from 'src/services/aperturas';
import { ApuestasProvider, LoteriaEnVenta } from 'src/services/apuestas/apuestas';
import { GuardiaJuegos } from 'src/services/apuestas/guardia-juegos';
import { Billete, LoteriaDto, LoteriaJugada, LoteriaProvider } from 'src/services/apuestas/loteria';
import { numeroConComas } from 'src/services/formatos';
import { Eslabon } from 'src/services/formularios/cascada';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { numeroDe, precioDe } from 'src/services/precio';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';

const CUALQUIERA = '%';

/** An option of the field for the number of fractions. */
interface Cantidad {
  fraccion: number;
}

/** A ticket on sale has at least one fraction, even if the back end doesn't say how many. */
const cantidadesDe = ({ numeroFracciones }: Billete): Cantidad[] =>
  Array.from({ length: numeroDe(numeroFracciones) ?? 1 }, (_, i) => ({ fraccion: i + 1 }));

/**
 * Lets the customer choose fractions of a lottery ticket: the lottery, a number that is still on sale, its
 * series, and how many fractions. If the customer changes a field, the fields after it are emptied. Only a
 * new series can keep the number of fractions.
 */
@Component({
  selector: 'page-loteria',
  imports: [AyudaComponent, FORMULARIO, IonButton, IonIcon],
  templateUrl: './loteria.html',
})
export class LoteriaPage extends PaginaBase {
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly guardia = inject(GuardiaJuegos);
  private readonly loteriaProvider = inject(LoteriaProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  listadoLoterias?: LoteriaEnVenta[];
  varLoteria?: LoteriaEnVenta;
  /** The provider's codes for the chosen lottery. The requests for tickets need them. */
  jugada?: LoteriaJugada;
  varNumeroApostado = '';
  /** The number whose tickets have been loaded. */
  private readonly numero = new Eslabon<string>();
  readonly billete = new Eslabon(this.numero, (numero) => this.buscarBilletes(numero));
  readonly cantidad = new Eslabon(this.billete, async (billete) => cantidadesDe(billete));
  valorFraccion?: number;

  private readonly jugadas = new UltimaPeticion();
  private readonly sorteos = new UltimaPeticion();
  private readonly valores = new UltimaPeticion();

  buscaTuNumero = '';
  readonly iconoBuscar = searchOutline;
  readonly iconoAzar = repeatOutline;

  get textoValor(): string {
    return numeroConComas(this.valorFraccion);
  }

  override puedeEntrar(): Promise<boolean> {
    return this.guardia.admite(this);
  }

  /** Also loads the lotteries when the customer returns from updating their personal data. */
  ionViewWillEnter(): void {
    void this.mensajes.textosOpcionales({ numero: 145 }).then(({ numero }) => {
      this.buscaTuNumero = numero.mensaje;
    });
    if (!this.listadoLoterias) void this.cargarLoterias();
  }

  funHabilitarSorteos(loteria: LoteriaEnVenta): void {
    this.varLoteria = loteria;
    this.jugada = undefined;
    this.sorteos.olvidar();
    this.funLimpiarFormulario('');
    const vendedor = {
      proveedorId: contex.colaborador_id,
      idLoteriaColaborador: loteria.idLoteriaColaborador,
    };
    const consulta = this.loteriaProvider.funConsultarDetalleSorteo(vendedor);
    const cargar = async () => {
      const detalle = await this.jugadas.esperar(consulta);
      if (!detalle) return;
      const { codigoServicio, codigoProducto } = detalle;
      this.jugada = { ...vendedor, codigoServicio, codigoProducto };
    };
    // Empties the field after a failed request, so that the customer can choose the same lottery again.
    void this.intentar(cargar, { enSeguida: () => (this.varLoteria = undefined) });
  }

  funLimpiarFormulario(numero: string): void {
    this.varNumeroApostado = numero;
    void this.numero.elegir(undefined);
    this.olvidarValor();
  }

  funBuscarNumero(): void {
    this.olvidarValor();
    void this.paso(() => this.numero.elegir(this.varNumeroApostado));
  }

  /** Shows some of the tickets on sale, with any number, for the customer to choose from. */
  funNumeroAleatorio(): void {
    const { jugada } = this;
    if (!jugada) return;
    void this.paso(async () => {
      const consultaBilletes = { ...jugada, numeroApostado: CUALQUIERA };
      const respuesta = await this.sorteos.esperar(
        this.loteriaProvider.consultarBilletes(consultaBilletes),
      );
      if (!respuesta) return;
      const escogido = await this.alertaProvider.confirmacionNumLoteria<Billete>({
        titulo: '¡Escoge de forma aleatoria tu número!',
        textoBotonOk: 'SELECCIONAR',
        textoBotonCancel: 'CERRAR',
        listadoNumeros: respuesta.listadoBilletes,
        consultaBilletes,
      });
      if (escogido) await this.ponerBillete(escogido);
    });
  }

  /** Selects a series. The chosen number of fractions stays if the new series has that many left. */
  async funBuscarFracciones(billete: Billete): Promise<void> {
    const antes = this.cantidad.elegida?.fraccion;
    this.olvidarValor();
    await this.billete.elegir(billete);
    const misma = this.cantidad.opciones.find(({ fraccion }) => fraccion === antes);
    if (misma) this.consultarValorFraccion(misma);
  }

  consultarValorFraccion(cantidad: Cantidad): void {
    void this.cantidad.elegir(cantidad);
    this.olvidarValor();
    const { jugada, varNumeroApostado: numeroApostado } = this;
    const billete = this.billete.elegida;
    if (!jugada || !billete) return;
    const consulta = this.loteriaProvider.consultarValorFraccion({
      ...jugada,
      numeroApostado,
      serie: billete.serie,
    });
    const cargar = async () => {
      const respuesta = await this.valores.esperar(consulta);
      if (respuesta) this.valorFraccion = precioDe(respuesta.valorFraccion);
    };
    // Empties the field if the price couldn't be loaded, so that the customer can choose the same option
    // again.
    const enSeguida = () => void this.cantidad.elegir(undefined);
    void this.intentar(cargar, { enSeguida, alCerrar: () => void this.navCtrl.pop() });
  }

  funContinuar(): void {
    const loteriaDto = this.armarApuesta();
    if (!loteriaDto) return;
    void this.paso(() => this.navCtrl.push('ResumenLoteriaPage', { loteriaDto }));
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  private async cargarLoterias(): Promise<void> {
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.apuestasProvider.funAbrirPantallaLoteria(lugar),
    });
    this.listadoLoterias = respuesta?.listadoLoterias;
  }

  private async buscarBilletes(numeroApostado: string): Promise<Billete[]> {
    if (!this.jugada) return [];
    const consulta = { ...this.jugada, numeroApostado };
    return (await this.loteriaProvider.consultarBilletes(consulta)).listadoBilletes;
  }

  /** Fills the form with a ticket and all its available fractions. The customer can then choose fewer. */
  private async ponerBillete({ numeroDisponible, serie }: Billete): Promise<void> {
    this.funLimpiarFormulario(numeroDisponible);
    if (!(await this.numero.elegir(numeroDisponible))) return;
    const billete = this.billete.opciones.find((otro) => otro.serie === serie);
    if (!billete) return;
    await this.billete.elegir(billete);
    const todas = this.cantidad.opciones.at(-1);
    if (todas) this.consultarValorFraccion(todas);
  }

  private olvidarValor(): void {
    this.valores.olvidar();
    this.valorFraccion = undefined;
  }

  private armarApuesta(): LoteriaDto | undefined {
    const { varLoteria, jugada, varNumeroApostado, valorFraccion } = this;
    const { elegida: billete } = this.billete;
    const { elegida: cantidad } = this.cantidad;
    if (!varLoteria || !jugada || !billete || !cantidad || !valorFraccion) return undefined;
    const { subproductoId, nombre } = varLoteria;
    const { idLoteriaColaborador, codigoServicio, codigoProducto } = jugada;
    return {
      venta: lugarDeVenta(),
      subProducto: { subproductoId, nombre },
      idLoteriaColaborador,
      codigoServicio,
      codigoProducto,
      numeroApostado: varNumeroApostado,
      serie: billete.serie,
      cantidadFracciones: cantidad.fraccion,
      valorFraccion,
    };
  }
}
