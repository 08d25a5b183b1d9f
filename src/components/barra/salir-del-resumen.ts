import { NavController } from 'src/plataforma/navegacion';
import { olvidarVisita } from 'src/services/compra-pin/visita-guardada';

/** Leaves the summary of a payment for good: its transaction is no longer waited for. */
export function salirDelResumen(navCtrl: NavController): void {
  olvidarVisita();
  void navCtrl.setRoot('InicioPage');
}
