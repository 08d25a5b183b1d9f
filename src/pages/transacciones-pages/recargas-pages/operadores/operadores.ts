/*
 * Adapts the shared operator list to top-ups by giving the base class its requests, the way to
 * read the operators out of the answer, and the page that comes next.
 */
import { Component } from '@angular/core';
import { OperadoresComponent } from 'src/components/operadores/operadores';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaDeOperadores } from 'src/services/recargas/pagina-de-operadores';
import {
  ConsultaOperador,
  Operador,
  RespuestaRecarga,
} from 'src/services/recargas/transacciones-recargas';

/** Lists the operators whose numbers can be topped up. */
@Component({
  selector: 'page-operadores',
  imports: [OperadoresComponent],
  templateUrl: './operadores.html',
})
export class OperadoresPage extends PaginaDeOperadores<Operador, RespuestaRecarga> {
  protected readonly destino = 'RecargasPage';

  /**
   * The answer to this request is the same object that `operadoresDe` takes the list from.
   */
  protected abrir(lugar: Lugar): Promise<RespuestaRecarga> {
    return this.transaccionesRecargas.funAbrirPantallaRecarga(lugar);
  }

  protected operadoresDe({ listadoOperadores }: RespuestaRecarga): Operador[] | undefined {
    return listadoOperadores;
  }

  protected async consultar(infoOperador: ConsultaOperador) {
    const detallesOperador =
      await this.transaccionesRecargas.funConsultaDetalleOperador(infoOperador);
    // These keys must keep the names in `necesita` of `RecargasPage`, which takes them as inputs.
    return { infoOperador, detallesOperador };
  }
}
