import { esDeOtroPais } from 'src/services/formularios/documentos';
import { DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { Perfil } from './perfil';

const CEDULAS = ['CC', 'CE'];

const presente = (valor: unknown) => valor !== null && valor !== undefined;
const lleno = (valor: unknown) => presente(valor) && valor !== '';

/** Whether the profile holds each field already. The names can't be changed here at all. */
const GUARDADO = {
  nombres: () => true,
  tipoDocumento: ({ tipoDocumento }) => lleno(tipoDocumento.nombre),
  identificacion: ({ identificacion }) => presente(identificacion),
  fechaExpedicion: ({ fechaExpedicion }) => lleno(fechaExpedicion),
  departamentoExpedicion: ({ ciudadExpedicion }) => lleno(ciudadExpedicion.departamento.nombre),
  ciudadExpedicion: ({ ciudadExpedicion }) => lleno(ciudadExpedicion.nombre),
  fechaNacimiento: ({ fechaNacimiento }) => lleno(fechaNacimiento),
  pais: ({ pais }) => !!Number(pais.id),
  departamentoNacimiento: ({ ciudadNacimiento }) => lleno(ciudadNacimiento.departamento.nombre),
  ciudadNacimiento: ({ ciudadNacimiento }) => lleno(ciudadNacimiento.nombre),
  genero: ({ genero }) => !!Number(genero.id),
  departamentoResidencia: ({ ciudadResidencia }) => lleno(ciudadResidencia.departamento.nombre),
  ciudadResidencia: ({ ciudadResidencia }) => lleno(ciudadResidencia.nombre),
  email: ({ email }) => lleno(email),
  direccion: ({ direccion }) => lleno(direccion),
  celular: ({ celular }) => presente(celular),
  telefono: ({ telefono }) => presente(telefono),
} satisfies Record<string, (datos: DatosUsuario) => boolean>;

export type CampoPerfil = keyof typeof GUARDADO;

/** The fields under each heading. */
const ENCABEZADOS = {
  expedicion: ['departamentoExpedicion', 'ciudadExpedicion', 'fechaNacimiento'],
  nacimiento: ['pais', 'departamentoNacimiento', 'ciudadNacimiento', 'genero'],
  residencia: [
    'departamentoResidencia',
    'ciudadResidencia',
    'email',
    'direccion',
    'celular',
    'telefono',
  ],
} satisfies Record<string, CampoPerfil[]>;

/** How a field that is chosen from a list shows: locked, or to be chosen. */
export type Forma = 'fija' | 'requerida' | 'opcional';

/**
 * What the form shows of a profile. Opened for what is missing, it hides every
 * value that the profile holds; otherwise it shows them all and locks those
 * that may not change any more.
 */
export class CamposPerfil {
  private readonly guardados = new Set<CampoPerfil>();

  constructor(private readonly soloLoQueFalta: boolean) {}

  /** Loading a profile again only adds to what is hidden or locked. */
  registrar(datos: DatosUsuario): void {
    for (const campo of Object.keys(GUARDADO) as CampoPerfil[]) {
      if (GUARDADO[campo](datos)) this.guardados.add(campo);
    }
  }

  guardado(campo: CampoPerfil): boolean {
    return this.guardados.has(campo);
  }

  oculto(campo: CampoPerfil): boolean {
    return this.soloLoQueFalta && this.guardados.has(campo);
  }

  /** A foreign document has no place of issue, and of the birthplace only the country counts. */
  sinEncabezado(encabezado: keyof typeof ENCABEZADOS, extranjero: boolean): boolean {
    if (extranjero && this.soloLoQueFalta) {
      if (encabezado === 'expedicion') return true;
      if (encabezado === 'nacimiento') return this.oculto('pais') && this.oculto('genero');
    }
    return ENCABEZADOS[encabezado].every((campo) => this.oculto(campo));
  }

  formaGenero(): Forma | undefined {
    return this.guardados.has('genero') ? this.formaGuardado() : 'requerida';
  }

  /** Of a department or a city. */
  formaLugar(
    campo: CampoPerfil,
    { debeActualizarDatos, tipoDocumento }: Perfil,
  ): Forma | undefined {
    if (this.guardados.has(campo)) return this.formaGuardado();
    if (!debeActualizarDatos) return 'fija';
    if (CEDULAS.includes(tipoDocumento.codigo)) return 'requerida';
    return esDeOtroPais(tipoDocumento.id) && !campo.endsWith('Residencia') ? undefined : 'opcional';
  }

  private formaGuardado(): Forma | undefined {
    return this.soloLoQueFalta ? undefined : 'fija';
  }
}
