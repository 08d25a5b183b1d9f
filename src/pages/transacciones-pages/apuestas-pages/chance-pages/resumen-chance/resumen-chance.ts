/*
 * Shows the bet and the bettor, then sells the bet when the customer confirms. The rows of the bet
 * come straight from `chanceDto`, while those of the bettor need a lookup and arrive later.
 * `terceroApostador` decides both whose data is shown and who is registered with the sale. The
 * sale itself runs through `Ventas`, which gets callbacks for the request, the call and the
 * receipt.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import ajustes from 'ajustes';
import { FilasComponent } from 'src/components/filas/filas';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { contex } from 'src/nucleo/contex';
import { ChanceDto } from 'src/services/apuestas/juegos-registros';
import { ResumenChanceProvider } from 'src/services/apuestas/resumen-chance';
import { ventaChance } from 'src/services/apuestas/solicitud-chance';
import { ConsultasProvider } from 'src/services/consultas/consultas';
import { unirTextos } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { TerceroApostador } from 'src/services/registro/registro-contrasena';
import { Ventas } from 'src/services/ventas';
import { Apostador, filasApostador, filasChance } from './filas-chance';
import { reciboChance } from './recibo-chance';

/** Shows a Chance bet and the person who bets before the customer pays for the bet. */
@Component({
  selector: 'page-resumen-chance',
  imports: [FilasComponent, ResumenComponent],
  templateUrl: './resumen-chance.html',
})
export class ResumenChancePage extends PaginaBase implements OnInit {
  static readonly necesita = ['chanceDto'];
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly resumenChanceProvider = inject(ResumenChanceProvider);
  private readonly ventas = inject(Ventas);

  @Input() chanceDto!: ChanceDto;
  /** The friend for whom the customer bets. */
  @Input() terceroApostador?: TerceroApostador;
  @Input() mensajeAmigoGanador = '';

  apuesta: Fila[] = [];
  apostador: Fila[] = [];
  mensajeIva = '';
  /**
   * Used until the configured text arrives, and kept if that text is empty.
   */
  private mensCancResu = '¿Seguro que quieres cancelar tu apuesta?';
  readonly imagen = ajustes.AVISO_APUESTA_URL;

  ngOnInit(): void {
    this.apuesta = filasChance(this.chanceDto);
    // The bet is already visible at this point. `apostador` stays an empty list until the lookup
    // ends, and also if it fails.
    void this.intentar(async () => {
      this.apostador = filasApostador(await this.consultarApostador());
    });
  }

  ionViewWillEnter(): void {
    // Runs on every entry to the page, unlike `ngOnInit`, so the texts are requested again each
    // time.
    const cargar = async () => {
      const numeros = { iva: 90, cancelar: 149 };
      const { iva, cancelar } = await this.mensajes.textos(numeros);
      this.mensajeIva = iva.mensaje;
      // The current question is the fallback, so the dialog doesn't end up without a text.
      this.mensCancResu = cancelar.mensaje || this.mensCancResu;
    };
    void this.intentar(cargar);
  }

  realizarChance(): void {
    // Without a friend `registrarUsuario` is undefined, and the sale request gets no other person.
    const { chanceDto, terceroApostador: registrarUsuario } = this;
    void this.ventas.vender(this, {
      solicitud: () => ventaChance(chanceDto, { registrarUsuario }),
      mismoLugar: true,
      vender: (venta) => this.resumenChanceProvider.realizarChance(venta),
      // The receipt combines the bet held by this page with the answer to the sale.
      recibo: (respuesta) =>
        this.alertaProvider.funConfirTransaccionModalChance(reciboChance(chanceDto, respuesta)),
      trasRechazo: 'volver',
    });
  }

  async funIrACerrarSesion(): Promise<void> {
    const seVa = await this.alertaProvider.confirmacion({
      mensaje: this.mensCancResu,
      textoBotonOk: 'SI',
      textoBotonCancel: 'No',
    });
    // Replaces the navigation root, so the customer can't go back to this summary. Answering "No"
    // changes nothing.
    if (seVa) void this.navCtrl.setRoot('InicioPage');
  }

  private async consultarApostador(): Promise<Apostador> {
    const amigo = this.terceroApostador;
    // Without a friend the bettor is the customer, looked up by the phone number in `contex`.
    if (!amigo) {
      const cliente = await this.consultasProvider.funConsultarUsuarioCelular({
        celular: contex.numero,
      });
      // The answer holds the document type as an object. Its name must come after the spread to
      // replace that object with text.
      return { ...cliente, tipoDocumento: cliente.tipoDocumento?.nombre };
    }
    const { primerNombre, segundoNombre, primerApellido, tipoDocumentoId } = amigo;
    const nombre = unirTextos(primerNombre, segundoNombre, primerApellido);
    // A name that came with the friend's data saves the request below.
    if (amigo.nombreDocumento) return { ...amigo, nombre, tipoDocumento: amigo.nombreDocumento };
    // Only the id is known here, so the name has to be requested. If that fails, no bettor rows
    // are shown.
    const tipo = await this.consultasProvider.funConsultarTipoDocumentoXId({ tipoDocumentoId });
    return { ...amigo, nombre, tipoDocumento: tipo.tipoDocumento.nombre };
  }
}
