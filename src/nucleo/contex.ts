/**
 * The session record: what the app knows about the customer, the device, the place and the current operation.
 * There is one record at a time. Read its fields directly, and change them with `write`. To survive a reload,
 * the record is saved in sessionStorage, without its photos. So never write a secret into it.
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
  /**
   * The session expired while the customer was paying. The customer may still see the result of the payment,
   * but nothing else.
   */
  soloPago?: boolean;
  fotoEnrolamiento?: string;
  /**
   * How many photos have failed in each step of the face check. An accepted photo resets the number of its
   * step; leaving the check doesn't.
   */
  fotosFallidas?: Record<number, number>;
}

/** The back end sends identifiers as numbers or as text. */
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

/**
 * Starts a new record. The four fields in `CAMPOS_QUE_NO_VUELVEN` are missing in it until they are written
 * again.
 */
export function deleteContext(): void {
  contex = registroInicial();
  for (const campo of CAMPOS_QUE_NO_VUELVEN) delete contex[campo];
}

/** Restores the record that was saved before a reload. */
export function restaurarContex(guardado: Contex): void {
  contex = guardado;
}
