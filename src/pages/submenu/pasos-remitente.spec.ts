/*
 * Checks which pages a sender must pass before a giro, and whether the data for the later pages
 * are already prepared. `respuesta` turns a few flags into an answer of the back end, so each case
 * names only what matters to it.
 */
import { RespuestaGiros } from '../../services/giros/transacciones-giros';
import { pasosDelRemitente } from './pasos-remitente';

interface Caso {
  registrado?: boolean;
  peps?: boolean;
  enrolado?: boolean;
  contacto?: boolean;
  pasaporte?: boolean;
}

/**
 * Flags left out of a case stay undefined and must count as false. The passport's id is a text
 * while the other id is a number, so the cases cover both forms.
 */
function respuesta({ registrado, peps, enrolado, contacto, pasaporte }: Caso): RespuestaGiros {
  return {
    tercero: {
      exiteEnTarn: registrado,
      segundoApellido: null,
      actualizaCorreo: contacto,
      tipoDocumento: { id: pasaporte ? '5' : 1 },
    },
    crcActivo: true,
    abrePeps: peps,
    enrolamientoUsuario: { existeEnrolamiento: enrolado },
    agenciaQuenda: { codigo: 7, usuario: 'u' },
    valorMinimoEnvio: '10000',
  } as unknown as RespuestaGiros;
}

const CONTACTO = 'RemitenteActualizarDatosPage';
const PEPS = 'RemitentePepsGirosPage';
const ROSTRO = 'UsoBiometriaPage';

/** Pages from bottom to top, and whether the records are ready for the later pages. */
const casos: [Caso, string[], boolean][] = [
  [{ registrado: true, enrolado: true }, [], true],
  [{ registrado: true, enrolado: true, contacto: true }, [CONTACTO], false],
  [{ registrado: true }, [ROSTRO], true],
  [{ registrado: true, contacto: true }, [CONTACTO, ROSTRO], true],
  [{ registrado: true, peps: true, enrolado: true }, [PEPS], false],
  [{ registrado: true, peps: true, enrolado: true, contacto: true }, [CONTACTO], false],
  [{ registrado: true, peps: true, contacto: true }, [ROSTRO], true],
  [{ peps: true, enrolado: true, contacto: true }, ['RemitenteAdicional_2GirosPage'], false],
  [{ pasaporte: true }, [ROSTRO, 'RemitenteAdicional_1GirosPage'], true],
];

test.each(casos)('a sender %j passes %j', (caso, esperadas, listo) => {
  const { paginas, traspaso } = pasosDelRemitente(respuesta(caso));
  // The order matters too. A sender without enrolment whose contact data are due gets the contact
  // page below and the face page on top, so the face page comes first.
  expect(paginas.map(({ nombre }) => nombre)).toEqual(esperadas);
  expect(!!traspaso).toBe(listo);
});

// If both steps are due for an enrolled sender, only the contact page is in the list. Its
// `siguientePage` then says what follows: 2 for the questions, 1 without them.
test('the contact data lead on to the questions about public offices when those are due', () => {
  const siguiente = (peps: boolean) => {
    const caso = { registrado: true, enrolado: true, contacto: true, peps };
    const [{ parametros }] = pasosDelRemitente(respuesta(caso)).paginas;
    return (parametros['objActualizarRemitente'] as { siguientePage: number }).siguientePage;
  };
  expect([siguiente(false), siguiente(true)]).toEqual([1, 2]);
});

// Covers the conversions as well: a null second surname becomes an empty text, and the minimum
// "10000" becomes a number. `toMatchObject` ignores fields that aren't listed here.
test('the giro starts with the customer as its sender', () => {
  const { traspaso } = pasosDelRemitente(respuesta({ registrado: true, enrolado: true }));
  expect(traspaso?.objTransaccion).toMatchObject({
    objgiroDto: {
      terceroRemitente: { segundoApellido: '', declaracionMarcacion: 'N' },
      giro: { valorMinimo: 10000 },
      agenciaOrigen: { codigoAgencia: 7, usuarioAgencia: 'u' },
    },
  });
});
