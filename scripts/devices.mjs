import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installPackages } from './install.mjs';
import { fail, runPackage } from './run.mjs';

// Proves that the app builds for Android and iOS.
await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'corvala-'));
console.log('Building the Android and iOS bundles…');
const { ok } = await runPackage(
  'expo/bin/cli',
  ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder],
  { env: { CI: 'true' } },
);
rmSync(folder, { recursive: true, force: true });
if (!ok) fail('The bundles could not be built: see the message above.');
console.log('The Android and iOS bundles build.');
