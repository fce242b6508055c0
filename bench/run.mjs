import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildApp } from '../scripts/build.mjs';
import { ensureChromium } from '../scripts/chromium.mjs';
import { installPackages } from '../scripts/install.mjs';
import { fail } from '../scripts/run.mjs';
import { loadTypeScript } from '../scripts/typescript.mjs';

// Compares Corvala with an empty app on the same framework, side by side, so that the machine's
// speed cancels out.
const runs = 15;
const albums = 1000;
const limits = { text: 1.3, bytes: 1.6, task: 50 };

await installPackages();
const executablePath = await ensureChromium();
const build = (project) => buildApp(project).catch(({ message }) => fail(message));
const folders = { empty: await build('bench/empty'), corvala: await build() };
const { chromium } = loadTypeScript('node_modules/playwright-core');
const { createServer } = loadTypeScript('server/index.ts');
const home = loadTypeScript('shared/home/texts.ts').texts;

const browser = await chromium.launch({ executablePath });
const servers = {
  empty: await createServer({ port: 0, appFolder: folders.empty }),
  corvala: await createServer({ port: 0, appFolder: folders.corvala }),
};

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function openPage() {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
  });
  await context.addInitScript(() => localStorage.setItem('@system:agreed', 'true'));
  return context.newPage();
}

/**
 * Starts an app with an empty cache: when its text stood on the screen, and the bytes of script that
 * it had asked for when its first screen was complete, which the selector tells.
 */
async function start(app, text, lastPart) {
  const page = await openPage();
  await page.addInitScript(
    ([awaited, last]) => {
      const times = (globalThis.times = {});
      const observer = new MutationObserver(() => {
        if (!times.text && document.body?.textContent.includes(awaited)) {
          // Within the next frame it is drawn.
          times.text = Infinity;
          requestAnimationFrame(() => (times.text = performance.now()));
        }
        if (!times.text || !document.querySelector(last)) return;
        observer.disconnect();
        times.complete = performance.now();
        requestAnimationFrame(() => console.log('complete'));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    },
    [text, lastPart],
  );
  // Nothing asks the page until then, as that would take its time.
  await Promise.all([
    page.waitForEvent('console', (message) => message.text() === 'complete'),
    page.goto(servers[app].url, { waitUntil: 'commit' }),
  ]);
  const result = await page.evaluate(() => {
    const { text: time, complete } = globalThis.times;
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => /\.js$/.test(name) && startTime < complete);
    return { time, bytes: scripts.reduce((sum, script) => sum + script.encodedBodySize, 0) };
  });
  await page.context().close();
  return result;
}

/** The longest task of the page's thread, in milliseconds of its own work. */
function longestTask(events) {
  const main = events.find(
    ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain',
  );
  const tasks = events.filter(
    ({ name, pid, tid }) => name === 'RunTask' && pid === main.pid && tid === main.tid,
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}

/** Scrolls through the long list at the speed of a strong fling, to its end. */
async function scroll() {
  const { url } = servers.corvala;
  const body = JSON.stringify({ count: albums });
  await fetch(`${url}/__dev/albums`, { method: 'POST', body });
  const page = await openPage();
  await page.goto(`${url}/app/OSTAlbums`);
  await page.getByText('©').first().waitFor();
  await page.waitForTimeout(1000);

  const file = join(tmpdir(), `corvala-scroll-${process.pid}.json`);
  await browser.startTracing(page, {
    path: file,
    categories: ['disabled-by-default-devtools.timeline', 'devtools.timeline'],
  });
  await page.mouse.move(195, 400);
  const position = () =>
    page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
    );
  let last = -1;
  for (let still = 0; still < 3;) {
    for (let step = 0; step < 30; step += 1) await page.mouse.wheel(0, 100);
    const now = await position();
    still = now === last ? still + 1 : 0;
    last = now;
    if (still > 0) await page.waitForTimeout(300);
  }
  await browser.stopTracing();
  const { traceEvents } = JSON.parse(readFileSync(file, 'utf8'));
  rmSync(file);
  return { task: longestTask(traceEvents), distance: last };
}

const results = { empty: [], corvala: [] };
for (let run = 0; run < runs; run += 1) {
  results.empty.push(await start('empty', '空白', '#root'));
  results.corvala.push(await start('corvala', home.title[0], '[role=tab]'));
}
const { task, distance } = await scroll();
await browser.close();
await Promise.all([servers.empty.close(), servers.corvala.close()]);

/** The usual ratio of two starts that followed each other, and the usual value of each app. */
function compare(name, key, unit, divisor, limit) {
  const value = median(results.corvala.map((result, run) => result[key] / results.empty[run][key]));
  const usual = (app) =>
    `${(median(results[app].map((r) => r[key])) / divisor).toFixed(0)} ${unit}`;
  return { name, value, limit, ours: usual('corvala'), empty: usual('empty') };
}

const rows = [
  compare('First text of the home page', 'time', 'ms', 1, limits.text),
  compare('Script for the first screen', 'bytes', 'KB', 1024, limits.bytes),
];
let missed = 0;
for (const { name, ours, empty, value, limit } of rows) {
  const ok = value <= limit;
  if (!ok) missed += 1;
  console.log(
    `${ok ? '✓' : '✗'} ${name}: ${value.toFixed(2)} times the empty app (${ours} to ${empty}), at most ${limit}`,
  );
}
const smooth = task <= limits.task;
if (!smooth) missed += 1;
console.log(
  `${smooth ? '✓' : '✗'} Longest task while scrolling ${albums} albums (${distance} points): ${task.toFixed(0)} ms, at most ${limits.task} ms`,
);
process.exitCode = missed > 0 ? 1 : 0;
