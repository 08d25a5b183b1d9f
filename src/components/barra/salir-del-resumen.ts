import { NavController } from '../../plataforma/navegacion';

/** Leaves the summary of a top-up for good: its transaction is no longer waited for. */
export function salirDelResumen(navCtrl: NavController): void {
  sessionStorage.removeItem('idTransaccion');
  void navCtrl.setRoot('InicioPage');
}
