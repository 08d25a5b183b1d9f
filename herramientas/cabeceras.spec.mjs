/*
 * Passes one set of settings through the header builder and checks the whole `script-src`
 * directive, so a repeated origin, a leftover path or an unrelated setting fails.
 */
import { expect, test } from 'vitest';
import { cabecerasDeLaPagina } from './cabeceras.mjs';

test('the security policy allows scripts from the app and from the script hosts in the settings', () => {
  const { 'Content-Security-Policy': politica } = cabecerasDeLaPagina({
    MAPAS_URL: 'https://mapas.example/js?v=3',
    CAPTCHA_URL: 'https://mapas.example/captcha.js',
    CHAT_URL: '/chat/widget.js',
    REST_URL_WEB: 'https://banco.example/',
  });
  expect(politica).toContain("; script-src 'self' https://mapas.example; ");
});
