/**
 * The data of the simulator: the customers with their wallets, and everything that changes while the
 * simulator runs. All people are invented. Every PIN is 2580.
 *
 * | Mobile     | Customer            | Use this customer to try                                   |
 * |------------|---------------------|------------------------------------------------------------|
 * | 3001234567 | Ángela, CC          | the usual case: complete data, any device, $185.000        |
 * | 3001112222 | Bruno, CC           | a new device, which must be confirmed with a one-time code |
 * | 3003334444 | Chiara, CE          | a foreign document                                         |
 * | 3005556666 | Dmitri, PA          | a passport                                                 |
 * | 3007778888 | Elisa, TI           | an adult who still has the identity card of a minor        |
 * | 3009990000 | Fermín, CC          | incomplete data, and giro terms that aren't accepted yet   |
 * | 3002223333 | Gloria, CC          | a blocked wallet, which only the PIN recovery unblocks     |
 * | 3004445555 | Hugo, CC            | $30.000 on hold, and an open session on another device     |
 * | 3006667777 | Irene, CC           | no money, no face photo, and not in the giro registry      |
 *
 * Some customers have extra steps before they can send a giro (`debeEnGiros`). Bruno takes a photo,
 * Chiara declares where the money comes from, Elisa confirms her contact data, and Fermín answers the
 * questions for politically exposed persons (PEP). Like Irene, Dmitri isn't in the giro registry.
 *
 * Any other mobile number is new and goes through the sign-up. The document CC 1098765432 belongs to a
 * person whom the network knows but who has no wallet.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { deserialize, serialize } from 'node:v8';
import ajustes from '../ajustes/demo.json' with { type: 'json' };
import { haceAnios } from './fechas';
import { Rechazo } from './peticion';
import type { Foto } from './rostro';

export const INTENTOS = 3;

export interface Persona {
  tipoDocumentoId: number;
  identificacion: string;
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  celular: string;
  email: string;
}

export interface Movimiento {
  transaccionId: string;
  fecha: Date;
  /** Negative when money leaves the wallet. */
  valor: number;
  productoId: string;
  subproductoId: string;
  /** The names of the product and the subproduct. */
  tipo: [string, string];
  colaboradorId: number;
  /** Document number of the friend for whom the customer placed the bet. */
  apostador?: string;
  /** Rows for the detail of the movement, besides its date, ids, product and value. */
  detalle: [etiqueta: string, valor: string][];
  /**
   * The app reads the detail of this movement by position, not by label, so the simulator must not
   * add rows for product and value.
   */
  porLugar?: boolean;
}

export interface GiroRecibido {
  pin: string;
  remitente: string;
  valor: number;
  fecha: Date;
  estado: 'DISPONIBLE' | 'PAGADO';
}

export interface GiroEnviado {
  pin: string;
  valor: number;
  fecha: Date;
  estado: 'PENDIENTE' | 'PAGADO' | 'CONGELADO';
  destino: string;
  beneficiario: Pick<Persona, 'tipoDocumentoId' | 'identificacion'> & {
    nombres: string;
    apellido: string;
  };
}

export interface Cliente extends Persona {
  /** The mobile number that identifies the wallet. `celular` is only contact data. */
  numero: string;
  pin: string;
  intentosPin: number;
  saldo: number;
  congelado: number;
  /** Devices from which the customer logs in without a one-time code. "todos" means any device. */
  dispositivos: string[] | 'todos';
  telefono: string | null;
  direccion: string | null;
  /**
   * Dates are "dd/MM/yyyy". Cities are ids: 0 when the city is unknown, or the id of the department
   * when only that is known.
   */
  fechaNacimiento: string | null;
  fechaExpedicion: string | null;
  fechaVencimiento: string | null;
  lugarExpedicion: string | null;
  ciudadExpedicion: number;
  ciudadNacimiento: number;
  ciudadResidencia: number;
  generoId: number;
  paisId: number;
  autorizacionComercial: 'S' | 'N';
  fechaAutorizacionComercial: string | null;
  /** The customer, now an adult, has been told to register the adult document. */
  avisadoMayorDeEdad: boolean;
  sesionEnOtroEquipo: boolean;
  /**
   * `enRegistro`: the giro registry knows the customer. `enrolado`: the back end has a photo for
   * face checks.
   */
  enRegistro: boolean;
  enrolado: boolean;
  /**
   * The photo that the app took to enrol the customer. Absent for customers who are enrolled from
   * the start.
   */
  fotoEnrolada?: string;
  /**
   * Extra steps before this customer can send a giro. "rostro" and "fondos" are required each time,
   * the others only once.
   */
  debeEnGiros: ('rostro' | 'fondos' | 'contacto' | 'peps')[];
  bloqueoBiometria: boolean;
  aceptaTerminos: boolean;
  aceptaTerminosOrbela: boolean;
  /** Whether received giros go to the wallet automatically. "*": the customer hasn't chosen yet. */
  pagoAutomatico: 'S' | 'N' | '*';
  /** Amount of the withdrawal that waits to be collected at an agency, or 0. */
  retiroPendiente: number;
  girosRecibidos: GiroRecibido[];
  girosEnviados: GiroEnviado[];
  movimientos: Movimiento[];
}

/**
 * The session that belongs to a token. The temporary token of a sign-up or a PIN recovery has no
 * `cliente`.
 */
export interface Sesion {
  numero: string;
  cliente?: Cliente;
}

export interface Pago {
  transaccionId: string;
  fecha: Date;
  cliente: Cliente;
  valor: number;
  pasarela: string;
  colaboradorId: number;
  /** The payment is for a giro, not a top-up, so its approval doesn't raise the balance. */
  directo: boolean;
  estado: 'PENDIENTE' | 'APROBADA' | 'RECHAZADA';
}

/** A complaint. The app uploads its files first, with the same `uuid`. */
export interface Queja {
  uuid: string;
  numeroCaso: number;
  cun: string;
  fecha: Date;
  identificacion: string;
}

export interface Adjunto {
  id: number;
  uuid: string;
  nombre: string;
  /** Size of the file. 0 until the app has uploaded the content. */
  bytes: number;
}

interface Codigo {
  codigo: string;
  intentos: number;
  /** Number of codes sent since the customer last entered a correct one. */
  pedidos: number;
  aceptado: boolean;
}

/** Settings of the simulated phone. Tests can change them. */
export interface AjustesTelefono {
  identificador: string;
  modelo: string;
  versionSistema: string;
  gps: boolean;
  posicion: { latitud: number; longitud: number };
  /**
   * "prompt": the customer allows it when asked. "prompt-with-rationale": the customer refuses, but
   * the app may ask again. "approximate": the customer only allows an approximate position.
   */
  permisos: Record<'ubicacion' | 'camara' | 'contactos', string>;
  red: 'wifi' | 'cellular' | 'none' | 'unknown';
  /** The code that the barcode scanner reads. null: the customer closes the scanner. */
  escaner: { texto: string; formato: string } | null;
  contactos: { nombre: string; celular: string }[];
  /** Whether the in-app browser can open pages. */
  navegador: boolean;
}

export type CambiosTelefono = Partial<Omit<AjustesTelefono, 'permisos'>> & {
  permisos?: Partial<AjustesTelefono['permisos']>;
};

const CEDULA_DE_PRUEBA = [
  '03',
  'PubDSK_1',
  '000000001019876543MODELO',
  'PRUEBA',
  'JULIANA',
  'ANDREA',
  '0F1994081716001O+',
].join('\0\0');

const TELEFONO: AjustesTelefono = {
  identificador: 'telefono-de-prueba',
  modelo: 'Simulado',
  versionSistema: '14',
  gps: true,
  posicion: { latitud: 4.711, longitud: -74.0721 },
  permisos: { ubicacion: 'prompt', camara: 'prompt', contactos: 'prompt' },
  red: 'wifi',
  escaner: { texto: CEDULA_DE_PRUEBA, formato: 'PDF_417' },
  contactos: [
    { nombre: 'Bruno Muestra', celular: '300 111 2222' },
    { nombre: 'Mamá', celular: '+57 300 444 5555' },
  ],
  navegador: true,
};

const BOGOTA = 11001;
const CALDAS = 17;
const COLOMBIA = 57;

function crearCliente(datos: Partial<Cliente> & Persona & { numero: string }): Cliente {
  return {
    pin: '2580',
    intentosPin: INTENTOS,
    saldo: 50_000,
    congelado: 0,
    dispositivos: 'todos',
    telefono: '6015550100',
    direccion: 'Calle 12 # 34-56',
    fechaNacimiento: '12/05/1990',
    fechaExpedicion: '20/05/2008',
    fechaVencimiento: null,
    lugarExpedicion: 'Bogotá',
    ciudadExpedicion: BOGOTA,
    ciudadNacimiento: BOGOTA,
    ciudadResidencia: BOGOTA,
    generoId: 1,
    paisId: COLOMBIA,
    autorizacionComercial: 'S',
    fechaAutorizacionComercial: '02/02/2026',
    avisadoMayorDeEdad: false,
    sesionEnOtroEquipo: false,
    enRegistro: true,
    enrolado: true,
    debeEnGiros: [],
    bloqueoBiometria: false,
    aceptaTerminos: true,
    aceptaTerminosOrbela: false,
    pagoAutomatico: 'N',
    retiroPendiente: 0,
    girosRecibidos: [],
    girosEnviados: [],
    movimientos: [],
    ...datos,
  };
}

const haceDias = (dias: number) => new Date(Date.now() - dias * 24 * 3600 * 1000);

function enviadosDemo(): GiroEnviado[] {
  const enviado = { destino: 'MEDELLÍN', valor: 150_000 };
  const amiga = { tipoDocumentoId: 1, identificacion: '1087654321', apellido: 'FICTICIA' };
  return [
    {
      ...enviado,
      pin: '8001001',
      fecha: haceDias(1),
      estado: 'PENDIENTE',
      beneficiario: { ...amiga, nombres: 'OLGA' },
    },
    {
      ...enviado,
      pin: '8001002',
      fecha: haceDias(5),
      estado: 'PAGADO',
      beneficiario: { ...amiga, nombres: 'OLGA' },
    },
  ];
}

function girosDemo(): GiroRecibido[] {
  return [
    {
      pin: '7001001',
      remitente: 'RAÚL EJEMPLO',
      valor: 50_000,
      fecha: haceDias(2),
      estado: 'DISPONIBLE',
    },
    {
      pin: '7001002',
      remitente: 'LUCÍA MUESTRA',
      valor: 120_000,
      fecha: haceDias(9),
      estado: 'DISPONIBLE',
    },
  ];
}

function persona(
  tipoDocumentoId: number,
  identificacion: string,
  nombres: [string, string, string, string],
  celular: string,
): Persona {
  const [primerNombre, segundoNombre, primerApellido, segundoApellido] = nombres;
  return {
    tipoDocumentoId,
    identificacion,
    primerNombre,
    segundoNombre,
    primerApellido,
    segundoApellido,
    celular,
    email: `${primerNombre.normalize('NFD').replace(/\W/g, '').toLowerCase()}@ejemplo.co`,
  };
}

function clientesIniciales(): Cliente[] {
  const cliente = (numero: string, quien: Persona, resto: Partial<Cliente> = {}) =>
    crearCliente({ ...quien, numero, ...resto });
  return [
    cliente(
      '3001234567',
      persona(1, '1012345678', ['ÁNGELA', 'MARÍA', 'EJEMPLO', 'PRUEBA'], '3001234567'),
      { saldo: 185_000, generoId: 2, girosRecibidos: girosDemo(), girosEnviados: enviadosDemo() },
    ),
    cliente(
      '3001112222',
      persona(1, '1020304050', ['BRUNO', '', 'MUESTRA', 'FICTICIO'], '3001112222'),
      { saldo: 42_000, dispositivos: [], debeEnGiros: ['rostro'] },
    ),
    cliente('3003334444', persona(3, '512345', ['CHIARA', '', 'ESEMPIO', 'PROVA'], '3003334444'), {
      generoId: 2,
      paisId: 39,
      ciudadExpedicion: 0,
      ciudadNacimiento: 0,
      lugarExpedicion: 'ITALIA',
      fechaVencimiento: haceAnios(-4),
      debeEnGiros: ['fondos'],
    }),
    cliente('3005556666', persona(5, 'PX123456', ['DMITRI', '', 'PRIMEROV', ''], '3005556666'), {
      paisId: 7,
      ciudadExpedicion: 0,
      ciudadNacimiento: 0,
      lugarExpedicion: 'RUSIA',
      fechaVencimiento: haceAnios(-6),
      enRegistro: false,
    }),
    cliente(
      '3007778888',
      persona(2, '1030405060', ['ELISA', 'SOFÍA', 'MODELO', 'PRUEBA'], '3007778888'),
      {
        generoId: 2,
        fechaNacimiento: haceAnios(18, 40),
        fechaExpedicion: haceAnios(11),
        debeEnGiros: ['contacto'],
      },
    ),
    cliente('3009990000', persona(1, '1040506070', ['FERMÍN', '', 'INVENTADO', ''], '3009990000'), {
      telefono: null,
      direccion: null,
      fechaExpedicion: null,
      lugarExpedicion: null,
      ciudadExpedicion: 0,
      ciudadResidencia: CALDAS,
      generoId: 0,
      autorizacionComercial: 'N',
      fechaAutorizacionComercial: null,
      aceptaTerminos: false,
      pagoAutomatico: '*',
      debeEnGiros: ['peps'],
    }),
    cliente(
      '3002223333',
      persona(1, '1050607080', ['GLORIA', 'INÉS', 'SUPUESTA', 'MUESTRA'], '3002223333'),
      { intentosPin: 0, generoId: 2 },
    ),
    cliente(
      '3004445555',
      persona(1, '1060708090', ['HUGO', '', 'SIMULADO', 'EJEMPLO'], '3004445555'),
      { congelado: 30_000, sesionEnOtroEquipo: true },
    ),
    cliente('3006667777', persona(1, '1070809010', ['IRENE', '', 'HIPOTÉTICA', ''], '3006667777'), {
      saldo: 0,
      generoId: 2,
      enRegistro: false,
      enrolado: false,
    }),
  ];
}

export class Mundo {
  clientes = clientesIniciales();
  /** People whom the network knows but who have no wallet. */
  personas = [persona(1, '1098765432', ['PRÓSPERO', '', 'CONOCIDO', ''], '3010000000')];
  sesiones = new Map<string, Sesion>();
  /** Session tokens of the app-settings service. */
  fichasApp = new Set<string>();
  codigos = new Map<string, Codigo>();
  pagos = new Map<string, Pago>();
  /** Number of sold fractions of each lottery ticket. */
  fraccionesVendidas = new Map<string, number>();
  quejas: Queja[] = [];
  adjuntos: Adjunto[] = [];
  telefono = structuredClone(TELEFONO);
  /** `fotos`: what the next photos of a face check show. `fotoVista`: what the last photo showed. */
  fotos: Foto[] = [];
  fotoVista?: Foto;
  private ultimaTransaccion = 900_000_000;

  reiniciar(): void {
    Object.assign(this, new Mundo());
  }

  /**
   * `npm run desarrollar` restarts the simulator when its code changes. The new process continues
   * with this data.
   */
  guardar(): Buffer {
    return serialize({ ...this });
  }

  retomar(guardado: Buffer): void {
    Object.assign(this, deserialize(guardado));
  }

  clientePorNumero(numero: string): Cliente | undefined {
    return this.clientes.find((cliente) => cliente.numero === numero);
  }

  clientePorDocumento(tipoDocumentoId: number, identificacion: string): Cliente | undefined {
    return this.clientes.find(
      (cliente) =>
        cliente.tipoDocumentoId === tipoDocumentoId && cliente.identificacion === identificacion,
    );
  }

  /**
   * Whether the e-mail address belongs to another person. During a sign-up there is no `quien`, and
   * people without a wallet don't count, because the new customer may be one of them.
   */
  correoEnUso(email: string, quien?: Cliente): boolean {
    const otros = quien ? [...this.clientes, ...this.personas] : this.clientes;
    return otros.some((otro) => otro !== quien && otro.email.toLowerCase() === email.toLowerCase());
  }

  crearCliente(datos: Parameters<typeof crearCliente>[0]): Cliente {
    const cliente = crearCliente(datos);
    this.clientes.push(cliente);
    return cliente;
  }

  abrirSesion(sesion: Sesion): string {
    const jwt = randomUUID();
    this.sesiones.set(jwt, sesion);
    return jwt;
  }

  /**
   * A wrong PIN uses up one attempt. A correct PIN restores them all. If no attempts are left, even the
   * correct PIN fails.
   */
  validarPin(cliente: Cliente, clave: string): boolean {
    if (cliente.intentosPin === 0) return false;
    const correcta = descifrarPin(clave) === cliente.pin;
    cliente.intentosPin = correcta ? INTENTOS : cliente.intentosPin - 1;
    return correcta;
  }

  cambiarTelefono({ permisos, ...cambios }: CambiosTelefono): void {
    Object.assign(this.telefono, cambios);
    Object.assign(this.telefono.permisos, permisos);
  }

  /**
   * Creates a one-time code. The simulator prints it instead of sending it, and shows it at
   * `/_mundo/codigo`.
   */
  enviarCodigo(tipoRegistro: string, numero: string): void {
    const llave = `${numero}/${tipoRegistro}`;
    const codigo = String(randomInt(10_000)).padStart(4, '0');
    const pedidos = this.codigosPedidos(tipoRegistro, numero) + 1;
    this.codigos.delete(llave);
    this.codigos.set(llave, { codigo, intentos: INTENTOS, pedidos, aceptado: false });
    console.log(`[simulador] ${tipoRegistro} code for ${numero}: ${codigo}`);
  }

  codigosPedidos(tipoRegistro: string, numero: string): number {
    return this.codigos.get(`${numero}/${tipoRegistro}`)?.pedidos ?? 0;
  }

  /**
   * Returns how many attempts are left. A wrong code throws a `Rechazo`, except at the last
   * attempt. From then on the result is 0, even for the correct code.
   */
  validarCodigo(tipoRegistro: string, numero: string, digitos: string): number {
    const codigo = this.codigos.get(`${numero}/${tipoRegistro}`);
    if (!codigo) throw new Rechazo('Primero pide un código de verificación.');
    if (codigo.intentos > 0 && codigo.codigo === digitos) {
      codigo.pedidos = 0;
      codigo.aceptado = true;
      return codigo.intentos;
    }
    codigo.intentos = Math.max(0, codigo.intentos - 1);
    if (codigo.intentos === 0) return 0;
    throw new Rechazo(
      `El código de verificación no es correcto. Intentos restantes: ${codigo.intentos}.`,
    );
  }

  /**
   * Whether the customer has entered a correct code of this kind. Each correct code confirms one
   * operation only.
   */
  gastarCodigoAceptado(tipoRegistro: string, numero: string): boolean {
    const codigo = this.codigos.get(`${numero}/${tipoRegistro}`);
    const aceptado = codigo?.aceptado ?? false;
    if (codigo) codigo.aceptado = false;
    return aceptado;
  }

  ultimoCodigo(numero: string): { tipoRegistro: string; codigo: string } | undefined {
    const [llave, codigo] =
      [...this.codigos].filter(([clave]) => clave.startsWith(`${numero}/`)).at(-1) ?? [];
    return llave && codigo
      ? { tipoRegistro: llave.slice(numero.length + 1), codigo: codigo.codigo }
      : undefined;
  }

  /** Changes the balance and records the movement. Returns the transaction id. */
  mover(
    cliente: Cliente,
    valor: number,
    movimiento: Omit<Movimiento, 'transaccionId' | 'fecha' | 'valor'>,
  ): string {
    if (cliente.saldo + valor < 0) {
      throw new Rechazo('Tu saldo no es suficiente para esta operación.');
    }
    cliente.saldo += valor;
    const transaccionId = this.nuevaTransaccion();
    cliente.movimientos.unshift({ ...movimiento, transaccionId, fecha: new Date(), valor });
    return transaccionId;
  }

  crearPago(datos: Omit<Pago, 'transaccionId' | 'fecha' | 'estado'>): Pago {
    const pago: Pago = {
      ...datos,
      transaccionId: this.nuevaTransaccion(),
      fecha: new Date(),
      estado: 'PENDIENTE',
    };
    this.pagos.set(pago.transaccionId, pago);
    return pago;
  }

  /** An approved or rejected payment keeps its result, even if another result arrives later. */
  resolverPago(pago: Pago, estado: Pago['estado']): void {
    if (pago.estado !== 'PENDIENTE') return;
    pago.estado = estado;
    if (estado !== 'APROBADA' || pago.directo) return;
    this.mover(pago.cliente, pago.valor, {
      productoId: '1',
      subproductoId: '81',
      tipo: ['RECARGA DE SALDO', pago.pasarela],
      colaboradorId: pago.colaboradorId,
      detalle: [],
    });
  }

  nuevaTransaccion(): string {
    return String(++this.ultimaTransaccion);
  }
}

/** The app sends each digit of a PIN as a group of three letters. */
export function descifrarPin(clave: string): string {
  const grupos = clave.match(/.{3}/g) ?? [];
  return grupos.map((grupo) => ajustes.ARRAY_EQUIVALENCIA.indexOf(grupo)).join('');
}

export function nombreCompleto(quien: Persona): string {
  return [quien.primerNombre, quien.segundoNombre, quien.primerApellido, quien.segundoApellido]
    .filter(Boolean)
    .join(' ');
}
