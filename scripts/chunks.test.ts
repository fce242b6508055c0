import { expect, test } from 'vitest';
import { split } from './chunks.js';

/** Builds a module graph from rows such as `a: 'b c later:d'`. */
function graphOf(rows: Record<string, string>) {
  const modules = Object.entries(rows).map(([path, imports]) => ({
    path,
    dependencies: new Map(
      imports
        .split(' ')
        .filter(Boolean)
        .map((item) => {
          const [name, later] = item.split(':').reverse();
          return [item, { absolutePath: name, data: { data: { asyncType: later ?? null } } }];
        }),
    ),
  }));
  return { dependencies: new Map(modules.map((module) => [module.path, module])) };
}

function partsOf(rows: Record<string, string>) {
  const graph = graphOf(rows);
  const parts = split(graph.dependencies.get('entry'), graph) as {
    start: { path: string };
    modules: Set<{ path: string }>;
  }[];
  return Object.fromEntries(
    parts.map(({ start, modules }) => [start.path, [...modules].map(({ path }) => path).join(' ')]),
  );
}

test('what two screens share comes with each of them, not with the entry', () => {
  expect(
    partsOf({ entry: 'kit later:a later:b', a: 'kit list', b: 'list', kit: '', list: '' }),
  ).toEqual({ entry: 'entry kit', a: 'a list', b: 'b list' });
});

test('a screen leaves out what every way to it has loaded', () => {
  const rows = {
    entry: 'later:a later:b',
    a: 'list row later:c',
    b: 'list later:c',
    c: 'list row',
    list: '',
    row: '',
  };
  expect(partsOf(rows).c).toBe('c row');
});

test('screens that open each other are both complete', () => {
  const rows = { entry: 'later:a later:b', a: 'x later:b', b: 'y later:a', x: '', y: '' };
  expect(partsOf(rows)).toEqual({ entry: 'entry', a: 'a x', b: 'b y' });
});
