import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';
import { esPrecio } from 'src/services/precio';

/** A way to bet on a chance; numbers may come as texts. */
export interface ModalidadChance {
  textoEmulador: string;
  /** Percent of the bet. */
  iva: string | number;
  /** What one peso of the bet, less its IVA, wins. */
  premioPorPeso: string | number;
}

/** A prize from `numeroUvt` × `valorUvt` pesos on pays `porcentaRetencionPremio` percent. */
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

/** Those whose prize is told: any other one would seem to win nothing. */
export function conPremio<M extends ModalidadChance>(modalidades: readonly M[] = []): M[] {
  return modalidades.filter(({ premioPorPeso }) => esPrecio(premioPorPeso));
}

/** What a chance would win, and how prizes are paid. */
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
