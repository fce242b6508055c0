import { beforeAll, expect, test } from 'vitest';
import { runPackage } from '../scripts/run.mjs';

interface Config {
  ios: { infoPlist: Record<string, unknown> };
  android: { manifest: { manifest: { 'uses-permission': object[]; application: object[] } } };
}
let ios: Config['ios'];
let android: Config['android'];

beforeAll(async () => {
  const args = ['config', '--type=introspect', '--json'];
  const { output } = await runPackage('expo/bin/cli', args, { quiet: true });
  const config = output.slice(output.indexOf('{'), output.lastIndexOf('}') + 1);
  ({ ios, android } = JSON.parse(config)._internal.modResults as Config);
});

test('stores and listeners are told what each permission is for, and none is asked for in vain', () => {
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

test('phones start upright, tablets as they are held, and no system mirrors the app', () => {
  expect(ios.infoPlist.UISupportedInterfaceOrientations).toEqual([
    'UIInterfaceOrientationPortrait',
  ]);
  expect(ios.infoPlist['UISupportedInterfaceOrientations~ipad']).toHaveLength(4);
  const [application] = android.manifest.manifest.application;
  expect(application).toMatchObject({ $: { 'android:supportsRtl': 'false' } });
});
