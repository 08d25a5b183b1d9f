/** Mobile top-ups, data packages and top-ups of the betting wallet. */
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

/** Those of one operator come in a list of their own; the pages show both as one. */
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
  // Each may be missing, which is no rule.
  valorMinimo?: string | number;
  valorMaximo?: string | number;
  /** The amount must be a multiple of it; "*" and "0" are no rule either. */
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
  /** "*" is no limit. */
  duracion: string;
  valor: string | number;
  operador: string;
  codigoServicio: Id;
  codigoProducto: Id;
}

/** The product under which a package is sold, where that is not the operator's own. */
export interface PaqueteHomologado {
  codigoProductoColaborador: Id;
  subproductoId: Id;
}

export interface RespuestaConsultaPaquetes {
  listPaquetes?: Paquete[];
  listaPaquetesHomologados?: PaqueteHomologado[];
  organizarPor?: string[];
  /** Two amounts joined by "-". */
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

/** For each of the three amounts the number 0 is no rule. */
export interface ProductoJugalia extends CodigosJugalia {
  valorMinimo: number;
  valorMaximo: number;
  factorRecarga: number;
}

export interface VentaJugalia extends CodigosJugalia, LugarVenta {
  /** The customer's document at the betting operator. */
  clienteId: string;
  valor: number;
}

/** What a receipt page shows. */
export interface ReciboRecarga {
  nombreOperador?: string;
  numeroCelular?: string;
  /** Instead of the other two, on the receipt of the betting wallet. */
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

  /** A price of a million or more has two separators, and the back end takes none. */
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
