/** The ten digits of a Colombian mobile number, however a contact has it; none for any other number. */
export function numeroCelular(texto: string): string | undefined {
  return /^(?:(?:00)?57)?(3\d{9})$/.exec(texto.replace(/\D/g, ''))?.[1];
}
