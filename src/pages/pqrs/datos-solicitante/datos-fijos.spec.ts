import { datosFijos } from './datos-fijos';

const quien = {
  primerNombre: 'ÁNGELA',
  segundoNombre: '',
  primerApellido: 'EJEMPLO',
  segundoApellido: '',
  email: 'angela@ejemplo.co',
  tipoDocumento: 'Cédula',
  tipoDocumentoId: 1,
  numeroDocumento: '1012345678',
  numCelular: '3001234567',
  telefono: '',
  direccion: 'Calle 1',
};

const faltas = (cambios: Partial<typeof quien>) => {
  return Object.values(datosFijos({ ...quien, ...cambios }))
    .flat()
    .filter(({ valido }) => !valido)
    .map(({ nombre, reparo }) => [nombre, reparo]);
};

it.each([
  [{}, []],
  [{ primerNombre: '' }, [['txtPrimerNombre', 'Este campo es requerido.']]],
  [
    { email: 'angela' },
    [['txtEmail', 'La dirección de correo electrónico no tiene un formato válido']],
  ],
  [{ numeroDocumento: 'PX123456' }, []],
  [{ numeroDocumento: 'PX-1' }, [['txtNumeroDocumento', undefined]]],
  [{ telefono: '12' }, [['txtTelefono', 'Se requieren mínimo 3 caracteres']]],
  [{ telefono: '601-1' }, [['txtTelefono', 'Éste campo solo permite el ingreso de números']]],
])('finds the errors of %j', (cambios, esperadas) => {
  expect(faltas(cambios)).toEqual(esperadas);
});
