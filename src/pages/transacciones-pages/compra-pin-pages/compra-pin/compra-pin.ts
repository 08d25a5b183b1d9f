import { Component, inject } from '@angular/core';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { Aperturas } from 'src/services/aperturas';
import { PaginaBase } from 'src/services/pagina-base';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { Saldo } from 'src/services/saldo';

/** Where a customer tops the wallet up, or looks at the last times. */
@Component({
  selector: 'page-compra-pin',
  imports: [MenuOpcionesComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Recargas" conSaldo>
      <kx-menu-opciones [opciones]="opciones" />
      <p class="centro">
        <b
          >* El servicio de recarga de Jugalia se encuentra temporalmente suspendido.Tenerlo en
          cuenta antes de realizar su recarga de saldo.</b
        >
      </p>
    </kx-pagina>
  `,
})
export class CompraPinPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly saldo = inject(Saldo);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly opciones: OpcionMenu[] = [
    {
      titulo: 'Recarga de saldo',
      imagen: 'imgs/btnCompraPin.png',
      abrir: () => this.funIrACompraPin(),
    },
    {
      titulo: 'Consultar últimas transacciones',
      imagen: 'imgs/btnMovimientoCompraPin.png',
      abrir: () => this.navCtrl.push('UltimasTransaccionesPage'),
    },
  ];

  private async funIrACompraPin(): Promise<void> {
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.transaccionesPasarelas.funAbrirPantallaCompraPin(lugar),
      // The next page opens the same way, and asks.
      sinPregunta: true,
    });
    if (!respuesta) return;
    this.saldo.anotar(respuesta.saldoActual);
    // Only a plain no is one.
    if (respuesta.proveedorId !== null) void this.navCtrl.push('RecargaSaldoPage');
    else void this.alertaProvider.alerta({ mensaje: '¡Usted no posee este servicio!' });
  }
}
