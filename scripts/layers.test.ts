import { Linter } from 'eslint';
import { expect, test } from 'vitest';
import { findCircles, layers } from './layers.mjs';
import { root } from './run.mjs';

function complaints(
  file: string,
  code: string,
  rules: Linter.RulesRecord = { 'corvala/layers': 2 },
) {
  const config = { plugins: { corvala: { rules: { layers } } }, rules };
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

test('folders that need each other are found, however long the way back', () => {
  const circles = findCircles([
    ['shared/a/one.ts', `import { two } from '../b/two';\nimport '../d/four';`],
    ['shared/b/two.ts', `import {\n  type Three,\n} from '@/shared/c/three';`],
    ['shared/c/three.ts', `export * from '@/shared/a/other';`],
    ['shared/d/four.ts', `export const later = () => import('@/shared/a/one');`],
    ['shared/Root.ts', `import './a/one';`],
    ['shared/a/five.ts', `import '../colours';`],
  ]);
  const round = ['shared/a', 'shared/b', 'shared/c', 'shared/a'];
  const late = ['shared/a', 'shared/d', 'shared/a'];
  expect(circles).toMatchObject({
    'shared/a > shared/b': round.join(' → '),
    'shared/a > shared/d': late.join(' → '),
  });
  expect(Object.keys(circles)).toHaveLength(5);
  const rules: Linter.RulesRecord = { 'corvala/layers': [2, { circles }] };
  expect(complaints('shared/a/one.js', `import '../b/two'; import '../d/four'`, rules)).toEqual([
    expect.stringContaining(round.join(' → ')),
    expect.stringContaining(late.join(' → ')),
  ]);
});
