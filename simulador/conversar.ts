/** Sends requests to a running simulator as the app does. Only tests use it. */
import ajustes from '../ajustes/demo.json' with { type: 'json' };
import { funDecryptMsj, funEncryptMsj } from '../src/plataforma/trama';

export interface Contestacion {
  estado: number;
  /** The body of the answer, decrypted. */
  valor: Record<string, unknown>;
}

const DISPOSITIVO = { plataforma: 'desktop,web', identificadorFisico: 'equipo-de-prueba' };
const LUGAR = { nombreDepartamento: 'Bogotá D.C.', nombreCiudad: 'Bogotá' };

export function cifrarPin(pin: string): string {
  return [...pin].map((digito) => ajustes.ARRAY_EQUIVALENCIA[Number(digito)]).join('');
}

export function conversar(puerto: number) {
  const sitio = `http://localhost:${puerto}`;
  let jwt = 'null';

  async function pedir(ruta: string, cuerpo?: unknown): Promise<Contestacion> {
    const ficha = funEncryptMsj({ date: '1/1/2027', token: 'A0'.repeat(50) });
    const respuesta = await fetch(`${sitio}/vx-rest/${ruta}`, {
      headers: {
        Authorization: `Bearer ${jwt}`,
        'Content-Type': 'application/json',
        Version: 'VXCLIENT|28.1.66',
      },
      ...(cuerpo !== undefined && {
        method: 'POST',
        body: JSON.stringify({ message: ficha + funEncryptMsj(cuerpo) }),
      }),
    });
    const { message } = (await respuesta.json()) as { message: string };
    return {
      estado: respuesta.status,
      valor: funDecryptMsj(message) as Contestacion['valor'],
    };
  }

  return {
    sitio,
    pedir,
    /** Gets the temporary session token of a sign-up or a PIN recovery. The next requests send it. */
    async ficha(numero: string) {
      const solicitud = { numero, ...DISPOSITIVO };
      jwt = String((await pedir('/api/autenticacion-token', solicitud)).valor['jwt']);
    },
    /** Logs in. If the PIN is correct, the next requests send the customer's session token. */
    async entrar(numero = '3001234567', pin = '2580') {
      const solicitud = {
        numero,
        clave: cifrarPin(pin),
        versionFrontEnd: '28.1.66',
        ...DISPOSITIVO,
        ...LUGAR,
      };
      const login = await pedir('/api/billetera/login', solicitud);
      if (login.valor['loginExitoso']) {
        jwt = String((await pedir('/api/autenticacion', solicitud)).valor['jwt']);
      }
      return login.valor;
    },
    /**
     * Calls an address under `/_mundo/`, which controls the simulator itself. The bodies are plain
     * JSON.
     */
    async mundo(ruta: string, cuerpo?: unknown): Promise<unknown> {
      const respuesta = await fetch(`${sitio}/_mundo/${ruta}`, {
        ...(cuerpo !== undefined && { method: 'POST', body: JSON.stringify(cuerpo) }),
      });
      return respuesta.json();
    },
  };
}
