import { ipPublica } from 'src/plataforma/ip-publica';
import type { PaginaBase } from 'src/services/pagina-base';

const BLOQUEADA =
  'Para acceder a esta funcionalidad, te invitamos a desactivar temporalmente las extensiones del navegador que bloqueen anuncios y así puedas disfrutar de este servicio.';

/** The address that a gateway wants to know of its customer. Without one the page is left. */
export async function ipDelCliente(
  pagina: PaginaBase,
  mensaje = BLOQUEADA,
): Promise<string | undefined> {
  try {
    return await ipPublica();
  } catch {
    await pagina.alertaProvider.confirmacion({
      titulo: 'Información',
      mensaje,
      textoBotonOk: 'Aceptar',
      textoBotonCancel: 'Cancelar',
    });
    void pagina.navCtrl.pop();
    return undefined;
  }
}
