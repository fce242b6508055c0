import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { uptime } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { fail, root, run, showProgress } from './run.mjs';

const oldest = [20, 19];

function readJson(file) {
  return JSON.parse(readFileSync(`${root}/${file}`, 'utf8'));
}

/** A file that npm writes once all packages are there. */
const record = 'node_modules/.package-lock.json';

/** Holds the process id of npm while it installs. */
const running = `${root}/dist/installing`;

/**
 * Waits for an npm that another start has left behind: interrupted, it still takes away what it
 * has installed, and would take it from the next installation too.
 */
async function waitForNpm() {
  for (let isTold = false; existsSync(running); isTold = true) {
    const id = Number(readFileSync(running, 'utf8'));
    // Since the machine has started anew, the id may be another program's.
    if (statSync(running).mtimeMs < Date.now() - uptime() * 1000) return;
    try {
      process.kill(id, 0);
    } catch {
      return;
    }
    if (!isTold) console.log(`Waiting for an earlier installation to end (process ${id})…`);
    await wait(500);
  }
}

/** The packages that the lock file asks for and `node_modules` lacks or has in another version. */
function missingPackages() {
  const wanted = Object.entries(readJson('package-lock.json').packages).filter(
    ([path, entry]) => path && !entry.optional && !entry.devOptional && !entry.link,
  );
  if (!existsSync(`${root}/${record}`)) return wanted;
  const installed = readJson(record).packages;
  return wanted.filter(
    ([path, entry]) =>
      installed[path]?.version !== entry.version || !existsSync(`${root}/${path}/package.json`),
  );
}

/** Installs the packages that are missing, saying how far it is. Does nothing when all are there. */
export async function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < oldest[0] || (major === oldest[0] && minor < oldest[1])) {
    fail(`Corvala needs Node.js ${oldest.join('.')} or newer; this is ${process.versions.node}.`);
  }
  await waitForNpm();
  const missing = missingPackages();
  if (missing.length === 0) return;

  console.log(`Installing packages (${missing.length} missing). The first time takes a minute…`);
  const stop = showProgress();
  // Without that file an earlier installation broke off, and its packages may lack files.
  const command = existsSync(`${root}/${record}`) ? 'install' : 'ci';
  const { ok } = await run('npm', [command, '--include=dev'], {
    onStart(id) {
      mkdirSync(`${root}/dist`, { recursive: true });
      writeFileSync(running, String(id));
    },
  });
  rmSync(running, { force: true });
  stop();
  if (!ok) fail('The packages could not be installed: see the message above, then try again.');
}
