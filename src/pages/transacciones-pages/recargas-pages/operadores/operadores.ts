import { Component, inject, Input, OnInit } from '@angular/core';
import { contex, Id } from '../../../../app/contex';
import { MosaicoComponent } from '../../../../components/mosaico/mosaico';
import { PaginaComponent } from '../../../../components/pagina/pagina';
import { Aperturas } from '../../../../services/aperturas';
import { PaginaBase } from '../../../../services/pagina-base';
import { imagenOperador, nombreJunto } from '../../../../services/recargas/operadores';
import { Operador } from '../../../../services/recargas/transacciones-recargas';
import { TransaccionesProvider } from '../../../../services/transacciones';

/** The first step of a mobile top-up: whose customer is topped up. */
@Component({
  selector: 'page-operadores',
  imports: [MosaicoComponent, PaginaComponent],
  templateUrl: './operadores.html',
})
export class OperadoresPage extends PaginaBase implements OnInit {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly transaccionesProvider = inject(TransaccionesProvider);

  /** What the opener has fetched; without operators the page does it. */
  @Input() objOperadores: { operadores?: Operador[]; numeroSerieVirtual?: Id } = {};
  @Input() varSaldo?: string | number;
  @Input() vuelveAtras = false;

  elegido?: Operador;
  readonly imagenOperador = imagenOperador;

  ngOnInit(): void {
    if (!this.objOperadores.operadores?.length) void this.funCargarOperadores();
  }

  funActivarOperador(operador: Operador): void {
    this.elegido = operador;
    void this.paso(async () => {
      const infoOperador = {
        proveedorId: contex.colaborador_id,
        codigoProductoColaborador: operador.codigoProductoColaborador,
      };
      const detallesOperador =
        await this.transaccionesProvider.funConsultaDetalleOperador(infoOperador);
      await this.navCtrl.push('RecargasPage', {
        infoOperador,
        detallesOperador,
        iconOperador: nombreJunto(operador.nombre),
        subproductoId: operador.subproductoId,
        numeroSerieVirtual: this.objOperadores.numeroSerieVirtual,
      });
    });
  }

  private async funCargarOperadores(): Promise<void> {
    const alCerrar = () => this.navCtrl.pop();
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.transaccionesProvider.funAbrirPantallaRecarga(lugar),
      sinLugar: { alCerrar },
      rechazada: { alCerrar },
      sinPregunta: true,
    });
    if (!respuesta) return;
    const { listadoOperadores: operadores, numeroSerieVirtual } = respuesta;
    this.objOperadores = { operadores, numeroSerieVirtual };
  }
}
