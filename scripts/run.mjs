import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url)).replace(/[\\/]$/, '');

/**
 * Keeps all tools from asking questions, sending reports and looking for updates, and from reading the
 * settings of a release in `.env`.
 */
export const quietEnvironment = {
  ...process.env,
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_GIT_STATUS: '1',
};

/**
 * Runs a program to its end. With `quiet` its output is kept and returned in place of being shown.
 * A program that can't be started counts as failed, with the reason as its output.
 */
export function run(program, args, { quiet = false, env = {}, cwd = root, onStart } = {}) {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(program, args, {
      cwd,
      env: { ...quietEnvironment, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
      shell: process.platform === 'win32' && program === 'npm',
    });
    if (child.pid) onStart?.(child.pid);
    child.stdout?.on('data', (data) => (output += data));
    child.stderr?.on('data', (data) => (output += data));
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** Runs the program that an installed package brings, such as `tsc`. */
export function runPackage(file, args, options) {
  return run(process.execPath, [`${root}/node_modules/${file}`, ...args], options);
}

/** Tells every ten seconds that a long step goes on, until the returned function ends it. */
export function showProgress() {
  const started = Date.now();
  const seconds = () => Math.round((Date.now() - started) / 1000);
  const timer = setInterval(() => console.log(`  ${seconds()} s…`), 10_000);
  return () => {
    clearInterval(timer);
    return seconds();
  };
}

/** The port that `PORT` asks for. */
export function readPort() {
  const port = process.env.PORT || '8090';
  if (/^\d{1,5}$/.test(port) && Number(port) < 65536) return port;
  return fail(`PORT must be a number up to 65535. It is "${port}".`);
}

/** Ends the process with a message made for people, without a stack. */
export function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
