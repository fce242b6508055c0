// @vitest-environment happy-dom
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { newMessage } from './messages';
import { useHistory } from './useHistory';

const entry = '@corvala/yinyin/history/v1/42';
let stored: string | null;
let isBroken: boolean;

const unlessBroken = <Value>(value: Value) => {
  if (isBroken) throw new Error('store');
  return value;
};

beforeEach(() => {
  stored = JSON.stringify([{ id: 'a', role: 'user', content: 'before' }]);
  isBroken = false;
  vi.spyOn(keyValue, 'get').mockImplementation(async () => unlessBroken(stored));
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => {
    expect(key).toBe(entry);
    stored = unlessBroken(value);
  });
  vi.spyOn(keyValue, 'remove').mockImplementation(async () => {
    stored = unlessBroken(null);
  });
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

const say = (content: string) => newMessage({ role: 'user', content });
const kept = () => JSON.parse(stored ?? '[]').map((one: { content: string }) => one.content);

it('puts what is said behind what could not be read, once the device works again', async () => {
  isBroken = true;
  const { result } = renderHook(() => useHistory(42, 'chat'));
  await waitFor(() => expect(result.current.status).toBe('failed'));
  await act(() => result.current.add(say('one')));
  expect(result.current.isSaved).toBe(false);
  expect(result.current.messages).toHaveLength(1);
  expect(kept()).toEqual(['before']);

  isBroken = false;
  await act(() => result.current.add(say('two')));
  expect(kept()).toEqual(['before', 'one', 'two']);
  expect(result.current.messages.map(({ content }) => content)).toEqual(kept());
  expect(result.current).toMatchObject({ isSaved: true, status: 'ready' });
});

it('forgets everything, but only when the device does', async () => {
  const { result } = renderHook(() => useHistory(42, 'chat'));
  await waitFor(() => expect(result.current.messages).toHaveLength(1));
  isBroken = true;
  expect(await act(() => result.current.clear())).toBe(false);
  expect(result.current.messages).toHaveLength(1);
  isBroken = false;
  expect(await act(() => result.current.clear())).toBe(true);
  await act(() => result.current.add(say('new')));
  expect(kept()).toEqual(['new']);
});
