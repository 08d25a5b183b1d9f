import { defineConfig } from 'vitest/config';

/** Each file of unit tests has a browser of its own: what one leaves in its store, no other one finds. */
export default defineConfig({ test: { isolate: true } });
