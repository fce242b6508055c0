import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { buildApp } from './build.mjs';
import { ensureChromium } from './chromium.mjs';
import { installPackages } from './install.mjs';
import { fail, root } from './run.mjs';
import { loadTypeScript } from './typescript.mjs';

// Takes the picture at the top of the README anew: six screens of the app, while a song plays.

/** The devices' windows, and how far the system covers their edges. */
const devices = {
  phone: { viewport: { width: 390, height: 844 }, insets: { top: 47, bottom: 20 } },
  tablet: { viewport: { width: 1180, height: 820 }, insets: { top: 12, bottom: 8 } },
};

const press = (page, name) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

async function playChess(page) {
  await press(page, /^中国象棋/);
  const moves = [
    ['第8行第8列', '第8行第5列'],
    ['第10行第1列', '第10行第2列'],
    ['第10行第8列', '第8行第7列'],
  ];
  for (const points of moves) {
    for (const point of points) await press(page, new RegExp(`^${point}`));
    // The computer thinks about its answer.
    await page.waitForTimeout(2000);
  }
}

async function writeCard(page) {
  await page.getByRole('radio', { name: '月色温柔' }).click();
  await press(page, '下一步');
  await page.getByRole('textbox', { name: '送给' }).fill('小满');
  await press(page, '下一步');
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await press(page, '预览并分享');
}

/** The screens, row by row. A phone and a tablet are equally high. */
const rows = [
  [
    { device: 'phone', path: '/' },
    { device: 'phone', path: '/', act: (page) => press(page, /^打开播放器/) },
    { device: 'tablet', path: '/app/MyWorld' },
  ],
  [
    { device: 'tablet', path: '/' },
    { device: 'phone', path: '/app/GameHall', act: playChess },
    { device: 'phone', path: '/app/music_cards', act: writeCard },
  ],
];

const style = `
  body { margin: 0; }
  main {
    display: grid; gap: 36px; width: fit-content; padding: 52px; border-radius: 24px;
    background: linear-gradient(160deg, #fffdf8, #f1ecda);
  }
  section { display: flex; gap: 36px; }
  figure {
    position: relative; overflow: hidden; margin: 0;
    border: 4px solid #2b302b; border-radius: 30px;
    box-shadow: 0 4px 10px rgb(60 50 20 / 8%), 0 24px 48px rgb(60 50 20 / 16%);
  }
  img { display: block; height: 430px; }
  .tablet { border-radius: 22px; }
  .phone::before {
    content: '9:30'; position: absolute; top: 9px; left: 22px;
    color: #1d231e; font: 600 7.5px/1 sans-serif;
  }
  .phone::after {
    content: ''; position: absolute; top: 9px; right: 21px; width: 10px; height: 3px;
    padding: 1px; border: 1px solid #1d231e; border-radius: 2px; background: #1d231e content-box;
  }
`;

await installPackages();
const appFolder = await buildApp().catch(({ message }) => fail(message));
const server = await loadTypeScript('server/index.ts').createServer({ port: 0, appFolder });
const browser = await chromium.launch({ executablePath: await ensureChromium() });

/** Photographs a screen, and returns it as a part of the picture. */
async function photograph({ device, path, act }) {
  const { viewport, insets } = devices[device];
  const context = await browser.newContext({
    baseURL: server.url,
    viewport,
    deviceScaleFactor: 2,
    isMobile: device === 'phone',
    hasTouch: true,
    locale: 'zh-CN',
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(60_000);
  await context.addInitScript(() => {
    localStorage.setItem('@system:agreed', 'true');
    globalThis.corvalaDevice = { random: () => 0.3 };
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets });

  await page.goto(`/app/album/9?device=${device}&os=ios`);
  await press(page, /^播放(专辑|全部)/);
  await page.waitForFunction(() => corvalaDevice.player.getProgress().position > 0);
  await page.evaluate((address) => {
    corvalaDevice.player.seek(45);
    history.pushState({}, '', address);
    dispatchEvent(new PopStateEvent('popstate', { state: {} }));
  }, path);
  await act?.(page);
  // Pictures arrive, and what slides or fades comes to rest.
  await page.waitForTimeout(4000);
  const photo = await page.screenshot();
  await context.close();
  const source = `data:image/png;base64,${photo.toString('base64')}`;
  return `<figure class="${device}"><img src="${source}"></figure>`;
}

let picture = `<style>${style}</style><main>`;
for (const row of rows) {
  picture += '<section>';
  for (const screen of row) picture += await photograph(screen);
  picture += '</section>';
}
const page = await browser.newPage({ viewport: { width: 1400, height: 1100 } });
await page.setContent(picture);
const { width, height } = await page.locator('main').boundingBox();

// The browser writes WebP only when asked in its own words. Beyond the corners nothing is drawn.
const devtools = await page.context().newCDPSession(page);
await devtools.send('Emulation.setDefaultBackgroundColorOverride', {
  color: { r: 0, g: 0, b: 0, a: 0 },
});
const { data } = await devtools.send('Page.captureScreenshot', {
  format: 'webp',
  quality: 85,
  clip: { x: 0, y: 0, width, height, scale: 2 },
});
mkdirSync(`${root}/docs`, { recursive: true });
writeFileSync(`${root}/docs/portrait.webp`, data, 'base64');
console.log('docs/portrait.webp');
await browser.close();
await server.close();
process.exit();
