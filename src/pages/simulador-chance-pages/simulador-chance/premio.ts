import { ModalidadChance, Retencion } from 'src/services/consultas/simulador-chance';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/** Whole pesos, without their fraction. */
const enPesos = (valor: number) => `$${formatearNumeroMoneda(Math.trunc(valor)) || 0}`;

export interface Premio {
  apuesta: Fila[];
  premio: Fila[];
  neto: string;
}

/** What a bet wins: its IVA is taken first, and a large prize is taxed. */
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
