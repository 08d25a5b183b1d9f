import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { esPrecio } from 'src/services/precio';

/** A mode of the game Chance, such as "4 cifras". The numbers may arrive as text. */
export interface ModalidadChance {
  textoEmulador: string;
  /** The tax, as a percentage of the bet. */
  iva: string | number;
  /** The prize for each peso of the bet. The tax (`iva`) is taken off the bet first. */
  premioPorPeso: string | number;
}

/**
 * The tax on large prizes. From `numeroUvt` × `valorUvt` pesos on, `porcentaRetencionPremio`
 * percent of the prize is held back.
 */
export interface Retencion {
  porcentaRetencionPremio: string | number;
  numeroUvt: string | number;
  valorUvt: string | number;
}

export interface PremioDelPlan extends ModalidadChance {
  texto1?: string;
  texto2?: string;
  texto3?: string;
}

/** Leaves out the modes whose prize is missing, because they would seem to win nothing. */
export function conPremio<M extends ModalidadChance>(modalidades: readonly M[] = []): M[] {
  return modalidades.filter(({ premioPorPeso }) => esPrecio(premioPorPeso));
}

@Injectable({ providedIn: 'root' })
export class SimuladorChanceProvider {
  private readonly http = inject(HttpServiceProvider);

  cargarPantallaSimuladorChance() {
    return this.http.post<
      Retencion & { listaChanceEmulador?: ModalidadChance[]; textoAdvertencia: string }
    >('/api/chance/abrir-pantalla-chance-emulador', {});
  }

  consultarRequisitosPagoPremios() {
    return this.http.get<{ informacionHtml?: string }>(
      '/api/chance/consultar-requisitos-pago-premios',
    );
  }

  funIniPantallaPlanPremio() {
    return this.http.post<{ listadoChanceEmulador?: PremioDelPlan[] }>(
      '/api/chance/abrir-pantalla-plan-premio',
      {},
    );
  }
}
