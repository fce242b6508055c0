import { defineConfig } from 'vitest/config';
import { resolve } from '../vitest.config.mjs';

/** Journeys through the built app, each file with a browser and a server of its own. */
export default defineConfig({
  root: `${import.meta.dirname}/..`,
  resolve,
  test: {
    include: ['journeys/**/*.journey.ts'],
    globalSetup: 'journeys/build.mjs',
    silent: 'passed-only',
    // Waiting ends as soon as the app is there; the times only limit a busy machine.
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 40_000 } },
    // Each file runs a browser and a server too: more at once only wait for each other.
    maxWorkers: 4,
  },
});
