import { ipDelCliente } from '../compra-pin/ip-cliente';
import type { PaginaBase } from '../pagina-base';

/** A giro that is paid at a gateway instead of from the wallet, and sent once it has been paid. */
export async function pagarEnPasarela(pagina: PaginaBase): Promise<void> {
  if (await ipDelCliente(pagina)) await pagina.navCtrl.push('ResumenPagoDirectoPage');
}
