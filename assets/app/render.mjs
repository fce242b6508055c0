/** Draws the app's icons and launch picture from their SVG sources: `node assets/app/render.mjs`. */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';

const pictures = [
  ['icon', 'assets/icon', 1024],
  ['icon', 'public/icon-512', 512],
  ['icon', 'public/icon-192', 192],
  ['adaptive-foreground', 'assets/adaptive-foreground', 1024],
  ['adaptive-background', 'assets/adaptive-background', 512],
  ['adaptive-monochrome', 'assets/adaptive-monochrome', 512],
  ['splash', 'assets/splash', 640],
  ['favicon', 'assets/favicon', 64],
];

const browser = await chromium.launch({ executablePath: findChromium() });
for (const [name, target, size] of pictures) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  const drawing = readFileSync(new URL(`${name}.svg`, import.meta.url), 'utf8');
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; width: 100vw; height: 100vh }</style>${drawing}`,
  );
  const path = fileURLToPath(new URL(`../../${target}.png`, import.meta.url));
  await page.screenshot({ path, omitBackground: true });
  await page.close();
}
await browser.close();
