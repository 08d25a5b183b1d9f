/**
 * The departments and cities that the simulator knows. Their ids are their DANE codes, the official
 * codes of Colombia. The barcode of an ID card uses other codes, `codigoRegistraduria`. The
 * simulated maps service finds a city by its position.
 */
export interface Departamento {
  id: number;
  nombre: string;
  codigoDane: string;
  codigoRegistraduria: string;
}

export interface Ciudad {
  id: number;
  nombre: string;
  codigoDane: string;
  codigoRegistraduria: string;
  departamento: Departamento;
  latitud: number;
  longitud: number;
}

/** `dane` is the code within the department: "001" for Medellín, whose full code is "05001". */
type FilaCiudad = [dane: string, registro: string, nombre: string, lat: number, lon: number];

// prettier-ignore
const PAIS: [dane: string, registro: string, nombre: string, ciudades: FilaCiudad[]][] = [
  ['05', '01', 'Antioquia', [
    ['001', '001', 'Medellín', 6.2442, -75.5812],
    ['088', '025', 'Bello', 6.3373, -75.5579],
    ['615', '235', 'Rionegro', 6.1551, -75.3737],
  ]],
  ['08', '03', 'Atlántico', [
    ['001', '001', 'Barranquilla', 10.9639, -74.7964],
    ['758', '058', 'Soledad', 10.9184, -74.7646],
  ]],
  ['11', '16', 'Bogotá D.C.', [['001', '001', 'Bogotá', 4.711, -74.0721]]],
  ['13', '05', 'Bolívar', [
    ['001', '001', 'Cartagena', 10.391, -75.4794],
    ['430', '043', 'Magangué', 9.2414, -74.7547],
  ]],
  ['15', '07', 'Boyacá', [
    ['001', '001', 'Tunja', 5.5353, -73.3678],
    ['238', '082', 'Duitama', 5.8245, -73.0341],
    ['759', '265', 'Sogamoso', 5.7145, -72.9339],
  ]],
  ['17', '09', 'Caldas', [
    ['001', '001', 'Manizales', 5.0703, -75.5138],
    ['174', '034', 'Chinchiná', 4.9825, -75.6036],
  ]],
  ['18', '44', 'Caquetá', [['001', '001', 'Florencia', 1.6144, -75.6062]]],
  ['19', '11', 'Cauca', [
    ['001', '001', 'Popayán', 2.4448, -76.6147],
    ['698', '088', 'Santander de Quilichao', 3.0094, -76.4847],
  ]],
  ['20', '12', 'Cesar', [
    ['001', '001', 'Valledupar', 10.4631, -73.2532],
    ['011', '003', 'Aguachica', 8.3084, -73.6166],
  ]],
  ['23', '13', 'Córdoba', [
    ['001', '001', 'Montería', 8.7479, -75.8814],
    ['417', '031', 'Lorica', 9.2365, -75.8135],
  ]],
  ['25', '15', 'Cundinamarca', [
    ['754', '247', 'Soacha', 4.5794, -74.2168],
    ['175', '052', 'Chía', 4.8619, -74.0327],
    ['290', '100', 'Fusagasugá', 4.3366, -74.3638],
    ['899', '349', 'Zipaquirá', 5.0221, -74.0048],
  ]],
  ['27', '17', 'Chocó', [['001', '001', 'Quibdó', 5.6947, -76.6611]]],
  ['41', '19', 'Huila', [
    ['001', '001', 'Neiva', 2.9273, -75.2819],
    ['551', '070', 'Pitalito', 1.8537, -76.0517],
  ]],
  ['44', '48', 'La Guajira', [
    ['001', '001', 'Riohacha', 11.5444, -72.9072],
    ['430', '008', 'Maicao', 11.3778, -72.2389],
  ]],
  ['47', '21', 'Magdalena', [
    ['001', '001', 'Santa Marta', 11.2408, -74.199],
    ['189', '016', 'Ciénaga', 11.0062, -74.2477],
  ]],
  ['50', '52', 'Meta', [
    ['001', '001', 'Villavicencio', 4.142, -73.6266],
    ['006', '003', 'Acacías', 3.9886, -73.7586],
  ]],
  ['52', '23', 'Nariño', [
    ['001', '001', 'Pasto', 1.2136, -77.2811],
    ['356', '061', 'Ipiales', 0.8303, -77.6444],
  ]],
  ['54', '25', 'Norte de Santander', [
    ['001', '001', 'Cúcuta', 7.8939, -72.5078],
    ['498', '067', 'Ocaña', 8.2377, -73.356],
  ]],
  ['63', '26', 'Quindío', [
    ['001', '001', 'Armenia', 4.5339, -75.6811],
    ['130', '010', 'Calarcá', 4.5295, -75.6409],
  ]],
  ['66', '24', 'Risaralda', [
    ['001', '001', 'Pereira', 4.8133, -75.6961],
    ['170', '013', 'Dosquebradas', 4.8347, -75.6725],
  ]],
  ['68', '27', 'Santander', [
    ['001', '001', 'Bucaramanga', 7.1193, -73.1227],
    ['276', '097', 'Floridablanca', 7.0622, -73.0864],
    ['081', '022', 'Barrancabermeja', 7.0653, -73.8547],
  ]],
  ['70', '28', 'Sucre', [['001', '001', 'Sincelejo', 9.3047, -75.3978]]],
  ['73', '29', 'Tolima', [
    ['001', '001', 'Ibagué', 4.4389, -75.2322],
    ['268', '040', 'Espinal', 4.1492, -74.8843],
  ]],
  ['76', '31', 'Valle del Cauca', [
    ['001', '001', 'Cali', 3.4516, -76.532],
    ['520', '079', 'Palmira', 3.5394, -76.3036],
    ['834', '118', 'Tuluá', 4.0847, -76.1954],
    ['109', '016', 'Buenaventura', 3.8801, -77.0312],
  ]],
  ['81', '40', 'Arauca', [['001', '001', 'Arauca', 7.0847, -70.7591]]],
  ['85', '46', 'Casanare', [['001', '001', 'Yopal', 5.3378, -72.3959]]],
  ['86', '64', 'Putumayo', [['001', '001', 'Mocoa', 1.1528, -76.6521]]],
  ['88', '56', 'San Andrés y Providencia', [['001', '001', 'San Andrés', 12.5847, -81.7006]]],
  ['91', '60', 'Amazonas', [['001', '001', 'Leticia', -4.2153, -69.9406]]],
  ['94', '50', 'Guainía', [['001', '001', 'Inírida', 3.8653, -67.9239]]],
  ['95', '54', 'Guaviare', [['001', '001', 'San José del Guaviare', 2.5729, -72.6459]]],
  ['97', '68', 'Vaupés', [['001', '001', 'Mitú', 1.2538, -70.2339]]],
  ['99', '72', 'Vichada', [['001', '001', 'Puerto Carreño', 6.189, -67.4859]]],
];

export const departamentos: Departamento[] = [];
export const ciudades: Ciudad[] = [];

for (const [dane, registro, nombre, filas] of PAIS) {
  const departamento = {
    id: Number(dane),
    nombre,
    codigoDane: dane,
    codigoRegistraduria: registro,
  };
  departamentos.push(departamento);
  for (const [codigo, registroCiudad, nombreCiudad, latitud, longitud] of filas) {
    ciudades.push({
      id: Number(dane + codigo),
      nombre: nombreCiudad,
      codigoDane: dane + codigo,
      codigoRegistraduria: registroCiudad,
      departamento,
      latitud,
      longitud,
    });
  }
}

const EJE_CAFETERO = ['17', '63', '66'];

/** The coffee region (Eje Cafetero) has its own games and rules. */
export function esEjeCafetero(ciudad: Ciudad): boolean {
  return EJE_CAFETERO.includes(ciudad.departamento.codigoDane);
}

export function sinTildes(texto: string): string {
  return texto
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase()
    .trim();
}

export function ciudadPorId(id: number): Ciudad | undefined {
  return ciudades.find((ciudad) => ciudad.id === id);
}

export function ciudadPorNombre(nombre: string, departamento: string): Ciudad | undefined {
  return ciudades.find(
    (ciudad) =>
      sinTildes(ciudad.nombre) === sinTildes(nombre) &&
      sinTildes(ciudad.departamento.nombre) === sinTildes(departamento),
  );
}
