import { buildApp } from '../scripts/build.mjs';
import { ensureChromium } from '../scripts/chromium.mjs';
import { installPackages } from '../scripts/install.mjs';
import { fail } from '../scripts/run.mjs';
import { loadTypeScript } from '../scripts/typescript.mjs';
import { sum, tasksDuring } from './work.mjs';

// Compares Corvala with an empty app on the same framework. Both take turns, and only the pages' own
// work counts, so that the machine decides little. It still decides something: against the empty app,
// the same code has taken 15 % longer on one machine than on another.
const runs = 15;
const scrolls = 3;
const albums = 1000;
const limits = { text: 1.5, bytes: 2, task: 0.8 };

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

/** A low value of several runs of the same work, as a busy machine can only make it slower. */
const usual = (results, key) => {
  const values = results.map((result) => result[key]).sort((a, b) => a - b);
  return values[Math.floor(values.length / 4)];
};

async function openPage() {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
  });
  await context.addInitScript(() => localStorage.setItem('@system:agreed', 'true'));
  return context.newPage();
}

/**
 * Starts an app with an empty cache: the work until its text stood on the screen, and the bytes of
 * script that it had asked for when its first screen was complete, which the selector tells.
 */
async function start(app, text, lastPart) {
  const page = await openPage();
  await page.addInitScript(
    ([awaited, last]) => {
      let hasText = false;
      const observer = new MutationObserver(() => {
        if (!hasText && document.body?.textContent.includes(awaited)) {
          hasText = true;
          // Marked after the task that draws the frame has begun, so that its time counts.
          requestAnimationFrame(() => performance.mark('text'));
        }
        if (!hasText || !document.querySelector(last)) return;
        observer.disconnect();
        performance.mark('complete');
        requestAnimationFrame(() => console.log('complete'));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    },
    [text, lastPart],
  );
  // Waits without asking the page anything, as that would be work too.
  const tasks = await tasksDuring(browser, page, 'text', () =>
    Promise.all([
      page.waitForEvent('console', (message) => message.text() === 'complete'),
      page.goto(servers[app].url, { waitUntil: 'commit' }),
    ]),
  );
  const sizes = await page.evaluate(() => {
    const [{ startTime: complete }] = performance.getEntriesByName('complete');
    return performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => /\.js$/.test(name) && startTime < complete)
      .map(({ encodedBodySize }) => encodedBodySize);
  });
  await page.context().close();
  return { work: sum(tasks), bytes: sum(sizes) / 1024 };
}

/** Scrolls through the long list at the speed of a strong fling, to its end. */
async function scroll() {
  const page = await openPage();
  await page.goto(`${servers.corvala.url}/app/OSTAlbums`);
  await page.getByText('©').first().waitFor();
  await page.waitForTimeout(1000);
  await page.mouse.move(195, 400);
  const position = () =>
    page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
    );
  let last = -1;
  const tasks = await tasksDuring(browser, page, 'end', async () => {
    for (let still = 0; still < 3;) {
      for (let step = 0; step < 30; step += 1) await page.mouse.wheel(0, 100);
      const now = await position();
      still = now === last ? still + 1 : 0;
      last = now;
      if (still > 0) await page.waitForTimeout(300);
    }
    await page.evaluate(() => performance.mark('end'));
  });
  await page.context().close();
  return { task: Math.max(...tasks), distance: last };
}

const results = { empty: [], corvala: [] };
for (let run = 0; run < runs; run += 1) {
  results.empty.push(await start('empty', '空白', '#root'));
  results.corvala.push(await start('corvala', home.title[0], '[role=tab]'));
}
const body = JSON.stringify({ count: albums });
await fetch(`${servers.corvala.url}/__dev/albums`, { method: 'POST', body });
const scrolled = [];
for (let run = 0; run < scrolls; run += 1) scrolled.push(await scroll());
await browser.close();
await Promise.all([servers.empty.close(), servers.corvala.close()]);

const work = usual(results.empty, 'work');
const rows = [
  {
    name: 'Work until the first text',
    unit: 'ms',
    ours: usual(results.corvala, 'work'),
    empty: work,
    limit: limits.text,
  },
  {
    name: 'Script for the first screen',
    unit: 'KB',
    ours: usual(results.corvala, 'bytes'),
    empty: usual(results.empty, 'bytes'),
    limit: limits.bytes,
  },
  {
    name: `Longest task on the way through ${albums} albums (${scrolled[0].distance} points)`,
    unit: 'ms',
    ours: usual(scrolled, 'task'),
    empty: work,
    limit: limits.task,
  },
];
for (const { name, unit, ours, empty, limit } of rows) {
  const ratio = ours / empty;
  const isGood = ratio <= limit;
  if (!isGood) process.exitCode = 1;
  console.log(
    `${isGood ? '✓' : '✗'} ${name}: ${ours.toFixed(0)} ${unit}, ${ratio.toFixed(2)} times the empty app’s start (${empty.toFixed(0)} ${unit}), at most ${limit}`,
  );
}
