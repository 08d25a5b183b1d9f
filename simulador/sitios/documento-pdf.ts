/**
 * Creates a PDF of one page. It has no cross-reference table, because PDF readers rebuild a missing
 * one.
 */
export function documentoPdf(titulo: string, parrafos: string[]): string {
  const renglones = parrafos.flatMap((texto) => [...(texto.match(/.{1,80}(\s|$)/g) ?? []), '']);
  const dibujo = [
    `BT /F 18 Tf 18 TL 56 770 Td ${escrito(titulo)} Tj /F 12 Tf T* T*`,
    ...renglones.map((renglon) => `${escrito(renglon)} Tj T*`),
    'ET',
  ].join('\n');
  return `%PDF-1.4
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Kids[3 0 R]/Count 1>> endobj
3 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>> endobj
4 0 obj <</Length ${dibujo.length}>> stream
${dibujo}
endstream endobj
5 0 obj <</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>> endobj
trailer <</Root 1 0 R>>
%%EOF`;
}

/** Writes accents, parentheses and backslashes as octal codes. A plain ")" would end the text. */
function escrito(texto: string): string {
  const letras = texto.replace(
    /[^ -~]|[()\\]/g,
    (letra) => `\\${letra.charCodeAt(0).toString(8).padStart(3, '0')}`,
  );
  return `(${letras})`;
}
