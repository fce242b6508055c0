// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { createStore } from '@/core/store';
import { useOpening } from './useOpening';

const first = { address: 'https://films.example/7.mp4?sign=1', subject: 7, hasFailed: false };

function watch(renew: () => Promise<unknown> = async () => {}) {
  const position = createStore(12);
  const { result, rerender } = renderHook(
    ({ address, subject, hasFailed }: typeof first) =>
      useOpening({ subject, addresses: [address], renew }, hasFailed, position),
    { initialProps: first },
  );
  return { result, change: (to: Partial<typeof first>) => rerender({ ...first, ...to }) };
}

const signed = { address: 'https://films.example/7.mp4?sign=2' };
const other = { address: 'https://films.example/8.mp4?sign=1' };

test.each([
  { film: 'with another signature plays on', to: signed, plays: first, startAt: 0 },
  {
    film: 'that failed goes on with another signature',
    to: { ...signed, hasFailed: true },
    plays: signed,
    startAt: 12,
  },
  { film: 'with another file begins anew', to: other, plays: other, startAt: 0 },
  {
    film: 'gives way to the next, though that one has the same file’s name',
    to: { ...signed, subject: 8 },
    plays: signed,
    startAt: 0,
  },
])('a film $film', ({ to, plays, startAt }) => {
  const { result, change } = watch();
  change(to);
  expect(result.current).toMatchObject({ addresses: [plays.address], startAt });
});

test('a film that is opened again waits for its latest address, but not for ever', async () => {
  vi.useFakeTimers();
  let answer = () => {};
  const { result, change } = watch(() => new Promise<void>((resolve) => (answer = resolve)));
  await act(async () => void result.current.reopen());
  expect(result.current).toMatchObject({ renewal: 'running', startAt: 12, attempt: 1 });
  change(signed);
  await act(async () => answer());
  expect(result.current).toMatchObject({ renewal: undefined, addresses: [signed.address] });

  await act(async () => void result.current.reopen());
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(result.current).toMatchObject({ renewal: undefined, attempt: 2 });
  vi.useRealTimers();
});
