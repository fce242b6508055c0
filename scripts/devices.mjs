import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildBundles } from './bundles.mjs';
import { installPackages } from './install.mjs';
import { fail, root, run } from './run.mjs';
import { runJourneys } from './tests.mjs';

// Proves that the Android and iOS bundles build, and walks through the app in both. Arguments go to
// the test runner: a word of a file's name, or `-t` with one of a walk's.
const chosen = process.argv.slice(2);
await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'corvala-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

console.log('Building the Android and iOS bundles…');
const { android, ios } = await buildBundles(folder);

/** Whether the engine of devices understands the bundle, which is less than Node.js does. */
async function compile(bundle) {
  const systems = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
  const compiler = `${root}/node_modules/hermes-compiler/hermesc/${systems[process.platform]}/hermesc`;
  const options = ['-emit-binary', '-O0', '-w', '-out', `${bundle}.hbc`, bundle];
  const { ok, output } = await run(compiler, options, { quiet: true });
  if (!ok) console.log(output);
  return ok;
}

console.log('Walking through the app in both…');
const [walked, ...compiled] = await Promise.all([
  runJourneys('devices', ['--config=devices/vitest.config.mjs', ...chosen], {
    env: { CORVALA_ANDROID_BUNDLE: android, CORVALA_IOS_BUNDLE: ios },
  }),
  ...(chosen.length > 0 ? [] : [android, ios].map(compile)),
]);
if (!walked.ok) fail('The app fails on devices: see the messages above.');
if (!compiled.every(Boolean))
  fail('The engine of devices refuses the code: see the message above.');
