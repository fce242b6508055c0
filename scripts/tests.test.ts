/*
 * Runs the real journey runner on small journey files in a temporary folder and checks which
 * failures a second try makes good. Each case writes a config and two journeys, then compares the
 * `ok` of both tries together with what is expected.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runJourneys } from './tests.mjs';

/**
 * Fresh for each case, so no `.tried` mark of an earlier case makes a journey pass at its first
 * try.
 */
let folder: string;
beforeEach(() => void (folder = mkdtempSync(join(tmpdir(), 'corvala-'))));
afterEach(() => rmSync(folder, { recursive: true }));

/**
 * Written into the temporary folder, so `import.meta.dirname` is that folder and just the journeys
 * in it are found.
 */
const config = `export default {
  root: import.meta.dirname,
  test: { globals: true, include: ['*.journey.mjs'] },
};`;

// Each case starts a runner, and half of them a second one, which takes long on a busy machine.
vi.setConfig({ testTimeout: 180_000 });

/** A journey that fails at its first try only. */
const unsteady = `
  import { existsSync, writeFileSync } from 'node:fs';
  const mark = import.meta.filename + '.tried';
  const isFirst = !existsSync(mark);
  writeFileSync(mark, '');
  describe('a > b', () => test('waits', () => expect(isFirst).toBe(false)));
`;

// The last column is code added to the second journey. The last case passes its `afterAll` at
// first and breaks it at the second try, where `isFirst` is false.
test.each([
  ['a journey that failed by chance', true, ''],
  ['one that fails again', false, `test('breaks', () => expect(1).toBe(2));`],
  ['an uncaught error', false, `test('throws', () => void Promise.reject(Error()));`],
  ['a dead worker', false, `test('dies', () => process.kill(process.pid, 'SIGKILL'));`],
  ['a failure after all', false, `afterAll(() => expect(isFirst).toBe(false));`],
  ['a failure after all of the second try', false, `afterAll(() => expect(isFirst).toBe(true));`],
])('%s is forgiven: %s', async (_, isForgiven, more) => {
  const files = {
    'config.mjs': config,
    '1.journey.mjs': unsteady,
    '2.journey.mjs': unsteady + more,
  };
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  const options = [`--config=${join(folder, 'config.mjs')}`];
  const { ok, output } = await runJourneys('tests', options, { quiet: true });
  expect(ok, output).toBe(isForgiven);
});
