import { Juego } from './juegos';

/** The customer bets one number on one or more lotteries, at a fixed price for each lottery. */
export const BONIMAS: Juego = {
  ruta: 'boni-mas',
  titulo: 'BoniMás',
  soloTelefono: true,
  campoNumeros: 'numeroApostado',
  importes: { valorUnitario: 1500, valor: 1500, valorPromocional: 1500 },
  resumen: 'ResumenBonimasPage',
};
