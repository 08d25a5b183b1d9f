import { defineConfig } from '@playwright/test';
import { buscarChromium } from '../herramientas/comun.mjs';

// The stand-in's day is the customer's, wherever the tests run.
process.env.TZ = 'America/Bogota';

/** A customer's phone browser, in Bogotá. */
export default defineConfig({
  outputDir: '../.cache/pruebas',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine can spoil one walk; a fault spoils the second one too.
  retries: process.env.CI ? 2 : 0,
  workers: '75%',
  timeout: 120_000,
  expect: { timeout: 10_000 },
  use: {
    actionTimeout: 15_000,
    launchOptions: {
      executablePath: buscarChromium(),
      // The camera is a drawing that moves, and may be used without a question.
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
    // On one machine, compressing takes longer than sending.
    extraHTTPHeaders: { 'Accept-Encoding': 'identity' },
    screenshot: 'only-on-failure',
  },
});
