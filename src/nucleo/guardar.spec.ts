/*
 * Stores records in sessionStorage and reads them back, to check when photos are dropped.
 */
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

it('stores no photos, and a giro without its photo uses the enrolled one', () => {
  // `cedula` and `selfie` are dropped for how their text begins. `fotosFallidas` stays despite its
  // name, because its value isn't a string.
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
  ['stores a giro with its photo', 1000, undefined],
  ['stores a giro without its photo if the photo does not fit', 4_800_000, SIN_PRUEBA],
])('%s', (_, largo, esperado) => {
  // The longer photo would fit alone, but `guardarConFotos` first tries it with 500,000 spaces
  // added, which makes over 5,300,000 characters.
  const conFoto = giro(FOTO.padEnd(largo, 'A'));
  guardarConFotos('giro', conFoto);
  expect(leer('giro')).toEqual(esperado ?? conFoto);
});
