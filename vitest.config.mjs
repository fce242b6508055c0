import { defineConfig } from 'vitest/config';

/** How all tests and journeys find the app's code, to load it in Node.js. */
export const resolve = {
  tsconfigPaths: true,
  // The part of it that doesn't need React Native.
  alias: { '@react-navigation/native': '@react-navigation/core' },
  // Services of the device come in their browser form, which also loads there.
  extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
};

/** Tests of the rules: plain functions, no browser and no React Native. */
export default defineConfig({
  resolve,
  define: { __DEV__: 'true' },
  test: {
    include: ['{core,shared,phone,pad,server,scripts}/**/*.test.ts'],
    silent: 'passed-only',
    // Composing a long piece of music takes a while on a busy machine.
    testTimeout: 30_000,
  },
});
