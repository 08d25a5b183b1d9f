const ORIGEN = 'https://app.invalid';

/**
 * The headers that the web server should send with `index.html`. Scripts may only come from the app, the
 * maps, the chat and the captcha. Pictures and requests may use any https address, because the back end sends
 * these addresses. The app may show itself in a frame, because a gateway inside the app returns to it there.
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
