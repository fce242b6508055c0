import { expect, test } from 'vitest';
import { complaints } from './firstScreen.mjs';

const by = (...importers: string[]) => ({ importers: new Set(importers) });
const agreed = { 'core/state/index.ts': 900, 'shared/home/texts.ts': 100, 'package react': 9000 };
const parts = {
  'core/state/index.ts': { bytes: 900, ...by('phone/Root.tsx') },
  'shared/home/texts.ts': { bytes: 100, ...by('phone/home/Home.tsx') },
  'package react': { bytes: 9000, ...by('phone/Root.tsx') },
};

test('a start may change a little within its features', () => {
  expect(complaints(parts, agreed)).toEqual([]);
  const more = { ...parts, 'core/state/more.ts': { bytes: 90, ...by('core/state/index.ts') } };
  expect(complaints(more, agreed)).toEqual([]);
});

test('a feature that comes in is named, however small it is', () => {
  const garden = { 'shared/garden/seeds.ts': { bytes: 10, ...by('core/state/index.ts') } };
  expect(complaints({ ...parts, ...garden }, agreed)).toEqual([
    expect.stringContaining('shared/garden/seeds.ts, imported by core/state/index.ts'),
  ]);
});

test('what made the start too large is named, the largest first', () => {
  const grown = {
    ...parts,
    'core/state/index.ts': { ...parts['core/state/index.ts'], bytes: 950 },
    'core/state/chat.ts': { bytes: 400, ...by('core/state/index.ts') },
  };
  const [, ...names] = complaints(grown, agreed);
  expect(names).toEqual([
    expect.stringContaining('core/state/chat.ts'),
    expect.stringContaining('core/state/index.ts'),
  ]);
});
