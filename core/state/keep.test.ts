import { beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { keep } from './keep';

const stored = new Map<string, string>();
const entry = '@corvala/shells/v1/7';
/** Accepts only texts, and removes empty lists. */
const read = (value: unknown) => {
  const texts = Array.isArray(value) ? value.filter((one) => typeof one === 'string') : [];
  return texts.length > 0 ? texts : undefined;
};
const shells = keep<string[]>(entry, { read, first: [] });

beforeEach(() => {
  vi.restoreAllMocks();
  stored.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(keyValue, 'remove').mockImplementation(async (key) => void stored.delete(key));
});

it.each([
  { kept: undefined, is: [], mended: undefined },
  { kept: '', is: [], mended: '' },
  { kept: 'nonsense', is: [], mended: undefined },
  { kept: '{"a":1}', is: [], mended: undefined },
  { kept: '["a", 1, "b"]', is: ['a', 'b'], mended: '["a","b"]' },
])('reads $kept as $is, and mends it only when asked to', async ({ kept, is, mended }) => {
  if (kept !== undefined) stored.set(entry, kept);
  expect(await shells.get()).toEqual(is);
  expect(stored.get(entry)).toBe(kept);
  expect(await keep<string[]>(entry, { read, first: [], mends: true }).get()).toEqual(is);
  expect(stored.get(entry)).toBe(mended);
});

it('does everything in the order in which it was asked for, and goes on after a failure', async () => {
  const list = ['a'];
  const kept = shells.set(list);
  list.push('late');
  const add = (one: string) => shells.change((all) => [...all, one]);
  vi.mocked(keyValue.set).mockRejectedValueOnce(new Error('full'));
  const results = await Promise.allSettled([kept, add('b'), add('c'), shells.get()]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', ...Array(3).fill('fulfilled')]);
  expect(results[3]).toMatchObject({ value: ['b', 'c'] });
  await Promise.all([shells.remove(), add('d')]);
  expect(stored.get(entry)).toBe('["d"]');
  await shells.set([]);
  expect(stored.has(entry)).toBe(false);
});

it('overwrites nothing that it could not read', async () => {
  stored.set(entry, '["a"]');
  vi.mocked(keyValue.get).mockRejectedValueOnce(new Error('busy'));
  await expect(shells.get()).rejects.toThrow('busy');
  await expect(shells.set(['b'])).rejects.toThrow();
  expect(stored.get(entry)).toBe('["a"]');
  await shells.get();
  await shells.set(['b']);
  expect(stored.get(entry)).toBe('["b"]');

  vi.mocked(keyValue.get).mockRejectedValueOnce(new Error('busy'));
  await expect(shells.change(() => ['c'])).rejects.toThrow('busy');
  await shells.remove();
  await shells.set(['d']);
  expect(stored.get(entry)).toBe('["d"]');
});

it('keeps plain texts as they are, and nothing without a name', async () => {
  const day = keep('day', { read: String, first: '', isText: true });
  await day.set('2025-3-7');
  expect(stored.get('day')).toBe('2025-3-7');
  expect(await day.get()).toBe('2025-3-7');

  stored.clear();
  const guest = keep<string[]>(undefined, { read, first: [] });
  await guest.set(['a']);
  expect(await guest.change((all) => [...all, 'b'])).toEqual(['b']);
  expect(await guest.get()).toEqual([]);
  expect(stored.size).toBe(0);
});
