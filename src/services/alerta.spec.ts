import { TestBed } from '@angular/core/testing';
import { deleteContext } from 'src/nucleo/contex';
import { ModalController, OpcionesModal } from 'src/plataforma/modales';
import { Parametros } from 'src/plataforma/vistas';
import { AlertaProvider } from './alerta';
import { Recibo } from './recibo';

/** A modal that opens and closes without animations. */
class ModalDePrueba {
  readonly mostrado = Promise.resolve();
  readonly cierre: Promise<unknown>;
  /** "sigue": open. "quitado": closed by the service. "tocado": closed by the customer. */
  estado = 'sigue';
  enCamino = true;
  private terminar!: (resultado: unknown) => void;

  constructor(
    readonly pagina = 'propio',
    readonly datos: Parametros = {},
    readonly opciones: OpcionesModal = {},
  ) {
    this.cierre = new Promise((resolver) => (this.terminar = resolver));
    void this.mostrado.then(() => (this.enCamino = false));
  }

  dismiss(resultado?: unknown): void {
    if (this.estado === 'sigue') this.estado = 'quitado';
    this.enCamino = false;
    this.terminar(resultado);
  }

  /** The customer taps a button of the modal. */
  tocar(resultado: unknown): void {
    this.estado = 'tocado';
    this.terminar(resultado);
  }
}

function preparar() {
  const modales: ModalDePrueba[] = [];
  const abrir = (pagina?: string, datos?: Parametros, opciones?: OpcionesModal) => {
    const modal = new ModalDePrueba(pagina, datos, opciones);
    modales.push(modal);
    return modal;
  };
  TestBed.configureTestingModule({
    providers: [{ provide: ModalController, useValue: { abrir, abiertos: modales } }],
  });
  return { alerta: TestBed.inject(AlertaProvider), modales, abrir };
}

const reposar = () => new Promise((listo) => setTimeout(listo));

/** Returns the result, or "pendiente" if it hasn't arrived yet. */
async function desenlace(resultado: Promise<unknown>): Promise<unknown> {
  return Promise.race([resultado, reposar().then(() => 'pendiente')]);
}

describe('the open modals after the steps', () => {
  // "propio": a page registers its own modal. "libera": the page releases the modal after it has closed.
  // "toca1": the customer taps a button of the first modal.
  it.each([
    ['aviso aviso', 'quitado, sigue'],
    ['aviso pregunta', 'quitado, sigue'],
    ['pregunta aviso', 'quitado, sigue'],
    ['aviso recibo', 'quitado, sigue'],
    // A notice that replaces another isn't tracked, so the third notice leaves the second one open.
    ['aviso aviso aviso', 'quitado, sigue, sigue'],
    ['aviso aviso aviso aviso', 'quitado, sigue, quitado, sigue'],
    // Any modal that closes ends the tracking, even if the tracked modal is still open.
    ['aviso aviso aviso toca2 aviso', 'quitado, tocado, sigue, sigue'],
    // Modals about a charge stay open, and later ones open above them.
    ['recibo aviso pregunta propio recibo aviso', 'sigue, quitado, sigue, quitado, sigue, sigue'],
    ['importante aviso aviso', 'sigue, quitado, sigue'],
    ['cierre quita aviso', 'sigue, sigue'],
    // The modal of a page.
    ['propio aviso', 'quitado, sigue'],
    ['propio pregunta', 'quitado, sigue'],
    ['propio aviso libera toca2 pregunta aviso', 'quitado, tocado, quitado, sigue'],
    // After a page has released its modal, the next modal stays tracked even when it has closed.
    ['libera pregunta toca1 recibo aviso', 'tocado, sigue, sigue'],
    [
      'libera pregunta toca1 recibo aviso toca3 pregunta aviso',
      'tocado, sigue, tocado, quitado, sigue',
    ],
    // The choice of a ticket and the notice about a lost connection close no other modal, and stay open.
    ['aviso billetes aviso', 'quitado, sigue, sigue'],
    ['aviso conexion aviso', 'quitado, sigue, sigue'],
  ])('%s', async (pasos, esperado) => {
    const { alerta, modales, abrir } = preparar();
    const dar: Record<string, () => unknown> = {
      aviso: () => alerta.informacion({}),
      pregunta: () => alerta.confirmacion({}),
      importante: () => alerta.informacion({ permanece: true }),
      recibo: () => alerta.funConfirTransaccionModal({} as Recibo),
      cierre: () => alerta.finalizarUQX({}),
      quita: () => alerta.dismiss(),
      billetes: () => alerta.confirmacionNumLoteria({}),
      conexion: () => alerta.error({ titulo: 'Problemas de conexión' }),
      propio: () => alerta.setModalExterno(abrir() as never),
      libera: () => alerta.setModalExterno(),
    };
    for (const paso of pasos.split(' ')) {
      const [, tocado] = /^toca(\d)$/.exec(paso) ?? [];
      if (tocado) modales[Number(tocado) - 1].tocar(true);
      else void dar[paso]();
      await reposar();
    }
    expect(modales.map(({ estado }) => estado).join(', ')).toBe(esperado);
  });
});

it('two equal notices open one modal, and only one caller continues', async () => {
  const { alerta, modales } = preparar();
  // After these steps a new notice isn't tracked, so a second one would open above it.
  alerta.setModalExterno();
  void alerta.confirmacion({});
  modales[0].tocar(true);
  await reposar();
  const avisos = [1, 2].map(() => alerta.informacion({ mensaje: 'Revisa la fecha' }));
  await reposar();
  expect(modales).toHaveLength(2);
  modales[1].tocar(true);
  expect(await Promise.all(avisos.map(desenlace))).toEqual(['pendiente', '']);
});

it('a notice that was closed before it appeared can open again', async () => {
  const { alerta, modales } = preparar();
  void alerta.informacion({ mensaje: 'Tu sesión ha caducado' });
  modales[0].dismiss();
  void alerta.informacion({ mensaje: 'Tu sesión ha caducado' });
  await reposar();
  expect(modales.map(({ estado }) => estado)).toEqual(['quitado', 'sigue']);
});

it('a notice of informarLuego waits until a question and its follow-up are answered', async () => {
  const { alerta, modales } = preparar();
  void alerta.confirmacion({}).then(() => alerta.confirmacion({}));
  void alerta.informarLuego({ mensaje: 'Tenías otra sesión abierta.' });
  for (const abiertas of [1, 2, 3]) {
    expect(modales).toHaveLength(abiertas);
    modales[abiertas - 1].tocar(true);
    await reposar();
    await reposar();
  }
  expect(modales[2].datos['mensaje']).toBe('Tenías otra sesión abierta.');
});

describe('the result for the caller', () => {
  type Operacion = 'informacion' | 'alerta' | 'error' | 'confirmacion' | 'confirmacionNumLoteria';

  it.each<[Operacion, unknown, unknown]>([
    ['informacion', true, ''],
    ['informacion', undefined, 'pendiente'],
    ['alerta', undefined, 'pendiente'],
    ['error', true, ''],
    ['confirmacion', true, true],
    ['confirmacion', undefined, false],
    ['confirmacionNumLoteria', { numero: '1234' }, { numero: '1234' }],
    ['confirmacionNumLoteria', undefined, undefined],
  ])('after %s closes with %j: %j', async (operacion, cierre, esperado) => {
    const { alerta, modales } = preparar();
    const resultado = alerta[operacion]({});
    modales[0].tocar(cierre);
    expect(await desenlace(resultado)).toEqual(esperado);
  });

  it('never arrives after a notice of a lost connection', async () => {
    const { alerta, modales } = preparar();
    const resultado = alerta.error({ titulo: 'Problemas de conexión', mensaje: 'No hay.' });
    expect(modales[0].pagina).toBe('ProblemasConexionPage');
    modales[0].tocar(true);
    expect(await desenlace(resultado)).toBe('pendiente');
  });
});

it.each(['informacion', 'confirmacion'] as const)('%s never opens without a text', (operacion) => {
  const { alerta, modales } = preparar();
  void alerta[operacion]({ mensaje: '' });
  expect(modales[0].datos['mensaje']).toBeTruthy();
});

it.each<['alerta' | 'error' | 'confirmacion', { titulo?: string }, string, string]>([
  ['alerta', { titulo: '' }, 'ModalInformacionPage', 'Atención'],
  ['error', {}, 'ModalInformacionPage', 'Error inesperado'],
  ['error', { titulo: 'problemas de conexion' }, 'ModalInformacionPage', 'problemas de conexion'],
  ['confirmacion', {}, 'ModalConfirmarPage', 'Confirmación'],
])('%s with %j opens %s with the title %s', (operacion, opciones, pagina, titulo) => {
  const { alerta, modales } = preparar();
  void alerta[operacion](opciones);
  expect(modales[0]).toMatchObject({ pagina, datos: { titulo } });
});

it.each<
  [
    'informacion' | 'ayuda' | 'finalizarUQX' | 'funTransaccionExitosa',
    { permanece?: boolean },
    boolean,
  ]
>([
  ['informacion', {}, false],
  ['informacion', { permanece: true }, true],
  ['ayuda', {}, false],
  ['finalizarUQX', {}, true],
  ['funTransaccionExitosa', {}, true],
])('%s with %j ignores taps meant for the page below: %s', (operacion, opciones, esperado) => {
  const { alerta, modales } = preparar();
  void alerta[operacion](opciones);
  expect(!!modales[0].opciones.trasCobro).toBe(esperado);
});

it.each([
  ['a newer notice calls alIrse', false, 1],
  ['the end of the session does not call alIrse', true, 0],
])('a notice closed by %s', async (_quien, termina, veces) => {
  const { alerta, modales } = preparar();
  const alIrse = vi.fn();
  void alerta.informacion({ mensaje: 'Hoy no.', alIrse });
  if (termina) deleteContext();
  modales[0].dismiss();
  await reposar();
  expect(alIrse).toHaveBeenCalledTimes(veces);
});
