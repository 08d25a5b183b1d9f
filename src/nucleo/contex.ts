/**
 * The session context: the facts of the current user, device, place and
 * operation. One record for the whole run; read it directly, change it with
 * `write`. All of it but the photos is kept in the browser while the page is
 * away, so nothing secret may ever be written into it.
 */
export interface Contex {
  billetera_id?: string;
  numero?: string;
  usuario_id?: string;
  usuario_nombre?: string;
  usuario_apellido1?: string;
  usuario_apellido2?: string;
  es_nativo?: boolean;
  ciudad?: string;
  departamento?: string;
  plataforma?: string;
  identificadorFisico?: string;
  colaborador_id?: Id;
  cola_propietario_id?: Id;
  departamento_Id?: Id;
  ciudad_Id?: Id;
  timeOut?: string | number;
  existe_login?: boolean;
  saldo_actual?: string | number;
  timeoutAmazon?: string | number;
  connectTimeoutAmazon?: string | number;
  navegador?: string;
  latitud?: number | string;
  longitud?: number | string;
  keyCaptcha?: string;
  idTransaccion?: string;
  so?: 'ios' | 'android' | '';
  objTransaccion?: unknown;
  pasarela?: string;
  es_pagoDirecto?: 'S' | 'N';
  email?: string;
  saldo_congelado?: string | number;
  objDatosConfiguracion?: unknown;
  /** The time of the session was up while its customer paid: he may see how that went, and no more. */
  soloPago?: boolean;
  fotoEnrolamiento?: string;
  /** The failed photos of each step of a face check, until one passes: leaving it gives no new tries. */
  fotosFallidas?: Record<number, number>;
}

/** An identifier as the back end sends it. */
export type Id = string | number;

const CAMPOS_QUE_NO_VUELVEN = ['so', 'objTransaccion', 'pasarela', 'es_pagoDirecto'] as const;

function registroInicial(): Contex {
  return {
    billetera_id: '',
    numero: '',
    usuario_id: '',
    usuario_nombre: '',
    usuario_apellido1: '',
    usuario_apellido2: '',
    es_nativo: false,
    ciudad: '',
    departamento: '',
    plataforma: '',
    identificadorFisico: '',
    colaborador_id: '',
    cola_propietario_id: '',
    departamento_Id: '',
    ciudad_Id: '',
    timeOut: '900000',
    existe_login: false,
    saldo_actual: '',
    timeoutAmazon: '',
    connectTimeoutAmazon: '',
    navegador: '',
    latitud: '',
    longitud: '',
    keyCaptcha: '',
    idTransaccion: '',
    so: '',
    objTransaccion: [],
    pasarela: '',
    es_pagoDirecto: 'N',
    email: '',
    saldo_congelado: '',
  };
}

export let contex: Contex = registroInicial();

export function write<K extends keyof Contex>(campo: K, valor: Contex[K]): void {
  contex[campo] = valor;
}

/** A fresh record; four fields stay absent until a page writes them again. */
export function deleteContext(): void {
  contex = registroInicial();
  for (const campo of CAMPOS_QUE_NO_VUELVEN) delete contex[campo];
}

/** Puts back the record that was kept while the page was away. */
export function restaurarContex(guardado: Contex): void {
  contex = guardado;
}
