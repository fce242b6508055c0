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
import { root, runPackage, showProgress } from './run.mjs';

/** Files that every bundle depends on. */
const common = ['metro.config.js', 'package-lock.json', 'scripts'];

const corvala = [
  'app.config.ts',
  'assets',
  'core',
  'index.ts',
  'modules',
  'pad',
  'phone',
  'public',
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

function hashOf(sources) {
  const hash = createHash('sha256');
  for (const source of [...common, ...sources]) {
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
 * away from a server that still serves an older one. `project` can name another app's folder.
 */
export async function buildApp(project) {
  const builds = `${root}/dist/web`;
  const folder = `${builds}/${hashOf(project ? [project] : corvala)}`;
  if (existsSync(folder)) return folder;

  mkdirSync(builds, { recursive: true });
  for (const name of readdirSync(builds)) {
    const old = `${builds}/${name}`;
    if (statSync(old).mtimeMs < Date.now() - day) rmSync(old, { recursive: true, force: true });
  }

  console.log(`Building ${project ?? 'the browser app'}…`);
  const unfinished = `${folder}.${process.pid}`;
  const stop = showProgress();
  const { ok, output } = await runPackage(
    'expo/bin/cli',
    ['export', '--platform', 'web', '--output-dir', unfinished],
    {
      quiet: true,
      cwd: `${root}/${project ?? ''}`,
      env: {
        CI: 'true',
        EXPO_PUBLIC_CORVALA_DEVTOOLS: '1',
        CORVALA_MODULE_NAMES: `${unfinished}/modules.json`,
      },
    },
  );
  const seconds = stop();
  if (!ok) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Error(`${output}\nThe build failed: see the message above.`);
  }
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  console.log(`Built in ${seconds} s.`);
  return folder;
}
