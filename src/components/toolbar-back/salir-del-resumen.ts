import { dejarPago } from 'src/nucleo/pagos';
import { NavController } from 'src/plataforma/navegacion';

/** Leaves the summary of a payment for good: its transaction is no longer waited for. */
export function salirDelResumen(navCtrl: NavController): void {
  dejarPago();
  void navCtrl.setRoot('InicioPage');
}
