import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildApp } from './build.mjs';
import { buildBundles } from './bundles.mjs';
import { ensureChromium } from './chromium.mjs';
import { installPackages } from './install.mjs';
import { fail, root } from './run.mjs';
import { loadTypeScript } from './typescript.mjs';

// Photographs pages as a device would show them, each beside the same page in a browser. `--press`
// names what is pressed first, by its label or text; several are pressed in turn.
const { values, positionals: pages } = parseArgs({
  allowPositionals: true,
  options: {
    os: { type: 'string', default: 'android' },
    device: { type: 'string', default: 'phone' },
    user: { type: 'string', default: 'musicvip' },
    width: { type: 'string' },
    fontScale: { type: 'string', default: '1' },
    press: { type: 'string', multiple: true, default: [] },
  },
});
if (pages.length === 0) fail('Name pages, such as: npm run photos -- --os=ios MyPage album/15');

await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'corvala-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
console.log('Building the app for browsers and devices…');
const appFolder = await buildApp().catch(({ message }) => fail(message));
const bundles = await buildBundles(folder);

const server = await loadTypeScript('server/index.ts').createServer({ port: 0, appFolder });
const { openStudio } = await import('../devices/studio.mjs');
const studio = await openStudio({
  ...values,
  width: values.width && Number(values.width),
  fontScale: Number(values.fontScale),
  bundle: bundles[values.os],
  platform: server.url,
  chromium: await ensureChromium(),
});
const album = `${root}/dist/photos`;
mkdirSync(album, { recursive: true });
for (const page of pages) {
  const photo = `${album}/${page.replace(/[^\w-]/g, '_')}-${values.device}-${values.os}.png`;
  const strays = await studio.photograph(page, photo);
  console.log([photo, ...strays].join('\n  '));
}
await studio.close();
await server.close();
process.exit();
