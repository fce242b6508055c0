import { readdirSync } from 'node:fs';
import { fail, runPackage } from './run.mjs';

/** Builds what Android and iOS devices run, and returns the bundle of each. */
export async function buildBundles(folder) {
  const built = await runPackage(
    'expo/bin/cli',
    ['export', '--no-bytecode', '--platform=android', '--platform=ios', `--output-dir=${folder}`],
    { quiet: true, env: { CI: 'true' } },
  );
  if (!built.ok) fail(`${built.output}\nThe bundles could not be built: see the message above.`);
  const [android, ios] = ['android', 'ios'].map((os) => {
    const place = `${folder}/_expo/static/js/${os}`;
    return `${place}/${readdirSync(place).find((name) => name.endsWith('.js'))}`;
  });
  return { android, ios };
}
