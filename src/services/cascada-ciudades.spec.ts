/*
 * Checks what happens when city lists arrive late, out of order or not at all. `crear` hands the
 * tests the promise of each request, so they decide when it settles and in which order.
 */
import { Id } from '../app/contex';
import { CascadaCiudades } from './cascada-ciudades';
import { IdNombre } from './registros';

const BOYACA = [{ id: 15001, nombre: 'Tunja' }];
const HUILA = [{ id: 41001, nombre: 'Neiva' }];

/** A cascade whose lists arrive when the test says so. */
function crear() {
  // Keyed by department, so a second request for the same department would replace the first.
  const pedidos = new Map<Id, { llegar(lista: IdNombre[]): void; fallar(): void }>();
  const cascada = new CascadaCiudades(
    (id) =>
      new Promise<IdNombre[]>((llegar, rechazar) =>
        pedidos.set(id, { llegar, fallar: () => rechazar(new Error('Sin red')) }),
      ),
  );
  // The request is registered while `elegirDepartamento` is being called, so `pedido` finds it
  // right afterwards, without an await.
  return { cascada, pedido: (id: Id) => pedidos.get(id)! };
}

describe('CascadaCiudades', () => {
  it('drops a late list of another department', async () => {
    const { cascada, pedido } = crear();
    // This preference accepts any city, so Tunja would be chosen if the late list were used.
    const primera = cascada.elegirDepartamento(15, () => true);
    const segunda = cascada.elegirDepartamento(41, ({ id }) => id === 41001);
    // The newer list arrives first. When the list of 15 follows, the chosen department is 41, so
    // the first call returns false and changes nothing.
    pedido(41).llegar(HUILA);
    pedido(15).llegar(BOYACA);
    expect(await Promise.all([primera, segunda])).toEqual([false, true]);
    expect(cascada.ciudades).toEqual(HUILA);
    expect(cascada.ciudad).toEqual({ id: 41001, departamento: { id: 41 } });
  });

  it('lets a department whose cities could not be fetched be chosen again', async () => {
    const { cascada, pedido } = crear();
    const eleccion = cascada.elegirDepartamento(15);
    pedido(15).fallar();
    await expect(eleccion).rejects.toThrow('Sin red');
    expect(cascada.departamentoId).toBeUndefined();
  });

  it('keeps the newer choice when an older list fails', async () => {
    const { cascada, pedido } = crear();
    const primera = cascada.elegirDepartamento(15);
    const segunda = cascada.elegirDepartamento(41);
    // The department is 41 by now, so the failure of 15 must not clear it. The first call still
    // rejects.
    pedido(15).fallar();
    pedido(41).llegar(HUILA);
    await expect(primera).rejects.toThrow('Sin red');
    await segunda;
    expect(cascada.departamentoId).toBe(41);
  });
});
