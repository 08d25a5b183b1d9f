import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    // Each test file gets a new browser environment, without the data that other files have stored.
    isolate: true,
    // Each test starts without the calls that earlier tests have made to a mock.
    clearMocks: true,
    // The browser tests run at the same time and slow down the unit tests.
    testTimeout: 30_000,
  },
});
