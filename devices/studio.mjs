import { chromium as browsers } from 'playwright-core';
import { openDevice, sizes } from './device.mjs';
import { drawPage } from './page.mjs';
import { findStrays } from './strays.mjs';

const pass = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** Waits until the texts have been the same for a second. */
async function settle({ texts }) {
  let last = '';
  for (let still = 0, tries = 0; still < 4 && tries < 60; tries += 1) {
    await pass(250);
    const now = texts().join();
    still = now === last ? still + 1 : 0;
    last = now;
  }
}

/** Opens the app on a pretend device and in a browser, to photograph the same pages of both. */
export async function openStudio(options) {
  const { os, device: layout, bundle, platform, user, fontScale, press, chromium } = options;
  const size = { ...sizes[layout], ...(options.width && { width: options.width }) };
  const device = await openDevice({ bundle, os, layout, size, fontScale, platform, user });
  const browser = await browsers.launch({ executablePath: chromium });
  const context = await browser.newContext({ viewport: size, locale: 'zh-CN' });
  await context.addInitScript(({ top, bottom }) => {
    localStorage.setItem('@system:agreed', 'true');
    const edges = new CSSStyleSheet();
    edges.replaceSync(
      `:root { --inset-top: ${top}px !important; --inset-bottom: ${bottom}px !important }`,
    );
    document.adoptedStyleSheets = [edges];
  }, device.insets);
  await context.request.post(`${platform}/api/v1/user/login/`, {
    data: { username_or_email: user, password: 'corvala-dev' },
  });
  const page = await context.newPage();

  async function photographDevice() {
    // Pictures of the device lie in files, which only a page that is a file itself may show.
    const sheet = await context.newPage();
    await sheet.goto('file:///');
    await sheet.setContent(drawPage(device), { waitUntil: 'networkidle' });
    const photo = await sheet.screenshot();
    await sheet.close();
    return photo;
  }

  async function pressInBoth(name) {
    const part = device.find(name);
    if (!part) throw new Error(`Nothing on the device is named "${name}".`);
    device.press(part);
    const [labelled, text] = [page.getByLabel(name), page.getByText(name)];
    await labelled.or(text).filter({ visible: true }).last().click();
    await settle(device);
  }

  return {
    /** Writes one picture of both, and returns what stands elsewhere than in browsers. */
    async photograph(address, file) {
      device.follow(`corvala://app/${address}`);
      const link = new URL(`${platform}/app/${address}`);
      link.searchParams.set('device', layout);
      link.searchParams.set('os', os);
      await page.goto(link.href, { waitUntil: 'networkidle' });
      await settle(device);
      for (const name of press) await pressInBoth(name);
      const photos = [await photographDevice(), await page.screenshot()];
      const sheet = await browser.newPage({
        viewport: { width: 2 * size.width + 12, height: size.height },
      });
      const images = photos.map((photo) => {
        return `<img src="data:image/png;base64,${photo.toString('base64')}">`;
      });
      await sheet.setContent(
        `<body style="margin:0;background:#888;display:flex;gap:12px">${images.join('')}`,
      );
      await sheet.screenshot({ path: file });
      await sheet.close();
      return findStrays(device);
    },
    async close() {
      device.close();
      await browser.close();
    },
  };
}
