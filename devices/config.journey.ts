import { expect, test } from 'vitest';
import { runPackage } from '../scripts/run.mjs';

test('stores and listeners are told what each permission is for, and none is asked for in vain', async () => {
  const args = ['config', '--type=introspect', '--json'];
  const { output } = await runPackage('expo/bin/cli', args, { quiet: true });
  const config = output.slice(output.indexOf('{'), output.lastIndexOf('}') + 1);
  const { ios, android } = JSON.parse(config)._internal.modResults;
  // The stores ask for these texts because packages contain such code, even if the app never calls
  // it.
  for (const name of ['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd']) {
    expect(ios.infoPlist[`NS${name}UsageDescription`]).toMatch(/[。]$/);
  }
  const permissions = android.manifest.manifest['uses-permission'];
  expect(permissions).toContainEqual({
    $: { 'android:name': 'android.permission.RECORD_AUDIO', 'tools:node': 'remove' },
  });
});
