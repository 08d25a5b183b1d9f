import { Component, inject } from '@angular/core';
import { MenuOpcionesComponent, OpcionMenu } from 'src/components/menu-opciones/menu-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { Aperturas } from 'src/services/aperturas';
import { PaginaBase } from 'src/services/pagina-base';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { Saldo } from 'src/services/saldo';

/** The menu for topping up the wallet and for the latest top-ups. */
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
      // The next page sends the same request, and asks the customer to update their data if needed.
      sinPregunta: true,
    });
    if (!respuesta) return;
    this.saldo.anotar(respuesta.saldoActual);
    // Only `null` means that this service isn't available here. A missing value doesn't.
    if (respuesta.proveedorId !== null) void this.navCtrl.push('RecargaSaldoPage');
    else void this.alertaProvider.alerta({ mensaje: '¡Usted no posee este servicio!' });
  }
}
