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
 * The cloud service that looks at faces. A photo that it can't judge is a failed photo; one that never got
 * there, or whose answer was lost, fails with `SinRespuesta`.
 */
@Injectable({ providedIn: 'root' })
export class RostroProvider {
  private readonly presencia = inject(Presencia);
  private readonly trazaErrorProvider = inject(TrazaErrorProvider);

  /** What is wrong with a photo for the pose at a position; nothing when it passes. */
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

  /** The service's answer as text, the proof that both photos show the same person; empty when they don't. */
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
