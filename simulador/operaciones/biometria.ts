/** Parameters of the face check and the report of its failures. */
import type { Operaciones } from '../operacion';
import { exigir, texto } from '../peticion';

export const biometria: Operaciones = {
  '/api/general/abrir-pantalla-biometria-facial': (_peticion, _mundo, cliente) => ({
    accessKeyId: 'demo',
    secretAccessKey: 'demo',
    apiVersion: '2016-06-27',
    regionAmazon: 'demo',
    timeout: '15000',
    connectTimeout: '5000',
    bloqueoAccesoAmazon: cliente.bloqueoBiometria,
    biometriaFacialFotoWidth: '480',
    biometriaFacialFotoHeigth: '640',
    biometriaFacialFotoQuality: '85',
    biometriaFotoTemporizador: '3',
  }),

  '/api/general/actualiza-control-amazon-rekognition': (peticion, _mundo, cliente) => {
    exigir(peticion, 'numeroIntentos');
    cliente.bloqueoBiometria = texto(peticion, 'bloqueoAccesoAmazon') === 'S';
    return {};
  },
};
