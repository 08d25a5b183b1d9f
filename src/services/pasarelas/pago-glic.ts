import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { esVueltaGlic, FormaGlic, formularioGlic } from './formulario-glic';
import { RecargaSaldoGlicDto, TransaccionesPasarelas } from './transacciones-pasarelas';
import { CaminoPasarela, VisitaPasarela } from './visita-pasarela';

const SUBPRODUCTO = '88';

interface CaminoGlic extends Omit<CaminoPasarela, 'pasarela' | 'esVuelta'> {
  forma: FormaGlic;
}

/** Tops up the wallet through the gateway GLIC, which receives a signed form and signs its answer. */
@Injectable({ providedIn: 'root' })
export class PagoGlic {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly visitaPasarela = inject(VisitaPasarela);

  async recargar(
    pagina: PaginaBase,
    recarga: Pick<RecargaSaldoGlicDto, 'valor' | 'medioPago' | 'direccionIp'>,
    { forma, ...camino }: CaminoGlic,
  ): Promise<void> {
    const solicitud: RecargaSaldoGlicDto = {
      ...recarga,
      pasarela: 'GLIC',
      ...lugarDeVenta(),
      subproductoId: SUBPRODUCTO,
    };
    // The answer contains a private key and a password, so it must never be stored. The app only uses the key
    // to sign the form, and the password as a field of the form.
    const respuesta = await (recarga.medioPago === 'PSE'
      ? this.transaccionesPasarelas.funRecargaSalgoGlicPse(solicitud)
      : this.transaccionesPasarelas.funRecargaSalgoGlic(solicitud));
    await this.visitaPasarela.pagar(pagina, {
      ...camino,
      pasarela: 'GLIC',
      idTransaccion: respuesta.invoiceNumber,
      destino: await formularioGlic(respuesta, forma),
      esVuelta: (direccion) => esVueltaGlic(direccion, respuesta),
      pago: { publicKey: respuesta.publicKey },
    });
  }
}
