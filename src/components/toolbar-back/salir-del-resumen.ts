import { darVisitaPorVista } from 'src/nucleo/visita-guardada';
import { NavController } from 'src/plataforma/navegacion';

/** Leaves the summary of a payment for good: its transaction is no longer waited for. */
export function salirDelResumen(navCtrl: NavController): void {
  darVisitaPorVista();
  void navCtrl.setRoot('InicioPage');
}
