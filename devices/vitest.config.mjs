import { defineConfig } from 'vitest/config';
import { resolve } from '../vitest.config.mjs';

/** Journeys through the bundles that devices get; `scripts/devices.mjs` builds them. */
export default defineConfig({
  root: `${import.meta.dirname}/..`,
  resolve,
  test: {
    include: ['devices/*.journey.ts'],
    silent: 'passed-only',
    // Waiting ends as soon as the app is there; the times only limit a busy machine.
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 40_000 } },
  },
});
