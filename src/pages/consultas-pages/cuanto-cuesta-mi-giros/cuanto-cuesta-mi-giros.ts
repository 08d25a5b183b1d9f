/*
 * Asks for two cities and an amount, and shows what it costs to send it. `lado` builds each side
 * as a chain in which the city hangs on the department; the sides differ in their office type,
 * their texts and the source of their departments. Once both cities are chosen, the price is
 * requested, and `filasDelCosto` turns the answer into the rows of the alert.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { AgenciasCiudadeProvider, Departamento } from 'src/services/agencias-ciudade';
import {
  CiudadConLogo,
  CuantoCuestaMiGiroProvider,
  TipoOficina,
} from 'src/services/consultas/cuanto-cuesta-mi-giro';
import { soloDigitos } from 'src/services/formatos';
import { Eslabon } from 'src/services/formularios/cascada';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { filasDelCosto } from './costo';

/** The place from which a giro is sent, or the one where it is collected. */
interface Lado {
  nombre: string;
  texto: string;
  departamento: Eslabon<Departamento>;
  /**
   * Hangs on `departamento`, whose choice decides which cities are loaded.
   */
  ciudad: Eslabon<CiudadConLogo, Departamento>;
}

/** Shows the price of a giro between two cities. */
@Component({
  selector: 'page-cuanto-cuesta-mi-giros',
  imports: [FORMULARIO],
  templateUrl: './cuanto-cuesta-mi-giros.html',
})
export class CuantoCuestaMiGirosPage extends PaginaBase implements OnInit {
  private readonly agenciasCiudadeProvider = inject(AgenciasCiudadeProvider);
  private readonly cuantoCuestaMiGiroProvider = inject(CuantoCuestaMiGiroProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  readonly origen = this.lado('O', 'Origen', 'origen', async () => {
    const { listadoDepartamentos } = await this.agenciasCiudadeProvider.funConsultarDepartamento();
    return listadoDepartamentos;
  });
  /**
   * Gets the departments through the origin's chain instead of asking the provider itself. The
   * arrow function reads `origen` only when the list is loaded.
   */
  readonly destino = this.lado('D', 'Destino', 'destino', () => this.origen.departamento.cargar());
  valorFormato = '';
  /**
   * Shown until `ngOnInit` has loaded another text. It stays if that text is empty or can't be
   * loaded.
   */
  msjError = 'Ingresa un valor superior a cero.';

  get enCero(): boolean {
    // Compares the text of the field, so an empty field doesn't count as zero.
    return this.valorFormato === '0';
  }

  ngOnInit(): void {
    const pedirTexto = async () => {
      const { error } = await this.mensajes.textos({ error: 175 });
      this.msjError = error.mensaje || this.msjError;
    };
    void this.intentar(pedirTexto);
  }

  funCuantoCuestaMiGiro(): void {
    const { elegida: origen } = this.origen.ciudad;
    const { elegida: destino } = this.destino.ciudad;
    // Both cities are needed for a price. Without them nothing is requested.
    if (!origen || !destino) return;
    void this.paso(async () => {
      // Taken once for both the request and the rows, so that an edit during the request can't
      // make the amount shown differ from the one that was priced.
      const valorGiro = soloDigitos(this.valorFormato);
      const costo = await this.cuantoCuestaMiGiroProvider.funCuantoCuestaMiGiro({
        ciudadOrigen: origen.codigoDane,
        ciudadDestino: destino.codigoDane,
        valorGiro,
      });
      const lineas = filasDelCosto(valorGiro, costo);
      void this.alertaProvider.informacion({ titulo: 'Valor Giro', lineas });
    });
  }

  /**
   * Builds the chain for one side. Nothing is requested here, because the functions passed to the
   * links run only when a list is loaded.
   */
  private lado(
    tipoOficina: TipoOficina,
    nombre: string,
    texto: string,
    pedirDepartamentos: () => Promise<Departamento[]>,
  ): Lado {
    // The first link of the chain, so it has no parent.
    const departamento = new Eslabon(undefined, pedirDepartamentos);
    // Receives the chosen department. `tipoOficina` is fixed for the side, so the same department
    // may offer different cities as origin and as destination.
    const ciudad = new Eslabon(departamento, async ({ id: departamentoId }) => {
      const { listadoCiudadesGiro } = await this.cuantoCuestaMiGiroProvider.funCargarCiudades({
        tipoOficina,
        departamentoId,
      });
      return listadoCiudadesGiro;
    });
    return { nombre, texto, departamento, ciudad };
  }
}
