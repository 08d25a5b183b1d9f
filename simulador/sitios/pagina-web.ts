/**
 * Wraps a title and a body in a complete Spanish web page. Both are inserted as HTML without
 * escaping, so callers must pass finished markup.
 */
export function pagina(titulo: string, cuerpo: string): string {
  return `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${titulo}</title>
<style>
  body { max-width: 40rem; margin: 0 auto; padding: 2rem 1.25rem; color: #1b2540; font: 1.0625rem/1.6 system-ui, sans-serif }
  h1 { color: #002589; font-size: 1.5rem; line-height: 1.25 }
  a { color: #002589 }
</style>
<h1>${titulo}</h1>
${cuerpo}
</html>`;
}
