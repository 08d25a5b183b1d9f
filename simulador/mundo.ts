/**
 * The demo world: customers with wallets, and everything that changes while the
 * server runs. All people are invented. Every PIN is 2580.
 *
 * | Mobile     | Customer            | What it is for                                            |
 * |------------|---------------------|-----------------------------------------------------------|
 * | 3001234567 | Ángela, CC          | the demo customer: complete data, any device, $185.000    |
 * | 3001112222 | Bruno, CC           | a device that isn't his yet must be confirmed with a code |
 * | 3003334444 | Chiara, CE          | a foreign document                                        |
 * | 3005556666 | Dmitri, PA          | a passport                                                |
 * | 3007778888 | Elisa, TI           | a minor's card, but she has come of age                   |
 * | 3009990000 | Fermín, CC          | incomplete data, and the giro terms not yet accepted      |
 * | 3002223333 | Gloria, CC          | blocked wallet: only the PIN recovery opens it            |
 * | 3004445555 | Hugo, CC            | $30.000 frozen, and a session left open elsewhere         |
 * | 3006667777 | Irene, CC           | no money; unknown to the giro registry, no face enrolled  |
 *
 * Whoever sends a giro also meets what `debeEnGiros` says: a photo (Bruno), the source of
 * funds (Chiara), old contact data (Elisa), questions about public offices (Fermín). Dmitri
 * and Irene are unknown to the registry.
 *
 * Any other mobile number is new and goes through the sign-up. The document
 * CC 1098765432 belongs to a person whom the network knows but who has no wallet.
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
  /** Product and subproduct names. */
  tipo: [string, string];
  colaboradorId: number;
  /** Document of the person for whom a bet was placed. */
  apostador?: string;
  /** What the detail tells besides date, ids, product and value. */
  detalle: [etiqueta: string, valor: string][];
  /** The app knows the rows by their place: `detalle` is all that follows the security number. */
  porLugar?: boolean;
}

/** A giro that somebody sent to a customer. */
export interface GiroRecibido {
  pin: string;
  remitente: string;
  valor: number;
  fecha: Date;
  estado: 'DISPONIBLE' | 'PAGADO';
}

/** One that a customer sent to somebody else. */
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
  /** The mobile number that is the wallet. */
  numero: string;
  pin: string;
  intentosPin: number;
  saldo: number;
  congelado: number;
  /** Device identifiers that need no code; "todos" accepts any. */
  dispositivos: string[] | 'todos';
  telefono: string | null;
  direccion: string | null;
  /** Dates are "dd/MM/yyyy"; cities are ids, 0 for none or the department's where that is all. */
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
  /** The holder of a minor's card was told to register the adult document. */
  avisadoMayorDeEdad: boolean;
  sesionEnOtroEquipo: boolean;
  /** Known to the network's core registry, and with an enrolled face. */
  enRegistro: boolean;
  enrolado: boolean;
  /** The photo that the customer was enrolled with in the app. */
  fotoEnrolada?: string;
  /** What the giros ask of this sender besides: a photo or a declaration each time, the others once. */
  debeEnGiros: ('rostro' | 'fondos' | 'contacto' | 'peps')[];
  bloqueoBiometria: boolean;
  aceptaTerminos: boolean;
  aceptaTerminosOrbela: boolean;
  /** Received giros go into the wallet by themselves; "*" until the customer has chosen. */
  pagoAutomatico: 'S' | 'N' | '*';
  /** Cash waiting to be collected at an agency; 0 for none. */
  retiroPendiente: number;
  girosRecibidos: GiroRecibido[];
  girosEnviados: GiroEnviado[];
  movimientos: Movimiento[];
}

/** A bearer token: a customer's, or the temporary one of a sign-up or a recovery. */
export interface Sesion {
  numero: string;
  cliente?: Cliente;
}

/** A payment on the demo gateway's page. */
export interface Pago {
  transaccionId: string;
  fecha: Date;
  cliente: Cliente;
  valor: number;
  pasarela: string;
  colaboradorId: number;
  /** Pays for something else; an approved one doesn't raise the balance. */
  directo: boolean;
  estado: 'PENDIENTE' | 'APROBADA' | 'RECHAZADA';
}

/** A complaint. Its files are there before it, under the same `uuid`. */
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
  /** 0 until its content arrives. */
  bytes: number;
}

interface Codigo {
  codigo: string;
  intentos: number;
  /** Codes asked for since the last one that was accepted. */
  pedidos: number;
  aceptado: boolean;
}

/** What a test can tell the simulated phone to answer. */
export interface AjustesTelefono {
  identificador: string;
  modelo: string;
  versionSistema: string;
  gps: boolean;
  posicion: { latitud: number; longitud: number };
  /**
   * "prompt" is granted when asked; "prompt-with-rationale" is refused but may be asked again.
   * An "approximate" position is all that the customer allows.
   */
  permisos: Record<'ubicacion' | 'camara' | 'contactos', string>;
  red: 'wifi' | 'cellular' | 'none' | 'unknown';
  /** What the barcode scanner reads; null when the customer closes it. */
  escaner: { texto: string; formato: string } | null;
  contactos: { nombre: string; celular: string }[];
  /** Whether the in-app browser can open pages. */
  navegador: boolean;
}

/** Any part of them; permissions can be changed one by one. */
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
  /** People whom the network knows and who have no wallet. */
  personas = [persona(1, '1098765432', ['PRÓSPERO', '', 'CONOCIDO', ''], '3010000000')];
  sesiones = new Map<string, Sesion>();
  /** Tokens of the app-settings service. */
  fichasApp = new Set<string>();
  codigos = new Map<string, Codigo>();
  pagos = new Map<string, Pago>();
  /** How many fractions of a lottery ticket are gone. */
  fraccionesVendidas = new Map<string, number>();
  quejas: Queja[] = [];
  adjuntos: Adjunto[] = [];
  telefono = structuredClone(TELEFONO);
  /** What the next photos of a face check show, and what the last one did. */
  fotos: Foto[] = [];
  fotoVista?: Foto;
  private ultimaTransaccion = 900_000_000;

  reiniciar(): void {
    Object.assign(this, new Mundo());
  }

  /** What a stand-in that is started anew goes on with. */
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
   * Whether the address belongs to somebody else than the customer who asks. A
   * person without a wallet doesn't hold it against a sign-up: it may be her own.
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

  /** Tells a right PIN from a wrong one; a wrong one uses up an attempt. */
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

  /** Draws a one-time code and "sends" it: to the console and to /_mundo/codigo. */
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

  /** Attempts left, 0 when the code is used up. A wrong code with attempts left is refused. */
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

  /** Whether this kind of step was confirmed with a code; it counts once. */
  gastarCodigoAceptado(tipoRegistro: string, numero: string): boolean {
    const codigo = this.codigos.get(`${numero}/${tipoRegistro}`);
    const aceptado = codigo?.aceptado ?? false;
    if (codigo) codigo.aceptado = false;
    return aceptado;
  }

  /** The last code sent to a number, of whatever kind. */
  ultimoCodigo(numero: string): { tipoRegistro: string; codigo: string } | undefined {
    const [llave, codigo] =
      [...this.codigos].filter(([clave]) => clave.startsWith(`${numero}/`)).at(-1) ?? [];
    return llave && codigo
      ? { tipoRegistro: llave.slice(numero.length + 1), codigo: codigo.codigo }
      : undefined;
  }

  /** Moves money of a wallet and writes it into the ledger. Returns the transaction id. */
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

  /** The customer's answer on the gateway's page; only the first one counts. */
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

/** A PIN travels as one group of three letters for each digit. */
export function descifrarPin(clave: string): string {
  const grupos = clave.match(/.{3}/g) ?? [];
  return grupos.map((grupo) => ajustes.ARRAY_EQUIVALENCIA.indexOf(grupo)).join('');
}

export function nombreCompleto(quien: Persona): string {
  return [quien.primerNombre, quien.segundoNombre, quien.primerApellido, quien.segundoApellido]
    .filter(Boolean)
    .join(' ');
}
