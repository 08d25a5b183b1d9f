import { guardar, guardarConFotos } from './guardar';

const FOTO = 'data:image/png;base64,iVBOR';
const giro = (fotoReconocimiento: string) => ({
  valor: 1,
  fotoReconocimiento,
  respuestaAmazon: '{"FaceMatches":[]}',
});
const SIN_PRUEBA = {
  valor: 1,
  fotoReconocimiento: null,
  respuestaAmazon: true,
  consultaFotoEnrolamiento: true,
};
const leer = (clave: string) => JSON.parse(sessionStorage.getItem(clave)!);

it('keeps no photo, whatever it is called, and sends a giro without one to that of the back end', () => {
  const registro = {
    cedula: FOTO,
    selfie: 'iVBOR',
    fotosFallidas: { 1: 2 },
    cliente: { fotoEnrolamiento: 'iVBOR' },
  };
  guardar(sessionStorage, 'registro', { ...registro, giros: [giro(FOTO), { valor: 2 }] });
  expect(leer('registro')).toEqual({
    fotosFallidas: { 1: 2 },
    cliente: {},
    giros: [SIN_PRUEBA, { valor: 2 }],
  });
});

it.each([
  ['takes photos along', 1000, undefined],
  ['leaves out those for which there is no room, and some for the rest', 4_800_000, SIN_PRUEBA],
])('%s', (_, largo, esperado) => {
  const conFoto = giro(FOTO.padEnd(largo, 'A'));
  guardarConFotos('giro', conFoto);
  expect(leer('giro')).toEqual(esperado ?? conFoto);
});
