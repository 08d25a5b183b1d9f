/**
 * What follows the first page, in one file: it is fetched while the customer types the number.
 * The notices are here because they may be wanted once the network has gone.
 */
export { IngresarContrasenaPage } from './login-pages/ingresar-contrasena/ingresar-contrasena';
export { InicioPage } from './inicio/inicio';
export { ModalConfirmarPage } from './modales/modal-confirmar/modal-confirmar';
export { ModalInformacionPage } from './modales/modal-informacion/modal-informacion';
export { ProblemasConexionPage } from './modales/problemas-conexion/problemas-conexion';
export { SubmenuPage } from './submenu/submenu';
