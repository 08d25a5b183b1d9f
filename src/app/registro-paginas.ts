import { EntradaRegistro } from '../plataforma/navegacion';
import { ClasePagina } from '../plataforma/vistas';

/**
 * Every page of the app: the name by which it is opened, its segment in the
 * app's address and the code it is fetched from. The server's menus name pages
 * too, so names and segments never change. A page that isn't built yet opens a
 * page that says so.
 */
const pagina = (
  nombre: string,
  segmento: string,
  cargar: () => Promise<ClasePagina> = enConstruccion,
): EntradaRegistro => ({ nombre, segmento, cargar });

const enConstruccion = () => import('./en-construccion').then((m) => m.EnConstruccionPage);

export const registroPaginas: readonly EntradaRegistro[] = [
  // pages/
  pagina('AgenciasCiudadesPage', 'agencias-ciudades'),
  pagina('ConfirmaCodigoWompiPage', 'confirma-codigo-wompi'),
  pagina('ConfirmarCodigoActivacionGenericaPage', 'confirmar-codigo-activacion-generica', () =>
    import('../pages/confirmar-codigo-activacion-generica/confirmar-codigo-activacion-generica').then(
      (m) => m.ConfirmarCodigoActivacionGenericaPage,
    ),
  ),
  pagina('ConfirmarCodigoActivacionPage', 'confirmar-codigo-activacion', () =>
    import('../pages/confirmar-codigo-activacion/confirmar-codigo-activacion').then(
      (m) => m.ConfirmarCodigoActivacionPage,
    ),
  ),
  pagina('ConfirmarCodigoGiroDepositoPage', 'confirmar-codigo-giro-deposito'),
  pagina('ConfirmarCodigoVerificacionEmailPage', 'confirmar-codigo-verificacion-email', () =>
    import('../pages/confirmar-codigo-verificacion-email/confirmar-codigo-verificacion-email').then(
      (m) => m.ConfirmarCodigoVerificacionEmailPage,
    ),
  ),
  pagina('ConfirmarCodigoVerificacionGlicPage', 'confirmar-codigo-verificacion-glic'),
  pagina('ConfirmarCodigoVerificacionP2PPage', 'confirmar-codigo-verificacion-p2-p'),
  pagina('ConfirmarCodigoVerificacionPage', 'confirmar-codigo-verificacion', () =>
    import('../pages/confirmar-codigo-verificacion/confirmar-codigo-verificacion').then(
      (m) => m.ConfirmarCodigoVerificacionPage,
    ),
  ),
  pagina('ConfirmaTycWompiPage', 'confirma-tyc-wompi'),
  pagina('ContactosPage', 'contactos'),
  pagina('DatosApostadorPage', 'datos-apostador', () =>
    import('../pages/datos-apostador/datos-apostador').then((m) => m.DatosApostadorPage),
  ),
  pagina('DetalleNoticiaPage', 'detalle-noticia', () =>
    import('../pages/detalle-noticia/detalle-noticia').then((m) => m.DetalleNoticiaPage),
  ),
  pagina('DondeEstamosPage', 'donde-estamos'),
  pagina('ErrorConexionPage', 'error-conexion', () =>
    import('../pages/error-conexion/error-conexion').then((m) => m.ErrorConexionPage),
  ),
  pagina('ErrorVersionPage', 'error-version', () =>
    import('../pages/error-version/error-version').then((m) => m.ErrorVersionPage),
  ),
  pagina('InfoUsuariosPage', 'info-usuarios', () =>
    import('../pages/info-usuarios/info-usuarios').then((m) => m.InfoUsuariosPage),
  ),
  pagina('InicioPage', 'inicio', () => import('../pages/inicio/inicio').then((m) => m.InicioPage)),
  pagina('ModalActualizarContactoPage', 'modal-actualizar-contacto'),
  pagina('ModalConfirGiroTransaccionPage', 'modal-confir-giro-transaccion'),
  pagina('ModalConfirmarJugaliaPage', 'modal-confirmar-jugalia'),
  pagina('ModalConfirmarPage', 'modal-confirmar', () =>
    import('../pages/modal-confirmar/modal-confirmar').then((m) => m.ModalConfirmarPage),
  ),
  pagina('ModalConfirmarPepsPage', 'modal-confirmar-peps'),
  pagina('ModalConfirmarTycOrbelaPlusPage', 'modal-confir-tyc-orbela-plus'),
  pagina('ModalConfirMonevoPage', 'modal-confir-monevo'),
  pagina('ModalConfirNumLoteriaPage', 'modal-confir-num-loteria'),
  pagina('ModalConfirOrbelaTransaccionPage', 'modal-confir-orbela-transaccion'),
  pagina('ModalConfirTransaccionChanceBinaPage', 'modal-confir-transaccion-chance-bina'),
  pagina('ModalConfirTransaccionLumichancePage', 'modal-confir-transaccion-lumichance'),
  pagina('ModalConfirTransaccionPage', 'modal-confir-transaccion', () =>
    import('../pages/modal-confir-transaccion/modal-confir-transaccion').then(
      (m) => m.ModalConfirTransaccionPage,
    ),
  ),
  pagina('ModalConfirTransaccionPageChance', 'modal-confir-transaccion-chance', () =>
    import('../pages/modal-confir-transaccion-chance/modal-confir-transaccion-chance').then(
      (m) => m.ModalConfirTransaccionPageChance,
    ),
  ),
  pagina('ModalContactosPage', 'modal-contactos'),
  pagina('ModalCrearCuentaPage', 'modal-crear-cuenta', () =>
    import('../pages/modal-crear-cuenta/modal-crear-cuenta').then((m) => m.ModalCrearCuentaPage),
  ),
  pagina('ModalGenericoUqxPage', 'modal-generico-uqx', () =>
    import('../pages/modal-generico-uqx/modal-generico-uqx').then((m) => m.ModalGenericoUqxPage),
  ),
  pagina('ModalInformacionPage', 'modal-informacion', () =>
    import('../pages/modal-informacion/modal-informacion').then((m) => m.ModalInformacionPage),
  ),
  pagina('ModalMonedaExtranjeraPage', 'modal-moneda-extranjera'),
  pagina('ModalOrigenFondosPage', 'modal-origen-fondos'),
  pagina('ModalParticipacionAccionariaPage', 'modal-participacion-accionaria'),
  pagina('ModalTransaccionExitosaPage', 'modal-transaccion-exitosa', () =>
    import('../pages/modal-transaccion-exitosa/modal-transaccion-exitosa').then(
      (m) => m.ModalTransaccionExitosaPage,
    ),
  ),
  pagina('NewVersionPage', 'new-version', () =>
    import('../pages/new-version/new-version').then((m) => m.NewVersionPage),
  ),
  pagina('NotificacionesPage', 'notificaciones', () =>
    import('../pages/notificaciones/notificaciones').then((m) => m.NotificacionesPage),
  ),
  pagina('ProblemasConexionPage', 'problemas-conexion', () =>
    import('../pages/problemas-conexion/problemas-conexion').then((m) => m.ProblemasConexionPage),
  ),
  pagina('SubmenuPage', 'submenu', () =>
    import('../pages/submenu/submenu').then((m) => m.SubmenuPage),
  ),
  pagina('TabsPage', 'tabs', () => import('../pages/tabs/tabs').then((m) => m.TabsPage)),
  pagina('TeLlamamosPage', 'te-llamamos'),

  // pages/consultas-pages/
  pagina('ConsultasPage', 'consultas'),
  pagina('CuantoCuestaMiGirosPage', 'cuanto-cuesta-mi-giros'),
  pagina('OtrosServiciosPage', 'otros-servicios'),
  pagina('ResultadoLoteriasPage', 'resultado-loterias'),
  pagina('ResultadosLoteriaPage', 'resultados-loteria'),
  pagina('YaLlegoMiGiroPage', 'ya-llego-mi-giro'),

  // pages/login-pages/
  pagina('ConfirmarContrasenaPage', 'confirmar-contrasena', () =>
    import('../pages/login-pages/confirmar-contrasena/confirmar-contrasena').then(
      (m) => m.ConfirmarContrasenaPage,
    ),
  ),
  pagina('IngresarContrasenaPage', 'ingresar-contrasena', () =>
    import('../pages/login-pages/ingresar-contrasena/ingresar-contrasena').then(
      (m) => m.IngresarContrasenaPage,
    ),
  ),
  pagina('IngresarCorreoPage', 'ingresar-correo', () =>
    import('../pages/login-pages/ingresar-correo/ingresar-correo').then(
      (m) => m.IngresarCorreoPage,
    ),
  ),
  pagina('IngresarNumeroPage', 'ingresar-numero', () =>
    import('../pages/login-pages/ingresar-numero/ingresar-numero').then(
      (m) => m.IngresarNumeroPage,
    ),
  ),
  pagina('NuevaRecuperarContrasenaPage', 'nueva-recuperar-contrasena', () =>
    import('../pages/login-pages/nueva-recuperar-contrasena/nueva-recuperar-contrasena').then(
      (m) => m.NuevaRecuperarContrasenaPage,
    ),
  ),
  pagina('RecuperarContrasenaPage', 'recuperar-contrasena', () =>
    import('../pages/login-pages/recuperar-contrasena/recuperar-contrasena').then(
      (m) => m.RecuperarContrasenaPage,
    ),
  ),
  pagina('TemporalContrasenaPage', 'temporal-contrasena', () =>
    import('../pages/login-pages/temporal-contrasena/temporal-contrasena').then(
      (m) => m.TemporalContrasenaPage,
    ),
  ),

  // pages/modificar-perfil/
  pagina('ActualizarDatosPage', 'actualizar-datos', () =>
    import('../pages/modificar-perfil/actualizar-datos/actualizar-datos').then(
      (m) => m.ActualizarDatosPage,
    ),
  ),
  pagina('CambioClavePage', 'cambio-clave', () =>
    import('../pages/modificar-perfil/cambio-clave/cambio-clave').then((m) => m.CambioClavePage),
  ),

  // pages/pqrs/
  pagina('ConsultaSolicitudPage', 'consulta-solicitud'),
  pagina('DatosSolicitantePage', 'datos-solicitante'),
  pagina('DetalleConsultaPage', 'detalle-consulta'),
  pagina('DetalleSolicitudPage', 'detalle-solicitud'),
  pagina('GestionPqrsPage', 'gestion-pqrs'),

  // pages/reconocimiento-facial/
  pagina('CapturarFotoRazudPage', 'capturar-foto-movil'),
  pagina('CapturarFotoWebPage', 'capturar-foto-web'),
  pagina('UsoBiometriaPage', 'uso-biometria'),
  pagina('ValidarFotoPage', 'validar-foto'),

  // pages/registro-pages/
  pagina('ActividadEconomicaPage', 'actividad-economica', () =>
    import('../pages/registro-pages/actividad-economica/actividad-economica').then(
      (m) => m.ActividadEconomicaPage,
    ),
  ),
  pagina('AperturaCuentaPage', 'apertura-cuenta', () =>
    import('../pages/registro-pages/apertura-cuenta/apertura-cuenta').then(
      (m) => m.AperturaCuentaPage,
    ),
  ),
  pagina('PasosRegistroPage', 'pasos-registro', () =>
    import('../pages/registro-pages/pasos-registro/pasos-registro').then(
      (m) => m.PasosRegistroPage,
    ),
  ),
  pagina('RegistroContrasenaPage', 'registro-contrasena', () =>
    import('../pages/registro-pages/registro-contrasena/registro-contrasena').then(
      (m) => m.RegistroContrasenaPage,
    ),
  ),
  pagina('RegistroUsuarioPage', 'registro-usuario', () =>
    import('../pages/registro-pages/registro-usuario/registro-usuario').then(
      (m) => m.RegistroUsuarioPage,
    ),
  ),

  // pages/simulador-chance-pages/
  pagina('PlanPremioPage', 'plan-premio'),
  pagina('RequisitosPagoPremiosPage', 'requisitos-pago-premios'),
  pagina('SimuladorChancePage', 'simulador-chance'),

  // pages/transacciones-pages/
  pagina('MonevoPage', 'monevo'),
  pagina('RecargaPsePage', 'recarga-PSE'),
  pagina('ResumenPagoDirectoPage', 'resumen-pago-directo'),
  pagina('ResumenRecargaWompiPage', 'resumen-recarga-wompi'),
  pagina('TransaccionesPage', 'transacciones', () =>
    import('../pages/transacciones-pages/transacciones/transacciones').then(
      (m) => m.TransaccionesPage,
    ),
  ),

  // pages/transacciones-pages/apuestas-pages/
  pagina('ApuestasPage', 'apuestas', () =>
    import('../pages/transacciones-pages/apuestas-pages/apuestas/apuestas').then(
      (m) => m.ApuestasPage,
    ),
  ),

  // pages/transacciones-pages/apuestas-pages/bis-acierto-page/
  pagina('LoteriasBAPage', 'loterias-bis-acierto'),
  pagina('NumerosBAPage', 'numeros-bis-acierto'),
  pagina('ResumenBAPage', 'resumen-bis-acierto'),

  // pages/transacciones-pages/apuestas-pages/boni-mas-pages/
  pagina('BonimasPage', 'boni-mas'),
  pagina('ConfirmacionBonimasPage', 'confirmacion-boni-mas'),
  pagina('ResumenBonimasPage', 'resumen-boni-mas'),

  // pages/transacciones-pages/apuestas-pages/chance-bina-pages/
  pagina('ChanceBinaPage', 'chance-bina'),
  pagina('ConfirmacionChanceBinaPage', 'confirmacion-chance-bina'),
  pagina('ResumenChanceBinaPage', 'resumen-chance-bina'),

  // pages/transacciones-pages/apuestas-pages/chance-fortuno-pages/
  pagina('ChanceFortunoPage', 'chance-fortuno'),
  pagina('ResumenChanceFortunoPage', 'resumen-chance-fortuno'),

  // pages/transacciones-pages/apuestas-pages/chance-pages/
  pagina('ChancePage', 'chance', () =>
    import('../pages/transacciones-pages/apuestas-pages/chance-pages/chance/chance').then(
      (m) => m.ChancePage,
    ),
  ),
  pagina('ConfirmacionChancePage', 'confirmacion-chance'),
  pagina('ResumenChancePage', 'resumen-chance', () =>
    import('../pages/transacciones-pages/apuestas-pages/chance-pages/resumen-chance/resumen-chance').then(
      (m) => m.ResumenChancePage,
    ),
  ),

  // pages/transacciones-pages/apuestas-pages/loteria-pages/
  pagina('LoteriaPage', 'loteria'),
  pagina('ResumenLoteriaPage', 'resumen-loteria'),

  // pages/transacciones-pages/apuestas-pages/lumichance-pages/
  pagina('LumichancePage', 'lumichance'),
  pagina('ResumenLumichancePage', 'resumen-lumichance'),

  // pages/transacciones-pages/apuestas-pages/orbela-pages/
  pagina('ConfirmacionOrbelaPage', 'confirmacion-orbela'),
  pagina('OrbelaPage', 'orbela'),
  pagina('ResumenOrbelaPage', 'resumen-orbela'),

  // pages/transacciones-pages/apuestas-pages/vireno-pages/
  pagina('ResumenVirenoPage', 'resumen-vireno'),
  pagina('VirenoPage', 'vireno'),

  // pages/transacciones-pages/compra-pin-pages/
  pagina('CompraPinPage', 'compra-pin'),
  pagina('RecargaSaldoGlicPage', 'recarga-saldo-glic'),
  pagina('RecargaSaldoHibridoPage', 'recarga-saldo-hibrido'),
  pagina('RecargaSaldoP2pPage', 'recarga-saldo-p2p'),
  pagina('RecargaSaldoPage', 'recarga-saldo'),
  pagina('RedireccionP2PPage', 'redireccion-p2p'),
  pagina('ResumenCompraPinGlicPage', 'resumen-compra-pin-glic'),
  pagina('ResumenCompraPinP2pPage', 'resumen-compra-pin-p2p'),
  pagina('ResumenCompraPinPage', 'resumen-compra-pin'),
  pagina('TransaccionPayuPage', 'transaccion-payu'),
  pagina('UltimasTransaccionesPage', 'ultimas-transacciones'),

  // pages/transacciones-pages/giros-pages/
  pagina('BeneficiarioDocumentGirosPage', 'beneficiario-document-giros'),
  pagina('BeneficiarioInformationGirosPage', 'beneficiario-information-giros'),
  pagina('CobrarGirosPage', 'cobrar-giros'),
  pagina('ConfirmacionCambioBeneficiarioPage', 'confirmacion-cambio-beneficiario'),
  pagina('ConfirmacionGiroPage', 'confirmacion-giro'),
  pagina('ConsultaNuevoBeneficiarioPage', 'consulta-nuevo-beneficiario'),
  pagina('CrearNuevoBeneficiarioPage', 'crear-nuevo-beneficiario'),
  pagina('DetalleGiroDepositoPage', 'detalle-giro-deposito'),
  pagina('DetalleGiroPage', 'detalle-giro'),
  pagina('GiroRetiroARetirarPage', 'giro-retiro-a-retirar'),
  pagina('GiroRetiroPendientePage', 'giro-retiro-pendiente'),
  pagina('HistoricoGirosPage', 'historico-giros'),
  pagina('LugarDestinoPage', 'lugar-destino'),
  pagina('PagoAutomaticoGiroPage', 'pago-automatico-giro'),
  pagina('RemitenteActualizarDatosPage', 'remitente-actualizar-datos'),
  pagina('RemitenteAdicional_1GirosPage', 'remitente-adicional-1-giros'),
  pagina('RemitenteAdicional_2GirosPage', 'remitente-adicional-2-giros'),
  pagina('RemitenteGirosPage', 'remitente-giros'),
  pagina('RemitentePepsGirosPage', 'remitente-peps-giros'),
  pagina('ResumenCambioBeneficiarioPage', 'resumen-cambio-beneficiario'),
  pagina('ResumenGiroPage', 'resumen-giro'),
  pagina('ValorGiroPage', 'valor-giro'),

  // pages/transacciones-pages/giros-pages/reconocimiento-facial/
  pagina('AutenticacionFacialPage', 'autenticacion-facial'),
  pagina('CapturaFotoRazudPage', 'captura-foto-movil'),
  pagina('CapturaFotoWebPage', 'captura-foto-web'),
  pagina('ValidarFotografiaPage', 'validar-fotografia'),

  // pages/transacciones-pages/movimientos-pages/
  pagina('DetalleMovimientoModalPage', 'detalle-movimiento-modal'),
  pagina('MovimientosPage', 'movimientos'),

  // pages/transacciones-pages/paquetes-pages/
  pagina('OperadoresPaquetesPage', 'operadores-paquetes'),
  pagina('PaquetesPage', 'paquetes'),
  pagina('ResumenPaquetesPage', 'resumen-paquetes'),
  pagina('SeleccionPaquetesPage', 'seleccion-paquetes'),

  // pages/transacciones-pages/pines-epayment/
  pagina('MenuPinesPage', 'menu-pines'),
  pagina('ResumenPinesEntretenimientoPage', 'resumen-pines-entretenimiento'),
  pagina('ServicioPinesPage', 'servicio-pines'),

  // pages/transacciones-pages/recarga-jugalia-pages/
  pagina('ConfirmacionJugaliaPage', 'confirmacion-juga-lia'),
  pagina('JugaliaPage', 'juga-lia'),
  pagina('ResumenJugaliaPage', 'resumen-juga-lia'),

  // pages/transacciones-pages/recargas-pages/
  pagina('ConfirmacionRecargasPage', 'confirmacion-recargas'),
  pagina('OperadoresPage', 'operadores'),
  pagina('RecargasPage', 'recargas'),
  pagina('ResumenRecargasPage', 'resumen-recargas'),

  // pages/transacciones-pages/recaudo-factura-pages/
  pagina('ConfirmacionRecaudoFacturaPage', 'confirmacion-recaudo-factura'),
  pagina('RecaudoFacturaPage', 'recaudo-factura'),
  pagina('ResumenRecaudoFacturaPage', 'resumen-recaudo-factura'),
  pagina('UbicacionRecaudoFacturaPage', 'ubicacion-recaudo-factura'),

  // pages/transacciones-pages/recaudos-epayment-pages/
  pagina('ConsultarPagoPage', 'consultar-pago'),
  pagina('DatosAdicionalesConsultaPagoPage', 'datos-adicionales-consulta-pago'),
  pagina('PagosPage', 'pagos'),
  pagina('RecaudoResumenTransaccionPage', 'recaudo-resumen-transaccion'),

  // pages/transacciones-pages/transferencias-pages/
  pagina('ConfirmacionTransferenciasPage', 'confirmacion-transferencias'),
  pagina('GirosTransfierePage', 'ingresar-beneficiario'),
  pagina('ResumenTransferenciasPage', 'resumen-transferencias'),
  pagina('TransaccionRetirosPage', 'transaccion-retiros'),
  pagina('TransaccionTransferenciasPage', 'transaccion-transferencias'),
  pagina('TransferenciasPage', 'transferencias'),
];
