// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useOrder } from './useOrder';
import type { Outcome } from './useSearch';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const kinds = ['tracks', 'albums', 'books'];

function search() {
  const first: { outcomes: Record<string, Outcome>; number: number } = { outcomes: {}, number: 1 };
  const { result, rerender } = renderHook(
    ({ outcomes, number }) => useOrder(kinds, outcomes, number),
    { initialProps: first },
  );
  return (outcomes: Record<string, Outcome>, number = 1) => {
    rerender({ outcomes, number });
    return result.current;
  };
}

const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));

test('a kind waits for those above it, and for none below', () => {
  const show = search();
  expect(show({ albums: 'found' })).toEqual([]);
  expect(show({ albums: 'found', tracks: 'found' })).toEqual(['tracks', 'albums']);
  expect(show({ albums: 'found', tracks: 'nothing' }, 2)).toEqual(['albums']);
});

test('what comes too late stands below the others, and in its place in the next search', () => {
  const show = search();
  wait(1600);
  expect(show({ albums: 'found' })).toEqual(['albums']);
  expect(show({ albums: 'found', tracks: 'found' })).toEqual(['albums', 'tracks']);
  expect(show({}, 2)).toEqual([]);
  expect(show({ albums: 'found' }, 2)).toEqual([]);
  expect(show({ albums: 'found', tracks: 'found' }, 2)).toEqual(['tracks', 'albums']);
});
