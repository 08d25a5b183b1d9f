const ORIGEN = 'https://app.invalid';

/**
 * What a server should send with the app's page, for the settings with which it was built. Scripts come from
 * the app and from whoever draws its maps, its chat and its captcha; what else it shows and whom it asks may be
 * anywhere, as the back end says. A gateway inside the app leads back to it there, in a frame of its own.
 */
export function cabecerasDeLaPagina({ MAPAS_URL, CAPTCHA_URL, CHAT_URL }, ...guiones) {
  const sitios = [MAPAS_URL, CAPTCHA_URL, CHAT_URL].map((url) => new URL(url, ORIGEN).origin);
  const ajenos = [...new Set(sitios)].filter((sitio) => sitio !== ORIGEN);
  return {
    'Content-Security-Policy': [
      "default-src 'self' https:",
      ["script-src 'self'", ...ajenos, ...guiones].join(' '),
      "worker-src 'self' blob:",
      "connect-src 'self' https: wss: data:",
      "style-src 'self' https: 'unsafe-inline'",
      "img-src 'self' https: data: blob:",
      "form-action 'self' https:",
      "base-uri 'self'",
      "object-src 'none'",
      "frame-ancestors 'self'",
    ].join('; '),
    'Strict-Transport-Security': 'max-age=31536000',
  };
}
