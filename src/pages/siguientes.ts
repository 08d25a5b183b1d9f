/**
 * The pages after `IngresarNumeroPage`, in one file that is loaded while the customer types. It includes the
 * notices, because they must also open after the network is lost.
 */
export { IngresarContrasenaPage } from './login-pages/ingresar-contrasena/ingresar-contrasena';
export { InicioPage } from './inicio/inicio';
export { ModalConfirmarPage } from './modales/modal-confirmar/modal-confirmar';
export { ModalInformacionPage } from './modales/modal-informacion/modal-informacion';
export { ProblemasConexionPage } from './modales/problemas-conexion/problemas-conexion';
export { SubmenuPage } from './submenu/submenu';
