/*
 * Checks when `Presencia` lets an answer through to the page that asked, and which errors it marks
 * as `anterior`. Two plain elements play the pages, and a fake `raiz` reports which of them is
 * present. The first table changes the visible page or ends the session around an answer. The
 * second varies the order in which a request and a charge begin.
 */
import { TestBed } from '@angular/core/testing';
import { deleteContext } from 'src/nucleo/contex';
import { NavController, Pilas } from 'src/plataforma/navegacion';
import { Presencia } from './presencia';

/**
 * A timer fires after the pending promise callbacks, so chains of `await` have settled by then.
 */
const reposar = () => new Promise((listo) => setTimeout(listo));

type Pedir = (presencia: Presencia, pedir: () => Promise<void>) => Promise<void>;
const cobro: Pedir = (presencia, pedir) =>
  presencia.cobrar(async () => {
    // The request now starts after the first `await` of the charge. It still counts as part of it,
    // because `cobrar` keeps its mark until the whole promise settles.
    await Promise.resolve();
    await pedir();
  });
const recibo: Pedir = (presencia, pedir) => presencia.enSesion(pedir);

// The numbers are the pages that become visible between the request of page 0 and its answer.
it.each<[string, number[], string, Pedir?]>([
  ['an answer arrives if the page stays', [], 'llega'],
  ['an answer waits while another page covers its page', [1], 'espera'],
  ['an answer arrives when its page is visible again', [1, 0], 'llega'],
  ['the answer to a charge also arrives under another page', [1], 'llega', cobro],
  ['the answer for a receipt also arrives under another page', [1], 'llega', recibo],
  ['an answer never arrives after the end of the session', [NaN, 0], 'espera'],
  ['the answer to a charge never arrives after the end of the session', [NaN, 0], 'espera', cobro],
])('%s', async (_caso, vistas, esperado, pedirPara = (_presencia, pedir) => pedir()) => {
  const paginas = [document.createElement('a'), document.createElement('b')];
  document.body.append(...paginas);
  let enVista = paginas[0];
  const pilas = TestBed.inject(Pilas);
  pilas.raiz = { presentes: () => [enVista] } as unknown as NavController;

  // A failed answer must be held back or delivered just like a successful one, so `llega` handles
  // both outcomes.
  for (const falla of [false, true]) {
    let contestar!: () => void;
    const respuesta = new Promise<void>((bien, mal) => (contestar = falla ? mal : bien));
    let estado = 'espera';
    const llega = () => (estado = 'llega');
    const presencia = TestBed.inject(Presencia);
    void pedirPara(presencia, () => presencia.entregar(respuesta)).then(llega, llega);
    await reposar();
    const [primera, ...siguientes] = vistas;
    // NaN ends the session instead of showing a page. Otherwise `enVista` changes first, so that
    // code reacting to `pestana` finds the new page.
    const mostrar = (vista: number) => {
      if (Number.isNaN(vista)) return deleteContext();
      enVista = paginas[vista];
      pilas.pestana = undefined;
    };
    // The first change comes before the answer and the others after it. With [1, 0] the answer
    // arrives under page 1 and is delivered once page 0 returns.
    if (primera !== undefined) mostrar(primera);
    contestar();
    await reposar();
    siguientes.forEach(mostrar);
    await reposar();
    expect(estado).toBe(esperado);
    mostrar(0);
  }
});

it.each([
  ['an older error of the page that charges', ['pedir', 'cobrar'], true],
  ['an older error of the page below', ['pedir', 'cambiar', 'cobrar', 'cambiar'], undefined],
  ['an error of the charge itself', ['cobrar', 'pedir'], undefined],
])('knows whether to hide %s', async (_caso, pasos, anterior) => {
  const paginas = [document.createElement('a'), document.createElement('b')];
  document.body.append(...paginas);
  // Only the first element is present. `cambiar` reverses the array in place, which brings the
  // other page to the front.
  const presentes = () => paginas.slice(0, 1);
  TestBed.inject(Pilas).raiz = { presentes } as unknown as NavController;
  const presencia = TestBed.inject(Presencia);
  let fallar!: (fallo: object) => void;
  let respuesta!: Promise<void>;
  const hacer: Record<string, () => unknown> = {
    pedir: () => (respuesta = presencia.entregar(new Promise((_, mal) => (fallar = mal)))),
    cobrar: () => presencia.empezarCobro(),
    cambiar: () => paginas.reverse(),
  };
  // In the second case one page asks and the other charges, so the authors don't overlap. In the
  // third, the request already sees the list of the new charge, so its error isn't older.
  for (const paso of pasos) hacer[paso]();
  fallar({});
  // `toEqual` ignores undefined keys, so an expected `undefined` means that the error was left
  // unmarked.
  await expect(respuesta).rejects.toEqual({ anterior });
});
