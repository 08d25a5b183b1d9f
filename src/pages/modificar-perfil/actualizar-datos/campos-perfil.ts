import { esDeOtroPais } from 'src/services/formularios/documentos';
import { DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { Perfil } from './perfil';

const CEDULAS = ['CC', 'CE'];

const presente = (valor: unknown) => valor !== null && valor !== undefined;
const lleno = (valor: unknown) => presente(valor) && valor !== '';

/** Tells whether a field is stored. The names always count as stored, because they can't be changed here. */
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

/** If all fields below a heading are hidden, the heading is hidden too. */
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

/** How the form shows a field with an option list: locked, required or optional. */
export type Forma = 'fija' | 'requerida' | 'opcional';

/**
 * Decides which fields the form shows. With `soloLoQueFalta`, it hides the stored ones. Otherwise it also
 * shows the stored ones, and locks those that can't be changed any more.
 */
export class CamposPerfil {
  private readonly guardados = new Set<CampoPerfil>();

  constructor(private readonly soloLoQueFalta: boolean) {}

  /** Notes the stored fields. If the profile is loaded again, they stay hidden or locked. */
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

  /**
   * If only missing data are asked, a foreign document has no heading for the place of issue. The heading for
   * the birthplace then depends only on the country and the gender.
   */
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

  /** How to show a department or a city. Returns `undefined` if the field is hidden. */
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
