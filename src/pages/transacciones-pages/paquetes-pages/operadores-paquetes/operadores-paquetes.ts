/*
 * Fills in what `PaginaDeOperadores` needs for packages: the request that opens the screen, the
 * operators to list and the query for the chosen one. `consultar` returns its results under the
 * input names of `SeleccionPaquetesPage`, the page in `destino`, so renaming a key here means
 * renaming the input there.
 */
import { Component, inject } from '@angular/core';
import { OperadoresComponent } from 'src/components/operadores/operadores';
import { Lugar } from 'src/services/georreferenciacion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaDeOperadores } from 'src/services/recargas/pagina-de-operadores';
import {
  ConsultaOperador,
  operadoresDePaquetes,
  OperadorPaquetes,
  RespuestaPaquete,
} from 'src/services/recargas/transacciones-recargas';

/** The first page for buying a package. The customer chooses the operator of the mobile number. */
@Component({
  selector: 'page-operadores-paquetes',
  imports: [OperadoresComponent],
  templateUrl: './operadores-paquetes.html',
})
export class OperadoresPaquetesPage extends PaginaDeOperadores<OperadorPaquetes, RespuestaPaquete> {
  private readonly mensajes = inject(MensajesParametrizables);
  protected readonly destino = 'SeleccionPaquetesPage';
  protected override readonly avisoSinLugar = 'informacion';

  protected abrir(lugar: Lugar): Promise<RespuestaPaquete> {
    return this.transaccionesRecargas.funAbrirPantallaPaquete(lugar);
  }

  protected readonly operadoresDe = operadoresDePaquetes;

  protected async consultar(consulta: ConsultaOperador, { tipoServicioPaquete }: OperadorPaquetes) {
    // The sale later takes its collaborator code and service type from this same object, so both
    // match what was queried.
    const datosPaquete = { ...consulta, tipoServicioPaquete };
    const detallesOperador = await this.transaccionesRecargas.funConsultarPaquetes(datosPaquete);
    // These are the numbers in `PALABRAS` of `servicios.ts`. A service added there needs its
    // number here too.
    const identificadores = '79,80,81,82';
    const cadenasBusqueda = await this.mensajes.funConsultaMensajesParamGene({ identificadores });
    return { datosPaquete, detallesOperador, cadenasBusqueda };
  }
}
