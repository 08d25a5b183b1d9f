import { inject, Injectable } from '@angular/core';
import { contex, Id, write } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { IdNombre } from 'src/services/registros';

export interface IdDescripcion {
  id: Id;
  descripcion: string;
}

export interface TipoDocumentoPqrs {
  id: Id;
  nombreCorto: string;
}

export interface ListasMaestras {
  keyRecaptcha: string;
  /** The id of the complaint that the customer is preparing. Its files are attached to this id. */
  codigoUUID: string;
  listadoPaises?: IdNombre[];
  listadoIndicativos: IdDescripcion[];
  listadoMedioRespuesta: IdDescripcion[];
  listadoTipoSolicitud: IdDescripcion[];
  listadoRazon: IdDescripcion[];
  listadoTipoServicio: IdDescripcion[];
  listadoTipoUsuario: IdDescripcion[];
  listadoTipoDocumento: TipoDocumentoPqrs[];
}

/** The second surname, the phone and the address are "*" or missing if the customer has none. */
export interface InformacionUsuario {
  nombres?: string;
  primerApellido: string;
  segundoApellido?: string;
  telefono?: string;
  usuarioEmail: string;
  direccion?: string;
  usuarioIdentificacion: string;
  nombreDocumento: string;
  tipoDocumentoId: Id;
  codigoDocumento: string;
}

interface SoloId {
  id: Id;
}

/** The back end defines these names, including the misspelt ones such as `firstSurename`. */
export interface SolicitudPqrs {
  uuid: string;
  servicesType: SoloId;
  country: SoloId;
  province: SoloId;
  city: SoloId;
  firstName: string;
  firstSurename: string;
  middleName: string;
  secondSurename: string;
  identificationType: SoloId;
  identificationNumber: string;
  address: string;
  email: string;
  areaCode?: SoloId;
  phoneNumber: string;
  responseMode: SoloId;
  cellphoneNumber: string;
  emailNotification: boolean;
  personalInfoTreatment: boolean;
  requestType: SoloId;
  reason: SoloId;
  userType?: SoloId;
  pin?: string;
  transactionDate: string;
  comments: string;
  codigoCaptcha: string;
}

export interface SolicitudCreada {
  /** The number of the case. */
  id: Id;
  numeroIdentificacion: string;
  primerNombre: string;
  primerApellido: string;
  segundoApellido: string;
  email: string;
  comentario: string;
}

export interface ArchivoAdjunto {
  id: Id;
  nombre: string;
}

@Injectable({ providedIn: 'root' })
export class DatosSolicitanteProvider {
  private readonly http = inject(HttpServiceProvider);

  funConsultaListasMaestras() {
    return this.http.get<ListasMaestras>('/api/careCloud/conusltar-listas-maestras');
  }

  /**
   * The site key of the captcha. The request is only sent if the session record (`contex`) doesn't contain the
   * key yet.
   */
  async claveCaptcha(): Promise<string> {
    if (!contex.keyCaptcha) {
      write('keyCaptcha', (await this.funConsultaListasMaestras()).keyRecaptcha);
    }
    return contex.keyCaptcha ?? '';
  }

  funConsultaInformacionUsuario(usuario: { numero: string | undefined }) {
    return this.http.post<InformacionUsuario>(
      '/api/billetera/consultar-informacion-usuario',
      usuario,
    );
  }

  funConsultaDepartamentoPorPais(pais: SoloId) {
    return this.http.post<{ listadoDepartamentos: { id: Id; name: string }[] }>(
      '/api/careCloud/conusltar-departamento',
      pais,
    );
  }

  funConsultaCiudadesPorDepto(departamento: SoloId) {
    return this.http.post<{ listaCiudades: { id: Id; name: string }[] }>(
      '/api/careCloud/conusltar-ciudades',
      departamento,
    );
  }

  funCrearSolicitud(solicitud: SolicitudPqrs) {
    return this.http.post<{ payload?: SolicitudCreada }>(
      '/api/careCloud/crear-solicitud',
      solicitud,
    );
  }

  /** Returns an upload address for each accepted file. `funCargarArchivosAmazon` then sends the file there. */
  funAdjuntarArchivo(solicitud: { nombresArchivos: string[]; uuid: string }) {
    return this.http.post<{ urlsArchivos: { nombreArchivo: string; url: string }[] }>(
      '/api/careCloud/adjuntar-archivo',
      solicitud,
    );
  }

  funCargarArchivosAmazon(url: string, archivo: File): Promise<void> {
    return this.http.subir(url, archivo);
  }

  funConsultarArchivosAdjuntos(solicitud: { uuid: string }) {
    return this.http.post<{ listaArchivos: ArchivoAdjunto[] }>(
      '/api/careCloud/consultar-archivo',
      solicitud,
    );
  }

  funRemoverArchivo(archivo: SoloId) {
    return this.http.post('/api/careCloud/eliminar-archivo', archivo);
  }
}
