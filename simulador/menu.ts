/** An option of the home page, as the app-settings service sends it. */
interface Opcion {
  pantallaNombre: string;
  /** The name of a page of the app, such as "GirosTransfierePage". */
  pantallaRuta: string;
  /** A file in `public/assets/iconos/menu/`. */
  pantallaIcono: string;
  pantallaTituloCategoria: string;
  opcionesHijas: Opcion[];
}

type Fila = [nombre: string, ruta: string, icono: string, hijas?: Fila[]];

// prettier-ignore
const OPCIONES: Fila[] = [
  ['Recarga tu saldo', 'RecargaSaldoPage', 'icono_recarga_de_saldo.png'],
  ['Giros', 'TransaccionesPage', 'icono_giros.png', [
    ['Enviar giro', 'BeneficiarioInformationGirosPage', 'icono_envia.png'],
    ['Transferencia postal', 'GirosTransfierePage', 'icono_transferencias.png'],
    ['Cobrar giros', 'CobrarGirosPage', 'icono_cobrar_giros.png'],
    ['Histórico Giros', 'HistoricoGirosPage', 'icono_historico_giros.png'],
    ['¿Ya llegó mi giro?', 'YaLlegoMiGiroPage', 'icono_ya_llego_mi_giro.png'],
    ['¿Cuánto cuesta mi giro?', 'CuantoCuestaMiGirosPage', 'icono_cuanto_cuesta_mi_giro.png'],
  ]],
  ['Apuestas', 'ApuestasPage', 'icono_apuestas.png', [
    ['Chance', 'ChancePage', 'icono_chance.png'],
    ['Lotería', 'LoteriaPage', 'icono_loteria.png'],
    ['ORBELA plus', 'OrbelaPage', 'icono_orbela.png'],
    ['Vireno', 'VirenoPage', 'icono_vireno.png'],
    ['Lumichance', 'LumichancePage', 'icono_lumichance.png'],
    ['Bonimas', 'BonimasPage', 'icono_boni_mas_1.png'],
    ['Chance Fortuno', 'ChanceFortunoPage', 'icono_chance_Fortuno.png'],
    ['Bina Chance', 'ChanceBinaPage', 'icono_chance_bina.png'],
    ['Bis Acierto', 'LoteriasBAPage', 'icono_bis_acierto.png'],
  ]],
  ['Transferencias', 'TransferenciasPage', 'icono_transferencias.png'],
  ['Monevo', 'MonevoPage', 'icono_monevo.png'],
  ['Retiros', 'TransaccionRetirosPage', 'icono_retira.png'],
  ['Paquetes y minutos', 'OperadoresPaquetesPage', 'icono_paquetes_y_minutos.png', [
    ['Minutos', 'OperadoresPage', 'icono_minutos.png'],
    ['Paquetes', 'OperadoresPaquetesPage', 'icono_paquetes.png'],
  ]],
  ['Pagos', 'PagosPage', 'icono_pagos.png', [
    ['Pagos por referencia', 'PagosPage', 'icono_recaudos.png'],
    ['Facturas con código', 'UbicacionRecaudoFacturaPage', 'icono_pagos.png'],
    ['Pines', 'MenuPinesPage', 'icono_pines.png'],
  ]],
  ['Recarga Jugalia', 'JugaliaPage', 'icono_recarga_jugalia.png'],
  ['Movimientos', 'MovimientosPage', 'icono_movimientos.png'],
  ['Transacciones', 'TransaccionesPage', 'icono_ultimas_transacciones.png'],
  ['Consultas', 'ConsultasPage', 'icono_consultas.png'],
  ['¿Dónde estamos?', 'DondeEstamosPage', 'icono_donde_estamos.png'],
  ['Apertura de cuenta', 'AperturaCuentaPage', 'icon-menu-tu-cuenta.png'],
  ['PQRS', 'GestionPqrsPage', 'icono_pqrs.png'],
  ['Contactos', 'ContactosPage', 'icono_contactos.png'],
];

function armar(filas: Fila[], categoria: string): Opcion[] {
  return filas.map(([pantallaNombre, pantallaRuta, pantallaIcono, hijas = []]) => ({
    pantallaNombre,
    pantallaRuta,
    pantallaIcono,
    pantallaTituloCategoria: categoria,
    opcionesHijas: armar(hijas, pantallaNombre),
  }));
}

export const opcionesInicio = () => armar(OPCIONES, '¿Qué quieres hacer hoy?');

export const noticias = {
  colorPrincipal: '#e8f0fb',
  colorLetraPrincipal: '#002589',
  colorSecundario: '',
  colorLetraSecundario: '',
  listNoticias: [
    {
      noticiaTitulo: 'Tu contraseña es solo tuya',
      noticiaResumen: '<b>Nadie de Quenda</b> te pedirá tu contraseña ni tus códigos.',
      noticiaContenido:
        '<p>Los asesores de la red nunca piden la contraseña de tu billetera ni los códigos que llegan a tu celular.</p><p>Si alguien te los pide, cuelga y cambia tu contraseña desde el menú.</p>',
      noticiaImagen: '{sitio}/paginas/noticias/seguridad.svg',
      noticiaLink: '{sitio}/paginas/seguridad',
    },
    {
      noticiaTitulo: 'Recibe tus giros sin salir de casa',
      noticiaResumen: 'Cobra los giros que te envían <b>directo en tu saldo</b>.',
      noticiaContenido:
        '<p>Entra a <b>Giros</b>, escoge <b>Cobrar giros</b> y pasa el dinero a tu saldo en segundos, sin filas y sin costo.</p>',
      noticiaImagen: '{sitio}/paginas/noticias/giros.svg',
      noticiaLink: '{sitio}/paginas/rastreo-giros',
    },
    {
      noticiaTitulo: 'Más agencias cerca de ti',
      noticiaResumen: 'Abrimos <b>40 agencias nuevas</b> en todo el país.',
      noticiaContenido:
        '<p>Encuentra la más cercana en <b>¿Dónde estamos?</b> y consulta allí su dirección.</p>',
      noticiaImagen: '{sitio}/paginas/noticias/agencias.svg',
      noticiaLink: '{sitio}/paginas/agencias',
    },
  ],
};
