import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail, run } from './run.mjs';

/** The build without windows comes first, as it takes half the time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
  'chrome',
];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser named by CHROMIUM_PATH, else the first Chromium on the PATH, else undefined. */
export function findChromium() {
  const { CHROMIUM_PATH: chosen, PATH = '' } = process.env;
  if (chosen) {
    if (!isProgram(chosen)) fail(`CHROMIUM_PATH names no program: ${chosen}`);
    return chosen;
  }
  const folders = PATH.split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

async function hasChineseFont() {
  const { ok, output } = await run('fc-list', [':lang=zh', 'family'], { quiet: true });
  return ok && output.trim() !== '';
}

/** Finds a browser for the journeys. On Debian as root it installs one, with a Chinese font. */
export async function ensureChromium() {
  const found = findChromium();
  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const missing = [
    ...(found ? [] : ['chromium-headless-shell']),
    ...((await hasChineseFont()) ? [] : ['fonts-noto-cjk']),
  ];
  if (canInstall && missing.length > 0) {
    console.log(`Installing ${missing.join(' and ')}…`);
    const options = { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } };
    const steps = [['update'], ['install', '--yes', '--no-install-recommends', ...missing]];
    for (const step of steps) {
      const { ok, output } = await run('apt-get', step, options);
      if (!ok) fail(`${output}\n"apt-get ${step.join(' ')}" failed: see the message above.`);
    }
  }
  const chromium = findChromium();
  if (!chromium) {
    fail('The journeys need Chromium: install it, or set CHROMIUM_PATH to the program.');
  }
  return chromium;
}
