import { Linter } from 'eslint';
import { expect, test } from 'vitest';
import { layers } from './layers.mjs';
import { root } from './run.mjs';

function complaints(file: string, code: string) {
  const config = { plugins: { corvala: { rules: { layers } } }, rules: { 'corvala/layers': 2 } };
  return new Linter({ cwd: root })
    .verify(code, config as Linter.Config, `${root}/${file}`)
    .map(({ message }) => message);
}

test.each([
  ['phone/home/Home.js', `import '@/shared/home/rules'`],
  ['phone/home/Home.js', `import { View } from 'react-native'`],
  ['phone/home/Home.js', `import 'react-native-svg'`],
  ['shared/albums/rules.js', `import './records'`],
  [
    'core/device/files/index.js',
    `import { Platform } from 'react-native'; import 'expo-file-system'`,
  ],
  ['index.js', `import('./phone/Root')`],
])('%s may: %s', (file, code) => expect(complaints(file, code)).toEqual([]));

test.each([
  ['phone/home/Home.js', `import '@/pad/home/Home'`],
  ['phone/home/Home.js', `import('../../pad/home/Home')`],
  ['phone/home/Home.js', `export * from '@/server/state'`],
  ['phone/home/Home.js', `import 'expo-file-system'`],
  ['shared/albums/rules.js', `import { Platform } from 'react-native'`],
  ['shared/albums/rules.js', `import '@/phone/albums/Album'`],
  ['core/kit/Text.js', `import '@/shared/albums/rules'`],
  ['core/kit/Text.js', `import '@react-native-async-storage/async-storage'`],
])('%s may not: %s', (file, code) => expect(complaints(file, code)).toHaveLength(1));
