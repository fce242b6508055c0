import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { fail, root, runPackage } from './run.mjs';

/** Everything that goes into a bundle. */
const sources = [
  'app.config.ts',
  'assets',
  'babel.config.js',
  'core',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'pad',
  'phone',
  'public',
  'scripts/build.mjs',
  'scripts/chunks.js',
  'scripts/directImports.js',
  'shared',
  'tsconfig.json',
];

const day = 24 * 60 * 60 * 1000;

function* filesIn(path) {
  if (!existsSync(`${root}/${path}`)) return;
  if (!statSync(`${root}/${path}`).isDirectory()) yield path;
  else {
    for (const name of readdirSync(`${root}/${path}`).sort()) {
      if (!/\.test\.ts$|^\./.test(name)) yield* filesIn(`${path}/${name}`);
    }
  }
}

function hashOfSources() {
  const hash = createHash('sha256');
  for (const source of sources) {
    for (const file of filesIn(source)) {
      hash
        .update(`${file}\0`)
        .update(readFileSync(`${root}/${file}`))
        .update('\0');
    }
  }
  const settings = Object.entries(process.env).filter(([name]) => /^EXPO_PUBLIC_/.test(name));
  return hash.update(JSON.stringify(settings.sort())).digest('hex').slice(0, 16);
}

/**
 * Builds the browser app, unless these very sources were built before, and returns its folder.
 * Every state of the sources has a folder of its own, so that a new build never takes the files
 * away from a server that still serves an older one.
 */
export async function buildApp() {
  const builds = `${root}/dist/web`;
  const folder = `${builds}/${hashOfSources()}`;
  if (existsSync(folder)) return folder;

  mkdirSync(builds, { recursive: true });
  for (const name of readdirSync(builds)) {
    const old = `${builds}/${name}`;
    if (statSync(old).mtimeMs < Date.now() - day) rmSync(old, { recursive: true, force: true });
  }

  console.log('Building the browser app…');
  const started = Date.now();
  const unfinished = `${folder}.${process.pid}`;
  const { ok, output } = await runPackage(
    'expo/bin/cli',
    ['export', '--platform', 'web', '--output-dir', unfinished],
    { quiet: true, env: { CI: 'true', EXPO_PUBLIC_CORVALA_DEVTOOLS: '1' } },
  );
  if (!ok) {
    rmSync(unfinished, { recursive: true, force: true });
    fail(`${output}\nThe browser app could not be built: see the message above.`);
  }
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  console.log(`Built in ${Math.round((Date.now() - started) / 1000)} s.`);
  return folder;
}
