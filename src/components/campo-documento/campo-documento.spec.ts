/*
 * Checks when the choice of a document type clears the number, using the component's class
 * directly, without rendering its template.
 */
import { NombreForma } from 'src/services/formularios/documentos';
import { CampoDocumentoComponent } from './campo-documento';

it.each<[NombreForma, string, number, string]>([
  ['giro', 'empties the number', 5, ''],
  ['giro', 'keeps the number if the type is the same', 1, '1012'],
  ['transferencia', 'keeps the number', 5, '1012'],
])('in the form "%s" the choice of a type %s', (forma, _efecto, elegido, esperado) => {
  const tipos = [{ id: 1 }, { id: 5 }];
  const campo = new CampoDocumentoComponent<{ id: number }>();
  Object.assign(campo, { forma, opciones: tipos, tipo: tipos[0] });
  let numero = '1012';
  // Plays the parent's part. If nothing is emitted, `numero` stays "1012", which is what the two
  // "keeps" rows expect.
  campo.valorChange.subscribe((valor) => (numero = valor));
  campo.elegirTipo(tipos.find(({ id }) => id === elegido)!);
  expect(numero).toBe(esperado);
});
