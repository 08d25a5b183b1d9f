/*
 * Checks that coordinates sent as text become numbers and that a missing address stays blank.
 */
import { marcaDe } from './ficha';

it('marks an agency with missing data and with coordinates as text', () => {
  const { punto, ficha } = marcaDe({ geoLatitud: '4.7', geoLongitud: '-74.1', nombre: 'Centro' });
  expect(punto).toEqual({ lat: 4.7, lng: -74.1 });
  expect(ficha().textContent).toBe('Puntos de servicioDirección: ');
});
