import { TestBed } from '@angular/core/testing';
import { deleteContext } from 'src/nucleo/contex';
import { NavController, Pilas } from 'src/plataforma/navegacion';
import { Presencia } from './presencia';

const reposar = () => new Promise((listo) => setTimeout(listo));

// Between the request of page 0 and its answer, these pages come into view one after the other.
it.each<[string, number[], string, boolean?]>([
  ['the page stays', [], 'llega'],
  ['another page covers it', [1], 'espera'],
  ['another page covers it for a while', [1, 0], 'llega'],
  ['a charge, and another page covers it', [1], 'llega', true],
  ['the session ends', [NaN, 0], 'espera'],
  ['a charge, and the session ends', [NaN, 0], 'espera', true],
])('%s', async (_caso, vistas, esperado, deSesion) => {
  const paginas = [document.createElement('a'), document.createElement('b')];
  document.body.append(...paginas);
  let enVista = paginas[0];
  const pilas = TestBed.inject(Pilas);
  pilas.raiz = { presentes: () => [enVista] } as unknown as NavController;

  for (const falla of [false, true]) {
    let contestar!: () => void;
    const respuesta = new Promise<void>((bien, mal) => (contestar = falla ? mal : bien));
    let estado = 'espera';
    const llega = () => (estado = 'llega');
    const presencia = TestBed.inject(Presencia);
    const pedir = () => presencia.entregar(respuesta);
    void (deSesion ? presencia.enSesion(pedir) : pedir()).then(llega, llega);
    const [primera, ...siguientes] = vistas;
    const mostrar = (vista: number) => {
      if (Number.isNaN(vista)) return deleteContext();
      enVista = paginas[vista];
      pilas.pestana = undefined;
    };
    if (primera !== undefined) mostrar(primera);
    contestar();
    await reposar();
    siguientes.forEach(mostrar);
    await reposar();
    expect(estado).toBe(esperado);
    mostrar(0);
  }
});
