import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    // Each file has a browser of its own: what one leaves in its store, no other one finds.
    isolate: true,
    // Nor does a test find the calls of the one before, in whatever order they run.
    clearMocks: true,
    // The browser tests run at the same time.
    testTimeout: 30_000,
  },
});
