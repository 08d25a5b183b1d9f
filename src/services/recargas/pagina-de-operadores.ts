import { Directive, inject, Input, OnInit } from '@angular/core';
import { contex, Id } from 'src/nucleo/contex';
import { Parametros } from 'src/plataforma/vistas';
import { Aperturas } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { nombreJunto } from './operadores';
import { TransaccionesRecargas, ConsultaOperador, Operador } from './transacciones-recargas';

/** The first page of a purchase for a mobile number. The customer chooses the operator here. */
@Directive()
export abstract class PaginaDeOperadores<
  O extends Operador,
  R extends RespuestaPantalla & { numeroSerieVirtual: Id },
>
  extends PaginaBase
  implements OnInit
{
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  protected readonly transaccionesRecargas = inject(TransaccionesRecargas);

  /** The operators, if the calling page has already loaded them. Otherwise this page loads them. */
  @Input() objOperadores: { operadores?: O[]; numeroSerieVirtual?: Id } = {};
  @Input() varSaldo?: string | number;
  @Input() vuelveAtras = false;

  protected abstract readonly destino: string;
  protected readonly avisoSinLugar?: TrasFallo['aviso'];
  protected abstract abrir(lugar: Lugar): Promise<R>;
  protected abstract operadoresDe(respuesta: R): O[] | undefined;
  /** Loads the data that the next page needs about the operator. */
  protected abstract consultar(consulta: ConsultaOperador, operador: O): Promise<Parametros>;

  ngOnInit(): void {
    if (this.objOperadores.operadores?.length) return;
    // The calling page may pass an empty list. This page would then say that there are no data while it loads
    // the operators.
    this.objOperadores = {};
    void this.funCargarOperadores();
  }

  funActivarOperador(operador: O): void {
    void this.paso(async () => {
      const { codigoProductoColaborador, nombre, subproductoId } = operador;
      const consulta = { proveedorId: contex.colaborador_id, codigoProductoColaborador };
      const detalles = await this.consultar(consulta, operador);
      await this.navCtrl.push(this.destino, {
        iconOperador: nombreJunto(nombre),
        subproductoId,
        numeroSerieVirtual: this.objOperadores.numeroSerieVirtual,
        ...detalles,
      });
    });
  }

  private async funCargarOperadores(): Promise<void> {
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.abrir(lugar),
      alFallar: () => this.navCtrl.pop(),
      sinLugar: { aviso: this.avisoSinLugar },
      sinPregunta: true,
    });
    if (!respuesta) return;
    const operadores = this.operadoresDe(respuesta) ?? [];
    this.objOperadores = { operadores, numeroSerieVirtual: respuesta.numeroSerieVirtual };
  }
}
