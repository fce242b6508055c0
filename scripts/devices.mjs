import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installPackages } from './install.mjs';
import { fail, root, run, runPackage } from './run.mjs';

// Proves that the Android and iOS bundles build, and walks through the app in both.
await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'corvala-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

console.log('Building the Android and iOS bundles…');
const built = await runPackage(
  'expo/bin/cli',
  ['export', '--no-bytecode', '--platform=android', '--platform=ios', `--output-dir=${folder}`],
  { quiet: true, env: { CI: 'true' } },
);
if (!built.ok) fail(`${built.output}\nThe bundles could not be built: see the message above.`);

const bundles = ['android', 'ios'].map((os) => {
  const place = `${folder}/_expo/static/js/${os}`;
  return `${place}/${readdirSync(place).find((name) => name.endsWith('.js'))}`;
});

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
const [CORVALA_ANDROID_BUNDLE, CORVALA_IOS_BUNDLE] = bundles;
const [walked, ...compiled] = await Promise.all([
  runPackage('vitest/vitest.mjs', ['run', '--config=devices/vitest.config.mjs'], {
    env: { CORVALA_ANDROID_BUNDLE, CORVALA_IOS_BUNDLE },
  }),
  ...bundles.map(compile),
]);
if (!walked.ok) fail('The app fails on devices: see the messages above.');
if (!compiled.every(Boolean))
  fail('The engine of devices refuses the code: see the message above.');
