import { defineConfig } from 'vitest/config';

/** Journeys through the bundles that devices get; `scripts/devices.mjs` builds them. */
export default defineConfig({
  root: `${import.meta.dirname}/..`,
  resolve: {
    tsconfigPaths: true,
    // The tables of pages name requests, whose device services load in Node.js in their browser form.
    alias: { '@react-navigation/native': '@react-navigation/core' },
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  },
  test: {
    include: ['devices/*.journey.ts'],
    silent: 'passed-only',
    // Waiting ends as soon as the app is there; the times only limit a busy machine.
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 40_000 } },
  },
});
