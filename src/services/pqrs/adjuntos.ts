import { constantesProviders } from 'src/nucleo/constantes';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { RespuestaError } from 'src/services/respuesta-error';
import { ArchivoAdjunto, DatosSolicitanteProvider } from './datos-solicitante';

const MEGA = 1024 * 1024;
export const MAXIMO = 15 * MEGA;

const TIPOS = ['application/pdf', 'image/png', 'image/jpg', 'image/jpeg', 'image/jpe'];

/** The reason why the chosen files are refused. One bad file is enough to refuse all of them. */
export function reparoDeArchivos(archivos: readonly File[]): string | undefined {
  for (const { type, size } of archivos) {
    if (!TIPOS.includes(type)) {
      return 'El archivo seleccionado no tiene un formato valido, intentelo nuevamente con archivos de tipo PDF, JPEG, JPG, JPE, PNG.';
    }
    if (size > MAXIMO) return 'No se permiten archivos cuyo tamaño supere los 15 MB.';
  }
  return undefined;
}

/**
 * The error for a file that gets no upload address. The back end gives no reason, so the text is
 * empty.
 */
const NO_ADMITIDO: RespuestaError = {
  retorno: constantesProviders.RETORNO_OK,
  tituloAlerta: '',
  error: { mensaje: '' },
};

/** A file that counts towards the limit of 15 MB, even while it is being uploaded. */
interface Contado {
  nombre: string;
  bytes: number;
  llego: boolean;
}

/**
 * The files attached to the complaint with this `uuid`. Each selection of files is uploaded
 * separately, so the customer can add or remove other files meanwhile. A file whose upload fails no
 * longer counts towards the limit.
 */
export class Adjuntos {
  /** The files that the back end has, according to its last answer. */
  lista?: ArchivoAdjunto[];
  private contados: Contado[] = [];
  private readonly enCurso = new Set<Promise<boolean>>();
  private readonly consulta = new UltimaPeticion();

  constructor(
    private readonly servicio: Pick<
      DatosSolicitanteProvider,
      | 'funAdjuntarArchivo'
      | 'funCargarArchivosAmazon'
      | 'funConsultarArchivosAdjuntos'
      | 'funRemoverArchivo'
    >,
    private readonly uuid: string,
    /** Called once for each error. */
    private readonly alFallar: (fallo: unknown) => void,
  ) {}

  get subiendo(): boolean {
    return !!this.enCurso.size;
  }

  caben(archivos: readonly File[]): boolean {
    return sumar(this.contados.map(({ bytes }) => bytes)) + sumar(archivos.map(tamano)) <= MAXIMO;
  }

  /** Waits for the running uploads. Returns true if all of them succeed. */
  async llegaron(): Promise<boolean> {
    return (await Promise.all(this.enCurso)).every(Boolean);
  }

  async subir(archivos: readonly File[]): Promise<void> {
    const lote = archivos.map(({ name, size }) => ({ nombre: name, bytes: size, llego: false }));
    this.contados.push(...lote);
    const envio = this.enviar(archivos, lote);
    this.enCurso.add(envio);
    await envio;
    this.enCurso.delete(envio);
  }

  async quitar({ id, nombre }: ArchivoAdjunto): Promise<void> {
    await this.servicio.funRemoverArchivo({ id });
    this.contados = this.contados.filter((uno) => uno.nombre !== nombre || !uno.llego);
    await this.consultar();
  }

  /** Call this after the complaint has been filed. Its files then no longer count towards the limit. */
  olvidar(): void {
    this.contados = [];
  }

  private async enviar(archivos: readonly File[], lote: Contado[]): Promise<boolean> {
    let porVer = false;
    await this.intentar(async () => {
      const { urlsArchivos } = await this.servicio.funAdjuntarArchivo({
        nombresArchivos: archivos.map(({ name }) => name),
        uuid: this.uuid,
      });
      const libres = [...urlsArchivos];
      const envios = archivos.map(async (archivo, i) => {
        const lugar = libres.findIndex(({ nombreArchivo }) => nombreArchivo === archivo.name);
        if (lugar < 0) {
          this.alFallar(NO_ADMITIDO);
          return;
        }
        const [destino] = libres.splice(lugar, 1);
        porVer = true;
        await this.intentar(async () => {
          await this.servicio.funCargarArchivosAmazon(destino.url, archivo);
          lote[i].llego = true;
          if (destino !== urlsArchivos.at(-1)) return;
          // The other uploads may take long, so show the files that have already arrived.
          porVer = lote.some(({ llego }) => !llego);
          await this.consultar();
        });
      });
      await Promise.all(envios);
    });
    this.contados = this.contados.filter((uno) => !lote.includes(uno) || uno.llego);
    if (porVer) await this.intentar(() => this.consultar());
    return lote.every(({ llego }) => llego);
  }

  private async consultar(): Promise<void> {
    const { uuid } = this;
    const respuesta = await this.consulta.esperar(
      this.servicio.funConsultarArchivosAdjuntos({ uuid }),
    );
    if (respuesta) this.lista = respuesta.listaArchivos;
  }

  private async intentar(tarea: () => Promise<unknown>): Promise<void> {
    try {
      await tarea();
    } catch (fallo) {
      this.alFallar(fallo);
    }
  }
}

const tamano = ({ size }: File) => size;
const sumar = (numeros: number[]) => numeros.reduce((suma, numero) => suma + numero, 0);
