import { pagina } from '../../../app/pagina';

/** The pages of the games. */
export const paginasApuestas = [
  // ./
  pagina('ApuestasPage', () => import('./apuestas/apuestas')),

  // bis-acierto-page/
  pagina('LoteriasBAPage', undefined, 'loterias-bis-acierto'),
  pagina('NumerosBAPage', undefined, 'numeros-bis-acierto'),
  pagina('ResumenBAPage', undefined, 'resumen-bis-acierto'),

  // boni-mas-pages/
  pagina('BonimasPage', undefined, 'boni-mas'),
  pagina('ConfirmacionBonimasPage', undefined, 'confirmacion-boni-mas'),
  pagina('ResumenBonimasPage', undefined, 'resumen-boni-mas'),

  // chance-bina-pages/
  pagina('ChanceBinaPage'),
  pagina('ConfirmacionChanceBinaPage'),
  pagina('ResumenChanceBinaPage'),

  // chance-fortuno-pages/
  pagina('ChanceFortunoPage'),
  pagina('ResumenChanceFortunoPage'),

  // chance-pages/
  pagina('ChancePage', () => import('./chance-pages/chance/chance')),
  pagina('ConfirmacionChancePage'),
  pagina('ResumenChancePage', () => import('./chance-pages/resumen-chance/resumen-chance')),

  // loteria-pages/
  pagina('LoteriaPage'),
  pagina('ResumenLoteriaPage'),

  // lumichance-pages/
  pagina('LumichancePage'),
  pagina('ResumenLumichancePage'),

  // orbela-pages/
  pagina('ConfirmacionOrbelaPage'),
  pagina('OrbelaPage'),
  pagina('ResumenOrbelaPage'),

  // vireno-pages/
  pagina('ResumenVirenoPage'),
  pagina('VirenoPage'),
];
