import { Component, inject, Input, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import {
  conIconosDelLugar,
  sinCobrarGiros,
  sinOrbelaPlus,
  sinProductosApagados,
} from 'src/components/opciones-nav/filtros';
import { ModuloOpcionesNavComponent } from 'src/components/opciones-nav/opciones-nav';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { contex } from 'src/nucleo/contex';
import { Cargando, PETICION_EN_CURSO } from 'src/plataforma/cargando';
import { Parametros } from 'src/plataforma/vistas';
import { OpcionesAlerta } from 'src/services/alerta';
import { Aperturas, guardarIds } from 'src/services/aperturas';
import { ACTUALIZA_DATOS, ApuestasProvider } from 'src/services/apuestas/apuestas';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { esDeOtroPais } from 'src/services/documentos';
import { Lugar } from 'src/services/georreferenciacion';
import { AperturaGiros } from 'src/services/giros/apertura-giros';
import { GiroDepositoProvider } from 'src/services/giros/giro-deposito';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { OpcionNav } from 'src/services/inicio/tabs';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { ActualizarDatosProvider, DatosUsuario } from 'src/services/perfil/actualizar-datos';
import {
  operadoresDePaquetes,
  TransaccionesRecargas,
} from 'src/services/recargas/transacciones-recargas';
import { AperturaCuentaProvider } from 'src/services/registro/apertura-cuenta';

/** The options of one category. The giros and the bets have checks of their own. */
@Component({
  selector: 'page-submenu',
  imports: [IonContent, ModuloOpcionesNavComponent, ToolbarRecargaSaldoComponent],
  templateUrl: './submenu.html',
})
export class SubmenuPage extends PaginaBase implements OnInit {
  static readonly necesita = ['opciones'];
  static readonly conPestanas = true;
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly aperturaCuentaProvider = inject(AperturaCuentaProvider);
  private readonly aperturaGiros = inject(AperturaGiros);
  private readonly aperturas = inject(Aperturas);
  private readonly cargando = inject(Cargando);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly transaccionesGiros = inject(TransaccionesGiros);
  private readonly transaccionesRecargas = inject(TransaccionesRecargas);

  @Input() opciones: OpcionNav[] = [];
  /** The name of the option that opened the category. */
  @Input() titulo = '';

  opcionesNav: OpcionNav[] = [];
  etiquetaOpciones = '';
  helpObject?: OpcionesAlerta;
  private respuestaGeo?: Lugar;
  private listaMunicipios = '';
  private preparada = false;

  override async puedeEntrar(): Promise<boolean> {
    if (!this.preparada) await this.preparar();
    this.preparada = true;
    return true;
  }

  ngOnInit(): void {
    void this.funCargaModal();
  }

  private async preparar(): Promise<void> {
    this.respuestaGeo = await this.aperturas.lugar(this, { alCerrar: () => this.navCtrl.pop() });
    try {
      const { municipios } = await this.mensajes.textos({ municipios: 105 });
      this.listaMunicipios = municipios.mensaje;
    } catch (fallo) {
      this.mostrarFallo(fallo, { sinValidar: true });
    }
  }

  /** What doesn't wait for the rest finds the list as it is when its answer arrives. */
  private async funCargaModal(): Promise<void> {
    this.opcionesNav = this.opciones;
    const usuario = this.funConsultarDatosUsuario();
    const lugar = this.respuestaGeo;
    if (!lugar) return;

    const categoria = this.titulo.toUpperCase();
    const terminos = categoria === 'GIROS' && this.revisarTerminos();
    if (terminos) {
      void this.prepararAyuda();
      void this.revisarRegistro(lugar);
    }
    if (categoria === 'PAQUETES Y MINUTOS') void this.revisarRecargas(lugar);
    await this.quitarProductosApagados(lugar);
    // The sender's steps open above this page: its own question comes first.
    if (await terminos) await this.funObtenerRemitente();
    if (categoria === 'APUESTAS') {
      this.opcionesNav = conIconosDelLugar(this.opcionesNav, this.listaMunicipios, lugar);
      await this.funSolicitarActualizacionDatosPersonales(usuario);
    }
  }

  private async funConsultarDatosUsuario(): Promise<DatosUsuario | undefined> {
    try {
      const usuario = await this.actualizarDatosProvider.funConsultarDatosUsuario();
      this.opcionesNav = sinOrbelaPlus(this.opcionesNav, usuario.tipoDocumento.codigo);
      this.etiquetaOpciones = this.opcionesNav[0]?.pantallaTituloCategoria ?? '';
      return usuario;
    } catch (fallo) {
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.popToRoot() });
      return undefined;
    }
  }

  /** Without an answer every option stays: its own opener will tell. */
  private async quitarProductosApagados(lugar: Lugar): Promise<void> {
    const respuesta = await this.apuestasProvider
      .funConsultarProductosColaborador(lugar)
      .catch(() => undefined);
    const productos = respuesta?.listaProductosActivos ?? [];
    this.opcionesNav = sinProductosApagados(this.opcionesNav, productos);
  }

  /** Where only one kind of top-up is sold, its page opens at once. */
  private async revisarRecargas(lugar: Lugar): Promise<void> {
    try {
      const recarga = await this.transaccionesRecargas.funValidarServiciosRecarga(lugar);
      const paquete = await this.transaccionesRecargas.funValidarServiciosPaquete(lugar);
      const { numeroSerieVirtual, listadoOperadores } = recarga;
      guardarIds(recarga);
      if (!paquete.paquetesActivo && !paquete.paqueteTigoActivo) {
        this.opcionesNav = this.opcionesNav.slice(0, 1);
        this.irAOperadores('OperadoresPage', { operadores: listadoOperadores, numeroSerieVirtual });
      }
      if (!recarga.minutosActivo) {
        this.opcionesNav = [];
        const operadores = operadoresDePaquetes(recarga);
        this.irAOperadores('OperadoresPaquetesPage', { operadores, numeroSerieVirtual });
      }
    } catch (fallo) {
      this.mostrarFallo(fallo, { enSeguida: () => this.navCtrl.pop() });
    }
  }

  private irAOperadores(pagina: string, objOperadores: Parametros): void {
    void this.navCtrl.push(pagina, {
      objOperadores,
      varSaldo: contex.saldo_actual,
      vuelveAtras: true,
    });
  }

  // Giros

  /** Answers whether the customer may go on. */
  private async revisarTerminos(): Promise<boolean> {
    const terminos = await this.transaccionesGiros
      .funTerminosCondiciones('aceptaPdptyc')
      .catch(() => undefined);
    if (!terminos || terminos.aceptaTycPdp) return true;
    const clase = 'custom-modal-terminos';
    if (!(await this.confirmarEnModal('NotificacionesPage', { terminos }, { clase }))) {
      void this.navCtrl.quitar(this);
      return false;
    }
    await this.aperturaCuentaProvider.funAceptaTerminos().catch(() => undefined);
    return true;
  }

  private async prepararAyuda(): Promise<void> {
    const ayuda: OpcionesAlerta = {
      titulo: 'Información',
      subtitulo: ' ',
      icono: 'menu/icono_giros.png',
    };
    this.helpObject = ayuda;
    const textos = await this.mensajes.textosGiros({ ayuda: 10 }).catch(() => undefined);
    ayuda.mensaje = textos?.ayuda.mensaje;
  }

  private async revisarRegistro(lugar: Lugar): Promise<void> {
    const { nombreDepartamento: departamento, nombreCiudad: ciudad } = lugar;
    const cuenta = await this.giroDepositoProvider
      .funExisteCuentaTarn({ departamento, ciudad })
      .catch(() => undefined);
    if (!cuenta) return;
    try {
      const estado = await this.giroDepositoProvider.funConsultarEstado({ numero: contex.numero });
      this.opcionesNav = sinCobrarGiros(this.opcionesNav, { ...cuenta, ...estado });
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
  }

  private async funObtenerRemitente(): Promise<void> {
    const indicador = this.cargando.mostrar(PETICION_EN_CURSO);
    try {
      const camino = await this.aperturaGiros.abrir(this, {
        operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGiros(lugar),
        quien: 'submenu',
        rechazada: { alCerrar: () => this.navCtrl.pop() },
      });
      if (camino) this.aperturaGiros.seguir(this, camino);
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  // Bets

  private async funSolicitarActualizacionDatosPersonales(
    usuario: Promise<DatosUsuario | undefined>,
  ): Promise<void> {
    try {
      const { debeActualizarDatosPersonales: debe } =
        await this.commonVxclientProvider.funValidarActualizaDatosPersonales();
      if (!debe && !faltanDatos(await usuario)) return;
      const volver = () => this.navCtrl.push('InicioPage');
      void this.pedirActualizarDatos(ACTUALIZA_DATOS, volver, { actualizarDatos: true });
    } catch (fallo) {
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.popAlPrincipioDelCamino() });
    }
  }
}

function faltanDatos(usuario: DatosUsuario | undefined): boolean {
  return !!usuario?.debeActualizarDatos && !esDeOtroPais(usuario.tipoDocumento.id);
}
