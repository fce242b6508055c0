import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { root, runPackage } from './run.mjs';

const cache = `${root}/node_modules/.cache/corvala`;

/** Runs tests, and reads from the runner's report which passed and which failed. */
export async function runTests(name, args, options) {
  const report = `${cache}/${name}.json`;
  mkdirSync(cache, { recursive: true });
  rmSync(report, { force: true });
  const { ok, output } = await runPackage(
    'vitest/vitest.mjs',
    ['run', ...args, '--reporter=default', '--reporter=json', `--outputFile.json=${report}`],
    options,
  );
  const files = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')).testResults : [];
  const withStatus = (wanted) =>
    files.flatMap((file) =>
      file.assertionResults
        .filter(({ status }) => status === wanted)
        .map((test) => ({ file: file.name, name: test.fullName })),
    );
  // A file can fail without a failed test, when it doesn't load.
  const isWhole = files.every(
    ({ status, assertionResults }) =>
      status === 'passed' || assertionResults.some((test) => test.status === 'failed'),
  );
  return { ok, output, passed: withStatus('passed'), failed: withStatus('failed'), isWhole };
}

const escaped = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Runs journeys, then those that failed once more, one at a time, and names the unsteady ones that
 * passed only then.
 */
export async function runJourneys(name, args, options) {
  const first = await runTests(name, args, options);
  // More at a time don't fail by chance.
  const mayBeChance = first.failed.length > 0 && first.failed.length <= 10;
  if (!mayBeChance || !first.isWhole) return first;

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
  return { ...first, ok: failed.length === 0, passed: [...first.passed, ...again.passed], failed };
}
