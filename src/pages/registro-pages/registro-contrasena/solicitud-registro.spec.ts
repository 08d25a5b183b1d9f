/*
 * Checks how `solicitudRegistro` turns the form data into a request: date format, nulls for
 * missing data, and consents. `toMatchObject` compares only the listed fields, so the others
 * aren't covered.
 */
import { RegistroUsuario } from 'src/services/registro/registro-usuario';
import { solicitudRegistro } from './solicitud-registro';

/**
 * The expiry date is empty and the place of birth is left out, which gives the first test its
 * three null fields.
 */
const registro: RegistroUsuario = {
  primerNombre: 'Juliana',
  segundoNombre: '',
  primerApellido: 'Modelo',
  segundoApellido: '',
  tipoDocumentoId: 1,
  identificacion: '1019876543',
  fechaVencimiento: '',
  fechaExpedicion: '2012-08-20',
  email: 'juliana@ejemplo.co',
  celular: '3011234567',
  numero: '3011234567',
  identificadorFisico: 'equipo',
  fechaNacimiento: '1994-08-17',
};
/**
 * The consent is false here, and the second test replaces it in a copy for each row.
 */
const cierre = {
  clave: 'hwkvuogkiqmd',
  aceptaPoliticaComercial: false,
  lugar: { nombreCiudad: 'Bogotá', nombreDepartamento: 'Bogotá D.C.' },
};

describe('solicitudRegistro', () => {
  it('formats the dates for the back end, and sends null for unknown data', () => {
    expect(solicitudRegistro(registro, cierre)).toMatchObject({
      fechaNacimiento: '17/08/1994',
      fechaExpedicion: '20/08/2012',
      fechaVencimientoPasaporte: null,
      ciudadNacimiento: null,
      deptoNacimiento: null,
      departamentoRegistro: 'Bogotá D.C.',
    });
  });

  // The two fixed consents must be "S" in both rows, which shows that the customer's choice
  // changes only `aceptacionComercial`.
  it.each([
    [true, 'S'],
    [false, 'N'],
  ])('only the commercial consent is chosen by the customer: %s', (acepta, enviado) => {
    const solicitud = solicitudRegistro(registro, { ...cierre, aceptaPoliticaComercial: acepta });
    expect(solicitud).toMatchObject({
      aceptacionComercial: enviado,
      aceptaTerminosCondiciones: 'S',
      aceptaPoliticaTratamientoDatos: 'S',
    });
  });
});
