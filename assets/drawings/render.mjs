import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';

/** Draws each {svg, width?, quality?} as WebP. */
export async function* render(drawings) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage();
    for (const drawing of drawings) {
      const { svg, width, quality = 0.86 } = drawing;
      const data = await page.evaluate(toWebp, { svg, width, quality });
      yield { ...drawing, content: Buffer.from(data.split(',')[1], 'base64') };
    }
  } finally {
    await browser.close();
  }
}

/** Runs in the browser. */
async function toWebp({ svg, width, quality }) {
  const image = new Image();
  image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  await image.decode();
  const canvas = document.createElement('canvas');
  canvas.width = width ?? image.width;
  canvas.height = Math.round((canvas.width * image.height) / image.width);
  canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/webp', quality);
}
