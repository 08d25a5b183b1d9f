/*
 * Lists the betting pages under the names by which the app opens them; the Orbela form, for
 * example, pushes `ResumenOrbelaPage` without importing its class. Each entry pairs such a name
 * with a function that imports the page's module. The module is therefore loaded when that
 * function is called, not when this list is read.
 */
import { pagina } from 'src/plataforma/paginas';

/**
 * A name is repeated as text wherever its page is opened, so renaming an entry means changing
 * those places too. Each path is written out inside its own `import()`, because a bundler has to
 * know it at build time to put the page into a separate chunk. A normal import of a page at the
 * top would load it together with this list. Some entries pass a third argument and the others
 * leave it out, so keep it when you move or copy an entry.
 */
export const paginasApuestas = [
  pagina('ApuestasPage', () => import('./apuestas/apuestas')),

  pagina(
    'LoteriasBAPage',
    () => import('./bis-acierto-page/loterias-bis-acierto/loterias-bis-acierto'),
    'loterias-bis-acierto',
  ),
  pagina(
    'NumerosBAPage',
    () => import('./bis-acierto-page/numeros-bis-acierto/numeros-bis-acierto'),
    'numeros-bis-acierto',
  ),
  pagina(
    'ResumenBAPage',
    () => import('./bis-acierto-page/resumen-bis-acierto/resumen-bis-acierto'),
    'resumen-bis-acierto',
  ),

  pagina('BonimasPage', () => import('./boni-mas-pages/boni-mas/boni-mas'), 'boni-mas'),
  pagina(
    'ConfirmacionBonimasPage',
    () => import('./boni-mas-pages/confirmacion-boni-mas/confirmacion-boni-mas'),
    'confirmacion-boni-mas',
  ),
  pagina(
    'ResumenBonimasPage',
    () => import('./boni-mas-pages/resumen-boni-mas/resumen-boni-mas'),
    'resumen-boni-mas',
  ),

  pagina('ChanceBinaPage', () => import('./chance-bina-pages/chance-bina/chance-bina')),
  pagina(
    'ConfirmacionChanceBinaPage',
    () => import('./chance-bina-pages/confirmacion-chance-bina/confirmacion-chance-bina'),
  ),
  pagina(
    'ResumenChanceBinaPage',
    () => import('./chance-bina-pages/resumen-chance-bina/resumen-chance-bina'),
  ),

  pagina('ChanceFortunoPage', () => import('./chance-fortuno-pages/chance-fortuno/chance-fortuno')),
  pagina(
    'ResumenChanceFortunoPage',
    () => import('./chance-fortuno-pages/resumen-chance-fortuno/resumen-chance-fortuno'),
  ),

  pagina('ChancePage', () => import('./chance-pages/chance/chance')),
  pagina(
    'ConfirmacionChancePage',
    () => import('./chance-pages/confirmacion-chance/confirmacion-chance'),
  ),
  pagina('ResumenChancePage', () => import('./chance-pages/resumen-chance/resumen-chance')),

  pagina('LoteriaPage', () => import('./loteria-pages/loteria/loteria')),
  pagina('ResumenLoteriaPage', () => import('./loteria-pages/resumen-loteria/resumen-loteria')),

  pagina('LumichancePage', () => import('./lumichance-pages/lumichance/lumichance')),
  pagina(
    'ResumenLumichancePage',
    () => import('./lumichance-pages/resumen-lumichance/resumen-lumichance'),
  ),

  pagina(
    'ConfirmacionOrbelaPage',
    () => import('./orbela-pages/confirmacion-orbela/confirmacion-orbela'),
  ),
  pagina('OrbelaPage', () => import('./orbela-pages/orbela/orbela')),
  pagina('ResumenOrbelaPage', () => import('./orbela-pages/resumen-orbela/resumen-orbela')),

  pagina('ResumenVirenoPage', () => import('./vireno-pages/resumen-vireno/resumen-vireno')),
  pagina('VirenoPage', () => import('./vireno-pages/vireno/vireno')),
];
