import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { buildApp } from './build.mjs';
import { complaints, readFirstScreen } from './firstScreen.mjs';
import { installPackages } from './install.mjs';
import { fail, root } from './run.mjs';

// Holds the script that each layout needs for its first screen to the size that was agreed to. With
// --agree the size of now becomes that measure.
const record = `${root}/bench/firstScreen.json`;

await installPackages();
const folder = await buildApp().catch(({ message }) => fail(message));
const agreed = existsSync(record) ? JSON.parse(readFileSync(record, 'utf8')) : {};

for (const layout of ['phone', 'pad']) {
  const parts = readFirstScreen(folder, layout);
  const sizes = Object.entries(parts).map(([part, { bytes }]) => [part, bytes]);
  if (process.argv.includes('--agree')) agreed[layout] = Object.fromEntries(sizes.sort());
  const found = complaints(parts, agreed[layout]);
  const total = sizes.reduce((sum, [, bytes]) => sum + bytes, 0);
  console.log(
    `${found.length > 0 ? '✗' : '✓'} ${layout}: ${(total / 1000).toFixed(1)} KB of script`,
  );
  for (const line of found) console.log(`  ${line}`);
  if (found.length > 0) process.exitCode = 1;
}
if (process.argv.includes('--agree')) writeFileSync(record, `${JSON.stringify(agreed, null, 2)}\n`);
else if (process.exitCode) {
  console.log('Load it later, by import(). If it has to be there: npm run size -- --agree');
}
