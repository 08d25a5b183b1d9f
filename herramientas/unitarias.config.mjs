import { defineConfig } from 'vitest/config';

/**
 * Each file of unit tests has a browser of its own, and each test finds its mocks uncalled: what one
 * leaves behind, no other one finds.
 */
export default defineConfig({ test: { isolate: true, clearMocks: true } });
