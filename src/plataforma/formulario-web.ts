export interface FormularioWeb {
  url: string;
  metodo: 'get' | 'post';
  /** Names and values, in the order that the other site expects. */
  campos: readonly (readonly [nombre: string, valor: string])[];
}

/** Leaves the app and opens the other site in the same browser tab. */
export function enviarFormulario(formulario: FormularioWeb): void {
  const elemento = crearFormulario(formulario);
  document.body.append(elemento);
  elemento.submit();
  elemento.remove();
}

/**
 * Returns a data URL with a page that submits the form by itself, for the in-app browser, which can't read
 * the app's files. The DOM escapes the values, so no value can inject markup.
 */
export function direccionDelFormulario(formulario: FormularioWeb): string {
  const pagina = `<!doctype html><meta charset="utf-8"><title>Redirecting to the payment page</title>
<b>Por favor espere un momento, resdireccionando a la pagina de pago....</b>
${crearFormulario(formulario).outerHTML}
<script>document.forms[0].submit()</script>`;
  const bytes = Array.from(new TextEncoder().encode(pagina), (byte) => String.fromCharCode(byte));
  return `data:text/html;base64,${btoa(bytes.join(''))}`;
}

function crearFormulario({ url, metodo, campos }: FormularioWeb): HTMLFormElement {
  const formulario = document.createElement('form');
  formulario.id = 'loginForm';
  formulario.method = metodo;
  formulario.action = url;
  formulario.hidden = true;
  for (const [nombre, valor] of campos) {
    const campo = document.createElement('input');
    campo.type = 'hidden';
    campo.name = nombre;
    // `outerHTML` shows the attribute, but not a value set with `campo.value`.
    campo.setAttribute('value', valor);
    formulario.append(campo);
  }
  return formulario;
}
