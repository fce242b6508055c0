import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { root, runPackage } from './run.mjs';

const cache = `${root}/node_modules/.cache/corvala`;
const reporter = `${root}/scripts/reporter.mjs`;

/** Runs tests, and tells which passed, which failed, and whether anything failed outside of them. */
export async function runTests(name, args, options) {
  const report = `${cache}/${name}.json`;
  mkdirSync(cache, { recursive: true });
  rmSync(report, { force: true });
  const { ok, output } = await runPackage(
    'vitest/vitest.mjs',
    ['run', ...args, '--reporter=default', `--reporter=${reporter}`, `--outputFile=${report}`],
    options,
  );
  const { tests, failedOutside } = existsSync(report)
    ? JSON.parse(readFileSync(report, 'utf8'))
    : { tests: [], failedOutside: true };
  const withState = (wanted) => tests.filter(({ state }) => state === wanted);
  return { ok, output, passed: withState('passed'), failed: withState('failed'), failedOutside };
}

const escaped = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Runs journeys, then those that failed once more, one at a time, and names the unsteady ones that
 * passed only then.
 */
export async function runJourneys(name, args, options) {
  const first = await runTests(name, args, options);
  // More at a time don't fail by chance, and neither does anything but a test.
  const mayBeChance = first.failed.length > 0 && first.failed.length <= 10;
  if (!mayBeChance || first.failedOutside) return first;

  console.log('\nWalking once more, alone, what failed…');
  const config = args.filter((argument) => argument.startsWith('--config='));
  const files = new Set(first.failed.map(({ file }) => file));
  const names = first.failed.map((test) => escaped(test.name)).join('|');
  const again = await runTests(
    `${name}-again`,
    [...config, ...files, `--testNamePattern=^(${names})$`, '--maxWorkers=1'],
    options,
  );
  for (const unsteady of again.passed)
    console.log(`! unsteady: ${relative(root, unsteady.file)} > ${unsteady.name}`);
  const failed = first.failed.filter(
    ({ file, name }) => !again.passed.some((test) => test.file === file && test.name === name),
  );
  const ok = again.ok && failed.length === 0;
  return { ...first, ok, passed: [...first.passed, ...again.passed], failed };
}
