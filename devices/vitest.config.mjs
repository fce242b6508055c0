import { defineConfig } from 'vitest/config';

/** Journeys through the bundles that devices get; `scripts/devices.mjs` builds them. */
export default defineConfig({
  root: `${import.meta.dirname}/..`,
  resolve: { tsconfigPaths: true },
  test: {
    include: ['devices/*.journey.ts'],
    silent: 'passed-only',
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 20_000 } },
  },
});
