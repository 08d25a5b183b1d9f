/*
 * Finds the customer's location, asks the back end which gateways are active there, and opens the
 * matching top-up page. The customer may first have to confirm.
 */
import { inject, Injectable } from '@angular/core';
import { write } from 'src/nucleo/contex';
import { GeorreferenciacionProvider } from 'src/services/georreferenciacion';
import type { PaginaBase } from 'src/services/pagina-base';
import { PASARELAS } from './pasarelas';
import { RespuestaPasarelas, TransaccionesPasarelas } from './transacciones-pasarelas';

/**
 * For example, if PAYU and PLACETOPAY are active and a later GLIC isn't, the result is
 * `RecargaSaldoP2pPage`.
 */
function paginaDeRecarga(
  pasarelas: RespuestaPasarelas['listadoPasarelas'] = [],
): string | undefined {
  const enUso = pasarelas.filter(({ activo }) => activo).at(-1);
  // Without an active gateway, `enUso` is undefined and matches no entry, so the result is
  // undefined, as for an unknown name.
  return Object.values(PASARELAS).find(({ activa }) => activa === enUso?.nombre)?.recarga;
}

/** Opens the page that tops up the wallet. The customer's location decides the gateway. */
@Injectable({ providedIn: 'root' })
export class RecargaSaldo {
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  /**
   * With `sinPregunta`, the customer has already agreed to the top-up, so the question about it isn't shown.
   */
  async abrir(pagina: PaginaBase, { sinPregunta = false } = {}): Promise<void> {
    try {
      const { nombreCiudad: ciudad, nombreDepartamento: departamento } =
        await this.georreferenciacionProvider.obtenerGeorreferenciacion();
      // Written before the request, so the location stays in `contex` even if the request fails or
      // the customer declines.
      write('ciudad', ciudad);
      write('departamento', departamento);

      const { listadoPasarelas, productosActivos } =
        await this.transaccionesPasarelas.funConsultarPasarela({
          departamento,
          ciudad,
        });
      if (productosActivos?.muestraMensaje && !sinPregunta) {
        const sigue = await pagina.alertaProvider.confirmacion({
          mensaje: productosActivos.mensaje || '¿Quieres recargar tu saldo?',
        });
        // Declining isn't a failure, so no notice follows.
        if (!sigue) return;
      }
      const destino = paginaDeRecarga(listadoPasarelas);
      if (destino) void pagina.navCtrl.push(destino);
      else void pagina.alertaProvider.informacion({});
    } catch (fallo) {
      // Failures of the location, the request and the question all end here.
      pagina.mostrarFallo(fallo, { sinValidar: true, aviso: 'alerta' });
    }
  }
}
