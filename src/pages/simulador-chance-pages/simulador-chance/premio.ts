import { ModalidadChance, Retencion } from 'src/services/consultas/simulador-chance';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/** Drops the fraction of a peso. */
const enPesos = (valor: number) => `$${formatearNumeroMoneda(Math.trunc(valor)) || 0}`;

export interface Premio {
  apuesta: Fila[];
  premio: Fila[];
  neto: string;
}

/** Calculates the prize of a bet. The IVA is taken off the bet first, and a large prize is taxed. */
export function calcularPremio(
  apuesta: number,
  { iva = 0, premioPorPeso = 0 }: ModalidadChance,
  { porcentaRetencionPremio: porcentaje = 0, numeroUvt, valorUvt }: Retencion,
): Premio {
  const porcentajeIva = Math.trunc(Number(iva));
  const valorIva = Math.round((apuesta * porcentajeIva) / 100);
  const bruto = Number(premioPorPeso) * (apuesta - valorIva);
  const gravado = bruto >= Number(numeroUvt) * Number(valorUvt);
  const retencion = gravado ? (bruto * Number(porcentaje)) / 100 : 0;
  return {
    apuesta: [
      { etiqueta: `Valor IVA(${porcentajeIva}%):`, valor: enPesos(valorIva) },
      { etiqueta: 'Valor neto apuesta:', valor: enPesos(apuesta - valorIva) },
    ],
    premio: [
      { etiqueta: 'Premio bruto:', valor: enPesos(bruto) },
      { etiqueta: `Retención ${porcentaje}%`, valor: enPesos(retencion) },
    ],
    neto: enPesos(bruto - retencion),
  };
}
