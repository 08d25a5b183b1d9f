/*
 * Checks which pages a sender must complete before a giro. `respuesta` expands a short `Caso` into
 * an answer of the back end, and the table compares the resulting page names, their order and
 * `listo` for each operation. The other tests cover what the table leaves out: the switch that
 * turns the contact page off, the parameters of that page, and the first values of the giro
 * record.
 */
import { caminoDelRemitente, VarianteRemitente } from './camino-remitente';
import { RespuestaGiros } from './transacciones-giros';

interface Caso {
  registrado?: boolean;
  peps?: boolean;
  enrolado?: boolean;
  contacto?: boolean;
  documento?: number | string;
}

/**
 * A flag that the case omits stays undefined and counts as false. The document type is 1 unless
 * the case gives another.
 */
function respuesta(caso: Caso, crcActivo = true): RespuestaGiros {
  return {
    tercero: {
      exiteEnTarn: caso.registrado,
      segundoApellido: null,
      actualizaCorreo: caso.contacto,
      tipoDocumento: { id: caso.documento ?? 1 },
    },
    crcActivo,
    abrePeps: caso.peps,
    enrolamientoUsuario: { existeEnrolamiento: caso.enrolado },
    agenciaQuenda: { codigo: 7, usuario: 'u' },
    valorMinimoEnvio: '10000',
    mensajeAlerta: 'Tu número',
  } as unknown as RespuestaGiros;
}

const CONTACTO = 'RemitenteActualizarDatosPage';
const PEPS = 'RemitentePepsGirosPage';
const ROSTRO = 'UsoBiometriaPage';
const PASAPORTE = 'RemitenteAdicional_1GirosPage';
const REGISTRO = 'RemitenteAdicional_2GirosPage';

const alDia = { registrado: true, enrolado: true };

/**
 * The operation, the sender's data, the pages in the order of opening, and whether the records are stored at
 * once.
 */
const casos: [VarianteRemitente, Caso, string[], boolean][] = [
  ['general', alDia, [], true],
  ['general', { registrado: true }, [ROSTRO], true],
  ['general', { ...alDia, contacto: true }, [CONTACTO], false],
  ['general', { ...alDia, peps: true }, [PEPS], false],
  ['general', { ...alDia, peps: true, contacto: true }, [CONTACTO], false],
  ['general', { peps: true, contacto: true }, [REGISTRO], false],
  ['general', { documento: 5 }, [PASAPORTE], false],
  ['general', { documento: '5' }, [REGISTRO], false],
  ['remitente', alDia, [ROSTRO], false],
  ['remitente', { ...alDia, contacto: true }, [CONTACTO], false],
  ['submenu', alDia, [], true],
  ['submenu', { ...alDia, peps: true }, [PEPS], false],
  ['submenu', { registrado: true }, [ROSTRO], true],
  ['submenu', { registrado: true, contacto: true }, [CONTACTO, ROSTRO], true],
  ['submenu', { registrado: true, contacto: true, peps: true }, [ROSTRO], true],
  ['submenu', { documento: 5 }, [PASAPORTE], true],
  ['submenu', { enrolado: true }, [REGISTRO], false],
  ['retira', { registrado: true }, [], true],
  ['retira', { ...alDia, contacto: true }, [CONTACTO], false],
  ['retira', {}, [REGISTRO], false],
  ['retira', { documento: 5 }, [], false],
];

// For example, `submenu` with a registered sender, no registered face and old contact data gives
// the contact page and then the face check, with `listo` true. If the questions are due as well,
// the contact page is dropped and only the face check remains.
test.each(casos)('%s: a sender with %j must pass the pages %j', (quien, caso, esperadas, listo) => {
  const camino = caminoDelRemitente(respuesta(caso), quien);
  expect(camino.paginas.map(({ nombre }) => nombre)).toEqual(esperadas);
  expect(camino.listo).toBe(listo);
});

// The sender's contact data is old here too, but `crcActivo` is false, and the general operation
// has nothing else to ask.
test('the contact page opens only if the back end requires it', () => {
  const caso = { ...alDia, contacto: true };
  expect(caminoDelRemitente(respuesta(caso, false)).paginas).toEqual([]);
});

test('the contact page receives the next step, and whether it belongs to a cash withdrawal', () => {
  // The contact page comes before the questions, so it is the first page even if `peps` is true.
  // Without `quien`, the general operation applies.
  const parametros = (peps: boolean, quien?: VarianteRemitente) =>
    caminoDelRemitente(respuesta({ ...alDia, contacto: true, peps }), quien).paginas[0].parametros;
  const objMensajeDOF = { mensajePrueba: 'Tu número' };
  expect(parametros(false)).toMatchObject({
    objActualizarRemitente: { objTransaccion: { objMensajeDOF } },
  });
  const conPreguntas = parametros(true);
  expect(conPreguntas).toMatchObject({
    objActualizarRemitente: { objDatosConfiguracion: { listarPeps: true } },
  });
  // The key must be absent, not false: it is spread into the parameters only for a cash
  // withdrawal.
  expect(conPreguntas).not.toHaveProperty('retira');
  expect(parametros(false, 'retira')).toHaveProperty('retira', true);
});

test('the giro starts with the customer as its sender', () => {
  // The values differ from those in the answer: the null surname becomes empty text, the text
  // '10000' becomes a number, and `codigo` and `usuario` get new names.
  expect(caminoDelRemitente(respuesta(alDia)).objTransaccion.objgiroDto).toMatchObject({
    terceroRemitente: { segundoApellido: '', declaracionMarcacion: 'N' },
    giro: { valorMinimo: 10000 },
    agenciaOrigen: { codigoAgencia: 7, usuarioAgencia: 'u' },
  });
});
