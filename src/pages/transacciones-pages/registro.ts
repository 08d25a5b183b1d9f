/*
 * Registers the pages for transactions under the names that the app uses to navigate, such as
 * "ConsultarPagoPage" in `push`. Each entry joins a name with a function that imports the page's
 * module, and some entries add a text of their own. The import is inside a function, so evaluating
 * this list loads none of the pages, and a module loads when its function is called. The paths are
 * literal texts, which lets a bundler find each module and put it in a separate chunk. The entries
 * are grouped by the folder of their pages.
 */
import { pagina } from 'src/plataforma/paginas';

/**
 * A page is opened by its name as a text, so a new name here must also change in the calls that
 * use it, such as `push('ConsultarPagoPage')` in the list of billers. The name doesn't have to
 * match the folder: "CapturaFotoRazudPage" loads from "captura-foto-movil". The optional third
 * text doesn't have to match either: "GirosTransfierePage" loads from "giros-transfiere" but
 * passes "ingresar-beneficiario", and "JugaliaPage" passes "juga-lia". Moving a page therefore
 * means changing only its import path, while its name and its third text can stay as they are.
 */
export const paginasTransacciones = [
  pagina('MonevoPage', () => import('./monevo/monevo')),
  pagina('RecargaPsePage', () => import('./recarga-pse/recarga-pse'), 'recarga-PSE'),
  pagina('ResumenPagoDirectoPage', () => import('./resumen-pago-directo/resumen-pago-directo')),
  pagina('ResumenRecargaWompiPage', () => import('./resumen-recarga-wompi/resumen-recarga-wompi')),
  pagina('TransaccionesPage', () => import('./transacciones/transacciones')),

  pagina('CompraPinPage', () => import('./compra-pin-pages/compra-pin/compra-pin')),
  pagina(
    'RecargaSaldoGlicPage',
    () => import('./compra-pin-pages/recarga-saldo-glic/recarga-saldo-glic'),
  ),
  pagina(
    'RecargaSaldoHibridoPage',
    () => import('./compra-pin-pages/recarga-saldo-hibrido/recarga-saldo-hibrido'),
  ),
  pagina(
    'RecargaSaldoP2pPage',
    () => import('./compra-pin-pages/recarga-saldo-p2p/recarga-saldo-p2p'),
  ),
  pagina('RecargaSaldoPage', () => import('./compra-pin-pages/recarga-saldo/recarga-saldo')),
  pagina(
    'RedireccionP2PPage',
    () => import('./compra-pin-pages/redireccion-p2p/redireccion-p2p'),
    'redireccion-p2p',
  ),
  pagina(
    'ResumenCompraPinGlicPage',
    () => import('./compra-pin-pages/resumen-compra-pin-glic/resumen-compra-pin-glic'),
  ),
  pagina(
    'ResumenCompraPinP2pPage',
    () => import('./compra-pin-pages/resumen-compra-pin-p2p/resumen-compra-pin-p2p'),
  ),
  pagina(
    'ResumenCompraPinPage',
    () => import('./compra-pin-pages/resumen-compra-pin/resumen-compra-pin'),
  ),
  pagina(
    'TransaccionPayuPage',
    () => import('./compra-pin-pages/transaccion-payu/transaccion-payu'),
  ),
  pagina(
    'UltimasTransaccionesPage',
    () => import('./compra-pin-pages/ultimas-transacciones/ultimas-transacciones'),
  ),

  pagina(
    'BeneficiarioDocumentGirosPage',
    () => import('./giros-pages/beneficiario-document-giros/beneficiario-document-giros'),
  ),
  pagina(
    'BeneficiarioInformationGirosPage',
    () => import('./giros-pages/beneficiario-information-giros/beneficiario-information-giros'),
  ),
  pagina('CobrarGirosPage', () => import('./giros-pages/cobrar-giros/cobrar-giros')),
  pagina(
    'ConfirmacionCambioBeneficiarioPage',
    () => import('./giros-pages/confirmacion-cambio-beneficiario/confirmacion-cambio-beneficiario'),
  ),
  pagina('ConfirmacionGiroPage', () => import('./giros-pages/confirmacion-giro/confirmacion-giro')),
  pagina(
    'ConsultaNuevoBeneficiarioPage',
    () => import('./giros-pages/consulta-nuevo-beneficiario/consulta-nuevo-beneficiario'),
  ),
  pagina(
    'CrearNuevoBeneficiarioPage',
    () => import('./giros-pages/crear-nuevo-beneficiario/crear-nuevo-beneficiario'),
  ),
  pagina(
    'DetalleGiroDepositoPage',
    () => import('./giros-pages/detalle-giro-deposito/detalle-giro-deposito'),
  ),
  pagina('DetalleGiroPage', () => import('./giros-pages/detalle-giro/detalle-giro')),
  pagina(
    'GiroRetiroARetirarPage',
    () => import('./giros-pages/giro-retiro-a-retirar/giro-retiro-a-retirar'),
  ),
  pagina(
    'GiroRetiroPendientePage',
    () => import('./giros-pages/giro-retiro-pendiente/giro-retiro-pendiente'),
  ),
  pagina('HistoricoGirosPage', () => import('./giros-pages/historico-giros/historico-giros')),
  pagina('LugarDestinoPage', () => import('./giros-pages/lugar-destino/lugar-destino')),
  pagina(
    'PagoAutomaticoGiroPage',
    () => import('./giros-pages/pago-automatico-giro/pago-automatico-giro'),
  ),
  pagina(
    'RemitenteActualizarDatosPage',
    () => import('./giros-pages/remitente-actualizar-datos/remitente-actualizar-datos'),
  ),
  pagina(
    'RemitenteAdicional_1GirosPage',
    () => import('./giros-pages/remitente-adicional-1-giros/remitente-adicional-1-giros'),
    'remitente-adicional-1-giros',
  ),
  pagina(
    'RemitenteAdicional_2GirosPage',
    () => import('./giros-pages/remitente-adicional-2-giros/remitente-adicional-2-giros'),
    'remitente-adicional-2-giros',
  ),
  pagina('RemitenteGirosPage', () => import('./giros-pages/remitente-giros/remitente-giros')),
  pagina(
    'RemitentePepsGirosPage',
    () => import('./giros-pages/remitente-peps-giros/remitente-peps-giros'),
  ),
  pagina(
    'ResumenCambioBeneficiarioPage',
    () => import('./giros-pages/resumen-cambio-beneficiario/resumen-cambio-beneficiario'),
  ),
  pagina('ResumenGiroPage', () => import('./giros-pages/resumen-giro/resumen-giro')),
  pagina('ValorGiroPage', () => import('./giros-pages/valor-giro/valor-giro')),

  pagina(
    'AutenticacionFacialPage',
    () => import('./giros-pages/reconocimiento-facial/autenticacion-facial/autenticacion-facial'),
  ),
  pagina(
    'CapturaFotoRazudPage',
    () => import('./giros-pages/reconocimiento-facial/captura-foto-movil/captura-foto-movil'),
    'captura-foto-movil',
  ),
  pagina(
    'CapturaFotoWebPage',
    () => import('./giros-pages/reconocimiento-facial/captura-foto-web/captura-foto-web'),
  ),
  pagina(
    'ValidarFotografiaPage',
    () => import('./giros-pages/reconocimiento-facial/validar-fotografia/validar-fotografia'),
  ),

  pagina(
    'DetalleMovimientoModalPage',
    () => import('./movimientos-pages/detalle-movimiento-modal/detalle-movimiento-modal'),
  ),
  pagina('MovimientosPage', () => import('./movimientos-pages/movimientos/movimientos')),

  pagina(
    'OperadoresPaquetesPage',
    () => import('./paquetes-pages/operadores-paquetes/operadores-paquetes'),
  ),
  pagina('PaquetesPage', () => import('./paquetes-pages/paquetes/paquetes')),
  pagina('ResumenPaquetesPage', () => import('./paquetes-pages/resumen-paquetes/resumen-paquetes')),
  pagina(
    'SeleccionPaquetesPage',
    () => import('./paquetes-pages/seleccion-paquetes/seleccion-paquetes'),
  ),

  pagina('MenuPinesPage', () => import('./pines-epayment/menu-pines/menu-pines')),
  pagina(
    'ResumenPinesEntretenimientoPage',
    () => import('./pines-epayment/resumen-pines-entretenimiento/resumen-pines-entretenimiento'),
  ),
  pagina('ServicioPinesPage', () => import('./pines-epayment/servicio-pines/servicio-pines')),

  pagina(
    'ConfirmacionJugaliaPage',
    () => import('./recarga-jugalia-pages/confirmacion-jugalia/confirmacion-jugalia'),
    'confirmacion-juga-lia',
  ),
  pagina('JugaliaPage', () => import('./recarga-jugalia-pages/jugalia/jugalia'), 'juga-lia'),
  pagina(
    'ResumenJugaliaPage',
    () => import('./recarga-jugalia-pages/resumen-jugalia/resumen-jugalia'),
    'resumen-juga-lia',
  ),

  pagina(
    'ConfirmacionRecargasPage',
    () => import('./recargas-pages/confirmacion-recargas/confirmacion-recargas'),
  ),
  pagina('OperadoresPage', () => import('./recargas-pages/operadores/operadores')),
  pagina('RecargasPage', () => import('./recargas-pages/recargas/recargas')),
  pagina('ResumenRecargasPage', () => import('./recargas-pages/resumen-recargas/resumen-recargas')),

  pagina(
    'ConfirmacionRecaudoFacturaPage',
    () =>
      import('./recaudo-factura-pages/confirmacion-recaudo-factura/confirmacion-recaudo-factura'),
  ),
  pagina(
    'RecaudoFacturaPage',
    () => import('./recaudo-factura-pages/recaudo-factura/recaudo-factura'),
  ),
  pagina(
    'ResumenRecaudoFacturaPage',
    () => import('./recaudo-factura-pages/resumen-recaudo-factura/resumen-recaudo-factura'),
  ),
  pagina(
    'UbicacionRecaudoFacturaPage',
    () => import('./recaudo-factura-pages/ubicacion-recaudo-factura/ubicacion-recaudo-factura'),
  ),

  pagina(
    'ConsultarPagoPage',
    () => import('./recaudos-epayment-pages/consultar-pago/consultar-pago'),
  ),
  pagina(
    'DatosAdicionalesConsultaPagoPage',
    () =>
      import('./recaudos-epayment-pages/datos-adicionales-consulta-pago/datos-adicionales-consulta-pago'),
  ),
  pagina('PagosPage', () => import('./recaudos-epayment-pages/pagos/pagos')),
  pagina(
    'RecaudoResumenTransaccionPage',
    () =>
      import('./recaudos-epayment-pages/recaudo-resumen-transaccion/recaudo-resumen-transaccion'),
  ),

  pagina(
    'ConfirmacionTransferenciasPage',
    () => import('./transferencias-pages/confirmacion-transferencias/confirmacion-transferencias'),
  ),
  pagina(
    'GirosTransfierePage',
    () => import('./transferencias-pages/giros-transfiere/giros-transfiere'),
    'ingresar-beneficiario',
  ),
  pagina(
    'ResumenTransferenciasPage',
    () => import('./transferencias-pages/resumen-transferencias/resumen-transferencias'),
  ),
  pagina(
    'TransaccionRetirosPage',
    () => import('./transferencias-pages/transaccion-retiros/transaccion-retiros'),
  ),
  pagina(
    'TransaccionTransferenciasPage',
    () => import('./transferencias-pages/transaccion-transferencias/transaccion-transferencias'),
  ),
  pagina(
    'TransferenciasPage',
    () => import('./transferencias-pages/transferencias/transferencias'),
  ),
];
