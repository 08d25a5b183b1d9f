/** Mobile top-ups, data packages, and top-ups of an account at the betting operator (Jugalia). */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { reemplazarCaracter } from 'src/services/formatos';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { LugarVenta, RespuestaPantalla, RespuestaVenta } from 'src/services/respuesta-pantalla';

export interface Operador {
  subproductoId: Id;
  codigoProductoColaborador: Id;
  nombre: string;
}

export interface OperadorPaquetes extends Operador {
  tipoServicioPaquete: Id;
}

export interface RespuestaRecarga extends RespuestaPantalla {
  numeroSerieVirtual: Id;
  listadoOperadores?: Operador[];
}

export interface RespuestaPaquete extends RespuestaPantalla {
  numeroSerieVirtual: Id;
  listadoOperadoresPaquetes?: OperadorPaquetes[];
  listadoOperadoresPaquetesTigo?: OperadorPaquetes[];
}

/** The back end returns the operators in two lists. The pages show them as one. */
export function operadoresDePaquetes({
  listadoOperadoresPaquetes = [],
  listadoOperadoresPaquetesTigo = [],
}: RespuestaPaquete): OperadorPaquetes[] {
  return [...listadoOperadoresPaquetes, ...listadoOperadoresPaquetesTigo];
}

export interface ServiciosRecarga extends RespuestaRecarga, RespuestaPaquete {
  minutosActivo?: boolean;
}

export interface ServiciosPaquete {
  paquetesActivo?: boolean;
  paqueteTigoActivo?: boolean;
}

export interface ConsultaOperador {
  proveedorId: Id | undefined;
  codigoProductoColaborador: Id;
}

export interface DetalleOperador {
  codigoProducto: Id;
  codigoServicio: Id;
  // A missing value means that there is no limit.
  valorMinimo?: string | number;
  valorMaximo?: string | number;
  /**
   * The amount must be a multiple of this number. "*", "0" or a missing value means that any amount
   * is allowed.
   */
  factorRecarga?: string;
}

export interface VentaRecarga extends LugarVenta {
  codigoProducto: Id;
  codigoServicio: Id;
  codigoProductoColaborador: Id;
  nombreProductoColaborador: string;
  subproductoId: Id;
  numeroSerieVirtual: Id;
  numeroCelular: string;
  valor: string;
}

export interface ConsultaPaquetes extends ConsultaOperador {
  tipoServicioPaquete: Id;
}

export interface Paquete {
  nombre: string;
  descripcion?: string;
  /** "*" means that the package doesn't expire. */
  duracion: string;
  valor: string | number;
  operador: string;
  codigoServicio: Id;
  codigoProducto: Id;
}

/**
 * Some packages are sold as a product of their own instead of the operator's product.
 * `codigoProductoColaborador` is the `codigoServicio` of such a package.
 */
export interface PaqueteHomologado {
  codigoProductoColaborador: Id;
  subproductoId: Id;
}

export interface RespuestaConsultaPaquetes {
  listPaquetes?: Paquete[];
  listaPaquetesHomologados?: PaqueteHomologado[];
  organizarPor?: string[];
  /** Each text is a price range, such as "$1.000 - $6.000". */
  rangoPrecios?: string[];
}

export interface VentaPaquete extends VentaRecarga {
  tipoServicioPaquete: Id;
  nombreCortoPaquete: string;
}

interface CodigosJugalia {
  codigoServicio: Id;
  codigoProducto: Id;
  codigoProductoColaborador: Id;
  subproductoId: Id;
  numeroSerieVirtual: Id;
}

/**
 * The amount must be within the limits and a multiple of `factorRecarga`. A value of 0 means that
 * there is no such rule.
 */
export interface ProductoJugalia extends CodigosJugalia {
  valorMinimo: number;
  valorMaximo: number;
  factorRecarga: number;
}

export interface VentaJugalia extends CodigosJugalia, LugarVenta {
  /** The number of the identity document that belongs to the Jugalia account. */
  clienteId: string;
  valor: number;
}

export interface ReciboRecarga {
  nombreOperador?: string;
  numeroCelular?: string;
  /** Only on the receipt of a Jugalia top-up, which has no operator and no mobile number. */
  numeroDocumento?: string;
  valorRecarga?: string | number;
  saldoActual?: string | number;
}

@Injectable({ providedIn: 'root' })
export class TransaccionesRecargas {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaRecarga(lugar: Lugar) {
    return this.http.post<RespuestaRecarga>('/api/recarga/abrir-pantalla-recarga', lugar);
  }

  funAbrirPantallaPaquete(lugar: Lugar) {
    return this.http.post<RespuestaPaquete>('/api/paquete/abrir-pantalla-paquetes', lugar);
  }

  funValidarServiciosRecarga(lugar: Lugar) {
    return this.http.post<ServiciosRecarga>('/api/recarga/validar-servicios-recarga', lugar);
  }

  funValidarServiciosPaquete(lugar: Lugar) {
    return this.http.post<ServiciosPaquete>('/api/paquete/validar-servicios-paquete', lugar);
  }

  funConsultaDetalleOperador(operador: ConsultaOperador) {
    return this.http.post<DetalleOperador>('/api/recarga/consultar-detalle-operador', operador);
  }

  funRealizarRecarga(datosRecarga: VentaRecarga) {
    return this.http.post<RespuestaVenta>('/api/recarga/hacer-recarga', datosRecarga);
  }

  funConsultarPaquetes(datosPaquete: ConsultaPaquetes) {
    return this.http.post<RespuestaConsultaPaquetes>(
      '/api/paquete/consultar-paquetes-por-operador',
      datosPaquete,
    );
  }

  /**
   * The back end accepts no dots in a price. All are removed, because a price of a million has two of them.
   */
  funRealizarRecargaPaquete(datosRecarga: VentaPaquete) {
    return this.http.post<RespuestaVenta>('/api/paquete/vender-paquete', {
      ...datosRecarga,
      valor: reemplazarCaracter(datosRecarga.valor, '.', ''),
    });
  }

  funAbrirPantallaJugalia(lugar: Lugar) {
    return this.http.post<RespuestaPantalla & ProductoJugalia>(
      '/api/jugalia/abrir-pantalla-jugalia',
      lugar,
    );
  }

  funRealizarRecargaJugalia(datosRecarga: VentaJugalia) {
    return this.http.post<RespuestaVenta>('/api/jugalia/realizar-recarga-jugalia', datosRecarga);
  }
}
