import { buildApp } from './build.mjs';
import { ensureChromium } from './chromium.mjs';
import { installPackages } from './install.mjs';
import { root, run } from './run.mjs';
import { runJourneys, runTests } from './tests.mjs';

const started = Date.now();
const cache = `${root}/node_modules/.cache/corvala`;
const total = { passed: 0, failed: 0 };

const seconds = (since) => `${((Date.now() - since) / 1000).toFixed(1)} s`;

/** Runs one check and tells how it went; a check that only says yes or no counts as one. */
async function check(name, file, args = []) {
  const begun = Date.now();
  const { ok, output } = await run(process.execPath, [`${root}/${file}`, ...args], { quiet: true });
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds(begun)})`);
  if (!ok) console.log(output);
  total[ok ? 'passed' : 'failed'] += 1;
}

/** Runs tests, and adds up how many passed and failed. */
async function tests(name, runner, args, quiet) {
  const begun = Date.now();
  const { ok, output, passed, failed } = await runner(name, args, { quiet });
  // A run can fail without a failed test, for instance when a file doesn't load.
  const failures = failed.length || (ok ? 0 : 1);
  const sign = failures ? '✗' : '✓';
  console.log(`${sign} ${name}: ${passed.length} passed, ${failures} failed (${seconds(begun)})`);
  if (!ok && quiet) console.log(output);
  total.passed += passed.length;
  total.failed += failures;
}

/** Builds the app for the journeys; whether that went well counts as a check too. */
async function build() {
  try {
    process.env.CORVALA_APP_FOLDER = await buildApp();
    total.passed += 1;
    return true;
  } catch (error) {
    console.log(`✗ build\n${error.message}`);
    total.failed += 1;
    return false;
  }
}

await installPackages();
const eslintCache = ['--cache', '--cache-strategy=content', `--cache-location=${cache}/eslint`];
const prettierCache = ['--cache', '--cache-strategy=content', `--cache-location=${cache}/prettier`];

console.log('Checking types, lint, format and rules…');
const [chromium, isBuilt] = await Promise.all([
  ensureChromium(),
  build(),
  check('types', 'node_modules/typescript/bin/tsc', [
    '--noEmit',
    '--incremental',
    '--tsBuildInfoFile',
    `${cache}/types`,
  ]),
  check('lint', 'node_modules/eslint/bin/eslint.js', ['.', '--max-warnings=0', ...eslintCache]),
  check('format', 'node_modules/prettier/bin/prettier.cjs', [
    '.',
    '--check',
    '--log-level=warn',
    ...prettierCache,
  ]),
  tests('rules', runTests, [], true),
]);

if (isBuilt) {
  await check('size of the start', 'scripts/size.mjs');
  console.log('Walking through the app in a browser…');
  process.env.CHROMIUM_PATH = chromium;
  await tests('journeys', runJourneys, ['--config=journeys/vitest.config.mjs'], false);
}

console.log(`\nDone in ${seconds(started)}.`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
