import { Directive, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { DatosConfiguracion, guardarTraspaso, ObjTransaccion, Traspaso } from './camino-remitente';
import { GiroEnvioDto, Tercero } from './giro';
import { Pais, PreguntaPeps } from './transacciones-giros';

/** The data that decide the sender's next step. */
interface PorPasar {
  debePeps?: boolean;
  /** The customer returns to the form for a cash withdrawal, without a face check. */
  retira?: boolean;
  /** The answers about public positions are stored in sessionStorage. The face check submits them. */
  conPeps?: boolean;
}

/** Opens the sender's next step: the questions about public positions, the withdrawal or the face check. */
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
  // With `conPeps`, the face check stores these records itself, after it has submitted the answers. No giro
  // can be sent before that.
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

/** The base of the pages that register a new sender or ask about public positions. */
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
