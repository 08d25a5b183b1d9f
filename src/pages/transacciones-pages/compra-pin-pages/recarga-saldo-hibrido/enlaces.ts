import { PasarelaContex } from 'src/services/pasarelas/pasarelas';
import { RespuestaPasarelaHibrida } from 'src/services/pasarelas/transacciones-pasarelas';

type Enlace = RespuestaPasarelaHibrida['mensajesParametrizables'][number];

/** Tells which links of the back end's list belong to a gateway. */
const PROPIOS: Partial<Record<PasarelaContex, (link: string) => boolean>> = {
  WOMPI: (link) => !link.includes('placetopay'),
  P2P: (link) => !link.includes('wompi'),
  GLIC: (link) => link.includes('frecuentes'),
};

/** Returns the links for a gateway, and the links to the company's own sites. */
export function enlacesDe(pasarela: PasarelaContex, enlaces: readonly Enlace[] = []): Enlace[] {
  return enlaces
    .filter(({ links }) => links?.link)
    .filter(({ links: { link } }) => link.includes('quenda') || PROPIOS[pasarela]?.(link))
    .sort((a, b) => (a.texto < b.texto ? 1 : -1));
}
