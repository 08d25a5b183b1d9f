import { defineConfig } from '@playwright/test';
import { buscarChromium } from '../herramientas/comun.mjs';

// The simulator must have the same date as the customer's phone, even if this machine has another time zone.
process.env.TZ = 'America/Bogota';

/** Tests run in a phone's browser in Bogotá, unless they choose another place or another screen. */
export default defineConfig({
  outputDir: '../.cache/pruebas',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // On a busy machine, a test may fail although the app works. So tests are retried if `CI` is set. `npm test`
  // lists the tests that needed a retry, because they may have found a real fault.
  retries: process.env.CI ? 2 : 0,
  workers: '75%',
  timeout: 120_000,
  expect: { timeout: 10_000 },
  use: {
    actionTimeout: 15_000,
    launchOptions: {
      executablePath: buscarChromium(),
      // Chromium shows a test picture as the camera's image, and doesn't ask for permission.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
    userAgent:
      'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Mobile Safari/537.36',
    viewport: { width: 360, height: 740 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'es-CO',
    timezoneId: process.env.TZ,
    permissions: ['geolocation'],
    geolocation: { latitude: 4.711, longitude: -74.0721 },
    // On the same machine, compressing the files takes longer than sending them as they are.
    extraHTTPHeaders: { 'Accept-Encoding': 'identity' },
    screenshot: 'only-on-failure',
  },
});
