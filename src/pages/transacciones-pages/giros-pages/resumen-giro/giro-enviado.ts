/*
 * Turns a giro into what the customer reads: the rows of the summary before sending, and the
 * receipt data afterwards. Both take the beneficiary's name from the same helper, so it looks the
 * same on both pages.
 */
import { monedaConComas, unirTextos } from 'src/services/formatos';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { sumaConceptos } from 'src/services/giros/solicitud-giro';
import { Fila } from 'src/services/recibo';

/**
 * Applies to each part of the name, not to the whole: a first surname of 40 characters keeps its
 * first 33, whatever the other parts measure.
 */
const LARGO_NOMBRE = 33;

function nombreBeneficiario({ terceroBeneficiario: quien }: GiroEnvioDto): string {
  const nombres = [quien.nombres, quien.primerApellido, quien.segundoApellido];
  return unirTextos(...nombres.map((nombre) => nombre?.slice(0, LARGO_NOMBRE)));
}

export function filasResumen(giro: GiroEnvioDto): Fila[] {
  return [
    ...giro.listaConceptos.map(({ descripcion, valor }) => ({
      etiqueta: `${descripcion}:`,
      valor: monedaConComas(valor),
    })),
    { etiqueta: 'BENEFICIARIO:', valor: nombreBeneficiario(giro) },
    {
      etiqueta: 'Valor total a descontar de su cuenta:',
      valor: monedaConComas(sumaConceptos(giro)),
      esTotal: true,
    },
  ];
}

/**
 * The balance is a separate argument because it comes from the answer to the sale, not from the
 * giro.
 */
export function datosRecibo(giro: GiroEnvioDto, saldoActual: string | number | undefined) {
  const { terceroBeneficiario: quien } = giro;
  return {
    crcActivo: giro.cargaPantallaGirosResponse?.crcActivo,
    nombreBeneficiario: nombreBeneficiario(giro),
    tipoDocumento: quien.tipoDocumento.nombre,
    identificacion: quien.identificacion,
    ciudadDestino: giro.ciudad.nombre,
    deptoDestino: giro.departamento.nombre,
    valorEnviado: Number(giro.giro.valorGiro),
    saldoActual,
  };
}
