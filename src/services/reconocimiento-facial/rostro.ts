import { inject, Injectable } from '@angular/core';
import ajustes from 'ajustes';
import { contex } from 'src/nucleo/contex';
import { pedirFirmado, SinRespuesta } from 'src/plataforma/servicio-firmado';
import { hayPuente } from 'src/plataforma/telefono';
import { ParametrosBiometria } from 'src/services/common-vxclient';
import { Presencia } from 'src/services/presencia';
import { TrazaErrorProvider } from 'src/services/traza-error';
import { Cara, GESTOS, juzgarFoto, Reparo } from './gestos';

const PARECIDO = 90;
const ESPERA = 30_000;
const PREFIJO = /^data:image\/png;base64,/;

const bytes = (foto: string) => ({ Bytes: foto.replace(PREFIJO, '') });

/**
 * The cloud service that judges faces. A photo that it can't judge counts as failed. If the request or its
 * answer is lost, or if the device's clock is wrong, these methods reject with `SinRespuesta` and the photo
 * doesn't count.
 */
@Injectable({ providedIn: 'root' })
export class RostroProvider {
  private readonly presencia = inject(Presencia);
  private readonly trazaErrorProvider = inject(TrazaErrorProvider);

  /**
   * Returns what is wrong with a photo, or nothing if it is good. `posicion` is the position of the
   * pose in `GESTOS`.
   */
  async funDetectFace(
    foto: string,
    posicion: number,
    parametros: ParametrosBiometria,
  ): Promise<Reparo> {
    try {
      const { FaceDetails } = await this.pedir<{ FaceDetails: Cara[] }>(
        'DetectFaces',
        { Attributes: ['ALL'], Image: bytes(foto) },
        parametros,
      );
      return juzgarFoto(FaceDetails, GESTOS[posicion].validacion, hayPuente());
    } catch (fallo) {
      if (fallo instanceof SinRespuesta) throw fallo;
      const identificador = this.trazaErrorProvider.funTrazaError({ error: String(fallo) });
      return `${identificador} .Lo sentimos, ocurrió un error inesperado al realizar el reconocimiento facial.`;
    }
  }

  /**
   * If both photos show the same person, returns the answer of the service as text, which the back
   * end wants as proof. Otherwise returns an empty text.
   */
  async funCompareFaces(
    fotoComparacion: string,
    foto: string,
    parametros: ParametrosBiometria,
  ): Promise<string> {
    try {
      const respuesta = await this.pedir<{ FaceMatches: unknown[] }>(
        'CompareFaces',
        {
          SimilarityThreshold: PARECIDO,
          SourceImage: bytes(foto),
          TargetImage: bytes(fotoComparacion),
        },
        parametros,
      );
      return respuesta.FaceMatches.length ? JSON.stringify(respuesta) : '';
    } catch (fallo) {
      if (fallo instanceof SinRespuesta) throw fallo;
      return '';
    }
  }

  private pedir<R>(operacion: string, cuerpo: unknown, parametros: ParametrosBiometria) {
    const { accessKeyId, secretAccessKey, regionAmazon: region } = parametros;
    const respuesta = pedirFirmado<R>(
      ajustes.ROSTRO_URL.replace('{region}', encodeURIComponent(region)),
      `RekognitionService.${operacion}`,
      cuerpo,
      { accessKeyId, secretAccessKey, region, service: 'rekognition' },
      Number(contex.timeoutAmazon) || ESPERA,
    );
    return this.presencia.entregar(respuesta);
  }
}
