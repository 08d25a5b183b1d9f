import { celularOculto, correoOculto } from './nuevo-beneficiario';

it.each([
  [celularOculto, '3001234567', '*******567'],
  [celularOculto, undefined, '*******'],
  [correoOculto, 'olga@ejemplo.co', 'olg******@ejemplo.co'],
  [correoOculto, 'ol@ejemplo.co', 'ol******@ejemplo.co'],
  [correoOculto, '@', '******@x.x'],
  [correoOculto, undefined, '******@x.x'],
  [correoOculto, 'sin arroba', '******@x.x'],
])('%o hides "%s" as "%s"', (ocultar, valor, oculto) => {
  expect(ocultar(valor)).toBe(oculto);
});
