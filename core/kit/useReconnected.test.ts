// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { network } from '@/core/device/network';
import { useReconnected } from './useReconnected';

test('what the server lacks is asked for again only with a new connection', async () => {
  let type = 'wifi';
  const listeners = new Set<(type: string) => void>();
  vi.spyOn(network, 'listen').mockImplementation((listener) => {
    listeners.add(listener);
    // iOS tells the state at once to whoever begins to listen.
    queueMicrotask(() => listeners.has(listener) && listener(type));
    return () => listeners.delete(listener);
  });
  const tell = (now: string) =>
    act(async () => {
      type = now;
      listeners.forEach((listener) => listener(now));
    });

  let tries = 0;
  const { result } = renderHook(() => {
    const [isMissing, setMissing] = useState(true);
    useReconnected(isMissing, () => {
      tries += 1;
      setMissing(false);
    });
    return () => setMissing(true);
  });
  const fail = () => act(async () => result.current());
  await act(async () => {});
  await fail();
  const before = tries;
  await fail();
  await tell('wifi');
  expect(tries).toBe(before);

  await tell('none');
  expect(tries).toBe(before);
  await tell('wifi');
  expect(tries).toBe(before + 1);
});
