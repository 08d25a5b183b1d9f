import { Directive, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { DatosConfiguracion, guardarTraspaso, ObjTransaccion, Traspaso } from './camino-remitente';
import { GiroEnvioDto, Tercero } from './giro';
import { Pais, PreguntaPeps } from './transacciones-giros';

/** What a sender still has to pass once a page has got what it asked for. */
interface PorPasar {
  debePeps?: boolean;
  /** Goes back to the cash-out, which asks for no face. */
  retira?: boolean;
  /** The saved answers about public offices are sent as soon as the face is known. */
  conPeps?: boolean;
}

/** Leads a sender on: to the questions about public offices, the cash-out or the face check. */
export async function seguirConRemitente(
  { navCtrl }: PaginaBase,
  traspaso: Traspaso,
  { debePeps, retira, conPeps }: PorPasar,
): Promise<void> {
  const { objTransaccion, objDatosConfiguracion } = traspaso;
  if (debePeps) {
    const apertura = objTransaccion.objgiroDto.cargaPantallaGirosResponse;
    await navCtrl.push('RemitentePepsGirosPage', {
      ...objTransaccion,
      objDatosConfiguracion,
      objListaCargoPublico: apertura?.listaCargoPublico,
    });
    return;
  }
  // Until the answers have been told nothing is sent.
  if (!conPeps) guardarTraspaso(traspaso);
  if (retira) {
    await navCtrl.popToPage('MonevoPage');
    return;
  }
  await navCtrl.push('UsoBiometriaPage', {
    ...traspaso,
    validaTrans: !!conPeps,
    pantallaPadre: conPeps ? 'pantallaPeps' : '',
  });
}

/** A page that asks a sender for something before a giro. */
@Directive()
export abstract class PasoRemitente extends PaginaBase {
  static readonly necesita = ['objgiroDto', 'objDatosConfiguracion'];

  @Input() objgiroDto!: GiroEnvioDto;
  @Input() objListaPais: Pais[] = [];
  @Input() objListaPeps: PreguntaPeps[] = [];
  @Input() objMensajeDOF?: ObjTransaccion['objMensajeDOF'];
  @Input() objDatosConfiguracion!: DatosConfiguracion;

  readonly ayuda =
    'Por ley los datos personales deben corresponder a la información real de nuestros usuarios.';

  funGoBack(): void {
    void this.navCtrl.setRoot('InicioPage');
  }

  get remitente(): Tercero {
    return this.objgiroDto.terceroRemitente;
  }

  protected get traspaso(): Traspaso {
    const { objgiroDto, objListaPais, objListaPeps, objMensajeDOF, objDatosConfiguracion } = this;
    return {
      objTransaccion: { objgiroDto, objListaPais, objListaPeps, objMensajeDOF },
      objDatosConfiguracion,
    };
  }
}
