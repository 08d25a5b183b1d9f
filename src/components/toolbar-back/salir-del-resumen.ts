import { dejarPago } from 'src/nucleo/pagos';
import { NavController } from 'src/plataforma/navegacion';

/** Leaves the summary of a payment, of which the customer knows by now how it stands. */
export function salirDelResumen(navCtrl: NavController): void {
  dejarPago();
  void navCtrl.setRoot('InicioPage');
}
