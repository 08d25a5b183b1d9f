/** A form that opens a page of another site. */
export interface FormularioWeb {
  url: string;
  metodo: 'get' | 'post';
  /** Names and values in the order in which the other side wants them. */
  campos: readonly (readonly [nombre: string, valor: string])[];
}

/** Leaves the app for the other site, in the same window. */
export function enviarFormulario(formulario: FormularioWeb): void {
  const elemento = crearFormulario(formulario);
  document.body.append(elemento);
  elemento.submit();
  elemento.remove();
}

/**
 * The address of a page that sends the form by itself, for a window that can't read
 * the app's files. The document writes its own markup, so that no value can end it.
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
    // As an attribute, which the markup shows too.
    campo.setAttribute('value', valor);
    formulario.append(campo);
  }
  return formulario;
}
