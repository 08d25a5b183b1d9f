/*
 * Builds the list that ties each page's name to a function that loads its module. Most of these
 * functions call `import()`, so a module is requested only when its function runs. The three
 * modules imported statically here are already loaded, and `Promise.resolve` merely gives them the
 * same asynchronous form. Some entries share a module, so a module doesn't identify a page by
 * itself: the name is needed too. Where a third argument is given, it equals the last part of the
 * module's path.
 */
import { pagina } from 'src/plataforma/paginas';
import * as errorConexion from './error-conexion/error-conexion';
import * as ingresarNumero from './login-pages/ingresar-numero/ingresar-numero';
import * as tabs from './tabs/tabs';

/**
 * Six entries below share this loader, and each is named like one of the exports of
 * `siguientes.ts`. A page that moves into that file therefore needs both its export there and this
 * loader in its entry. The module is evaluated once: after a successful load, later calls resolve
 * to the same module, so the first of the six pages to open brings in the code of the other five.
 * The import must stay dynamic, because a static one would make these pages part of the code that
 * loads at the start.
 */
const siguientes = () => import('./siguientes');

/**
 * All pages except those for transactions. The main file contains the first pages. It also contains the page
 * for a lost network, because the app couldn't load that page without a network.
 */
export const paginasGenerales = [
  pagina('AgenciasCiudadesPage', () => import('./agencias-ciudades/agencias-ciudades')),
  pagina(
    'ConfirmarCodigoActivacionGenericaPage',
    () => import('./confirmar-codigo-activacion-generica/confirmar-codigo-activacion-generica'),
  ),
  pagina(
    'ConfirmarCodigoActivacionPage',
    () => import('./confirmar-codigo-activacion/confirmar-codigo-activacion'),
  ),
  pagina('ContactosPage', () => import('./contactos/contactos')),
  pagina('DatosApostadorPage', () => import('./datos-apostador/datos-apostador')),
  pagina('DetalleNoticiaPage', () => import('./detalle-noticia/detalle-noticia')),
  pagina('DondeEstamosPage', () => import('./donde-estamos/donde-estamos')),
  pagina('ErrorConexionPage', () => Promise.resolve(errorConexion)),
  pagina('ErrorVersionPage', () => import('./error-version/error-version')),
  pagina('InfoUsuariosPage', () => import('./info-usuarios/info-usuarios')),
  pagina('InicioPage', siguientes),
  pagina('NewVersionPage', () => import('./new-version/new-version')),
  pagina('SubmenuPage', siguientes),
  pagina('TabsPage', () => Promise.resolve(tabs)),
  pagina('TeLlamamosPage', () => import('./te-llamamos/te-llamamos')),

  pagina('ConsultasPage', () => import('./consultas-pages/consultas/consultas')),
  pagina(
    'CuantoCuestaMiGirosPage',
    () => import('./consultas-pages/cuanto-cuesta-mi-giros/cuanto-cuesta-mi-giros'),
  ),
  pagina('OtrosServiciosPage', () => import('./consultas-pages/otros-servicios/otros-servicios')),
  pagina(
    'ResultadoLoteriasPage',
    () => import('./consultas-pages/resultado-loterias/resultado-loterias'),
  ),
  pagina(
    'ResultadosLoteriaPage',
    () => import('./consultas-pages/resultados-loteria/resultados-loteria'),
  ),
  pagina('YaLlegoMiGiroPage', () => import('./consultas-pages/ya-llego-mi-giro/ya-llego-mi-giro')),

  pagina(
    'ConfirmarContrasenaPage',
    () => import('./login-pages/confirmar-contrasena/confirmar-contrasena'),
  ),
  pagina('IngresarContrasenaPage', siguientes),
  pagina('IngresarCorreoPage', () => import('./login-pages/ingresar-correo/ingresar-correo')),
  pagina('IngresarNumeroPage', () => Promise.resolve(ingresarNumero)),
  pagina(
    'NuevaRecuperarContrasenaPage',
    () => import('./login-pages/nueva-recuperar-contrasena/nueva-recuperar-contrasena'),
  ),
  pagina(
    'RecuperarContrasenaPage',
    () => import('./login-pages/recuperar-contrasena/recuperar-contrasena'),
  ),
  pagina(
    'TemporalContrasenaPage',
    () => import('./login-pages/temporal-contrasena/temporal-contrasena'),
  ),

  pagina(
    'ConfirmaCodigoWompiPage',
    () => import('./modales/confirmar-codigo-verificacion-p2p/confirmar-codigo-verificacion-p2p'),
  ),
  pagina(
    'ConfirmarCodigoGiroDepositoPage',
    () => import('./modales/confirmar-codigo-giro-deposito/confirmar-codigo-giro-deposito'),
  ),
  pagina(
    'ConfirmarCodigoVerificacionEmailPage',
    () =>
      import('./modales/confirmar-codigo-verificacion-email/confirmar-codigo-verificacion-email'),
  ),
  pagina(
    'ConfirmarCodigoVerificacionGlicPage',
    () => import('./modales/confirmar-codigo-verificacion-p2p/confirmar-codigo-verificacion-p2p'),
  ),
  pagina(
    'ConfirmarCodigoVerificacionP2PPage',
    () => import('./modales/confirmar-codigo-verificacion-p2p/confirmar-codigo-verificacion-p2p'),
  ),
  pagina(
    'ConfirmarCodigoVerificacionPage',
    () => import('./modales/confirmar-codigo-verificacion/confirmar-codigo-verificacion'),
  ),
  pagina('ConfirmaTycWompiPage', () => import('./modales/confirma-tyc-wompi/confirma-tyc-wompi')),
  pagina(
    'ModalActualizarContactoPage',
    () => import('./modales/modal-actualizar-contacto/modal-actualizar-contacto'),
  ),
  pagina(
    'ModalConfirGiroTransaccionPage',
    () => import('./modales/modal-confir-giro-transaccion/modal-confir-giro-transaccion'),
  ),
  pagina(
    'ModalConfirmarJugaliaPage',
    () => import('./modales/modal-confirmar-jugalia/modal-confirmar-jugalia'),
  ),
  pagina('ModalConfirmarPage', siguientes),
  pagina(
    'ModalConfirmarPepsPage',
    () => import('./modales/modal-confirmar-peps/modal-confirmar-peps'),
  ),
  pagina(
    'ModalConfirmarTycOrbelaPlusPage',
    () => import('./modales/modal-confir-tyc-orbela-plus/modal-confir-tyc-orbela-plus'),
    'modal-confir-tyc-orbela-plus',
  ),
  pagina(
    'ModalConfirMonevoPage',
    () => import('./modales/modal-confir-monevo/modal-confir-monevo'),
  ),
  pagina(
    'ModalConfirNumLoteriaPage',
    () => import('./modales/modal-confir-num-loteria/modal-confir-num-loteria'),
  ),
  pagina(
    'ModalConfirOrbelaTransaccionPage',
    () => import('./modales/modal-confir-orbela-transaccion/modal-confir-orbela-transaccion'),
  ),
  pagina(
    'ModalConfirTransaccionChanceBinaPage',
    () =>
      import('./modales/modal-confir-transaccion-chance-bina/modal-confir-transaccion-chance-bina'),
  ),
  pagina(
    'ModalConfirTransaccionLumichancePage',
    () =>
      import('./modales/modal-confir-transaccion-lumichance/modal-confir-transaccion-lumichance'),
  ),
  pagina(
    'ModalConfirTransaccionPage',
    () => import('./modales/modal-confir-transaccion/modal-confir-transaccion'),
  ),
  pagina(
    'ModalConfirTransaccionPageChance',
    () => import('./modales/modal-confir-transaccion-chance/modal-confir-transaccion-chance'),
    'modal-confir-transaccion-chance',
  ),
  pagina('ModalContactosPage', () => import('./modales/modal-contactos/modal-contactos')),
  pagina('ModalCrearCuentaPage', () => import('./modales/modal-crear-cuenta/modal-crear-cuenta')),
  pagina('ModalGenericoUqxPage', () => import('./modales/modal-generico-uqx/modal-generico-uqx')),
  pagina('ModalInformacionPage', siguientes),
  pagina(
    'ModalMonedaExtranjeraPage',
    () => import('./modales/modal-moneda-extranjera/modal-moneda-extranjera'),
  ),
  pagina(
    'ModalOrigenFondosPage',
    () => import('./modales/modal-origen-fondos/modal-origen-fondos'),
  ),
  pagina(
    'ModalParticipacionAccionariaPage',
    () => import('./modales/modal-participacion-accionaria/modal-participacion-accionaria'),
  ),
  pagina(
    'ModalTransaccionExitosaPage',
    () => import('./modales/modal-transaccion-exitosa/modal-transaccion-exitosa'),
  ),
  pagina('NotificacionesPage', () => import('./modales/notificaciones/notificaciones')),
  pagina('ProblemasConexionPage', siguientes),

  pagina(
    'ActualizarDatosPage',
    () => import('./modificar-perfil/actualizar-datos/actualizar-datos'),
  ),
  pagina('CambioClavePage', () => import('./modificar-perfil/cambio-clave/cambio-clave')),

  pagina('ConsultaSolicitudPage', () => import('./pqrs/consulta-solicitud/consulta-solicitud')),
  pagina('DatosSolicitantePage', () => import('./pqrs/datos-solicitante/datos-solicitante')),
  pagina('DetalleConsultaPage', () => import('./pqrs/detalle-consulta/detalle-consulta')),
  pagina('DetalleSolicitudPage', () => import('./pqrs/detalle-solicitud/detalle-solicitud')),
  pagina('GestionPqrsPage', () => import('./pqrs/gestion-pqrs/gestion-pqrs')),

  pagina(
    'CapturarFotoRazudPage',
    () => import('./reconocimiento-facial/capturar-foto-movil/capturar-foto-movil'),
    'capturar-foto-movil',
  ),
  pagina(
    'CapturarFotoWebPage',
    () => import('./reconocimiento-facial/capturar-foto-web/capturar-foto-web'),
  ),
  pagina('UsoBiometriaPage', () => import('./reconocimiento-facial/uso-biometria/uso-biometria')),
  pagina('ValidarFotoPage', () => import('./reconocimiento-facial/validar-foto/validar-foto')),

  pagina(
    'ActividadEconomicaPage',
    () => import('./registro-pages/actividad-economica/actividad-economica'),
  ),
  pagina('AperturaCuentaPage', () => import('./registro-pages/apertura-cuenta/apertura-cuenta')),
  pagina('PasosRegistroPage', () => import('./registro-pages/pasos-registro/pasos-registro')),
  pagina(
    'RegistroContrasenaPage',
    () => import('./registro-pages/registro-contrasena/registro-contrasena'),
  ),
  pagina('RegistroUsuarioPage', () => import('./registro-pages/registro-usuario/registro-usuario')),

  pagina('PlanPremioPage', () => import('./simulador-chance-pages/plan-premio/plan-premio')),
  pagina(
    'RequisitosPagoPremiosPage',
    () => import('./simulador-chance-pages/requisitos-pago-premios/requisitos-pago-premios'),
  ),
  pagina(
    'SimuladorChancePage',
    () => import('./simulador-chance-pages/simulador-chance/simulador-chance'),
  ),
];
