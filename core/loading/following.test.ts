// @vitest-environment happy-dom
import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, renderHook } from '@testing-library/react';
import { createElement, type ContextType, type ReactNode } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { appState, type AppActivity } from '@/core/device/appState';
import { openState } from '@/core/state';
import { useList, useRecord } from '.';
import { client } from './queries';
import { id, number, record } from './read';

const readTask = record({ task_id: id(), done: number() });
const isOpen = (task: { done?: number }) => task.done !== 1;

let answer: { status?: number; body?: unknown };
let questions: number;
/** What tells of a page that is covered or shown again, and of the app going and coming. */
let listeners: Set<() => void>;
let isCovered: boolean;
let activity: AppActivity;

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const navigation = {
  isFocused: () => !isCovered,
  addListener: (_: string, listener: () => void) => listen(listener),
} as unknown as ContextType<typeof NavigationContext>;
const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(NavigationContext, { value: navigation }, children);

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const change = (to: () => void) =>
  act(async () => {
    to();
    [...listeners].forEach((tell) => tell());
    await vi.advanceTimersByTimeAsync(10);
  });

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(appState, 'current').mockImplementation(() => activity);
  vi.spyOn(appState, 'listen').mockImplementation(listen as typeof appState.listen);
  [questions, isCovered, activity, listeners] = [0, false, 'active', new Set()];
  await openState('phone');
  client.clear();
  vi.stubGlobal('fetch', async () => {
    questions += 1;
    return new Response(JSON.stringify(answer.body), { status: answer.status ?? 200 });
  });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const openTask = () =>
  renderHook(
    () =>
      useRecord({
        request: { path: ['task', 1] },
        read: readTask,
        follow: { every: 2000, while: isOpen },
      }),
    { wrapper },
  );

test.each([
  ['it is done', { body: { task_id: 1, done: 1 } }],
  ['it is gone', { status: 404 }],
])('a record is asked for, also after failures, until %s', async (_, last) => {
  answer = { body: { task_id: 1, done: 0 } };
  openTask();
  await pass(10);
  expect(questions).toBe(1);
  await pass(2000);
  expect(questions).toBe(2);
  answer = { status: 500 };
  await pass(4100);
  expect(questions).toBe(4);
  answer = last;
  await pass(2000);
  expect(questions).toBe(5);
  await pass(10_000);
  await change(() => (isCovered = true));
  await change(() => (isCovered = false));
  expect(questions).toBe(5);
});

test.each([
  ['its page is covered', { covered: true, background: false }],
  ['the app is left', { covered: false, background: true }],
])('nothing is asked while %s, and at once afterwards', async (_, away) => {
  const leave = () => {
    isCovered = away.covered;
    if (away.background) activity = 'background';
  };
  const comeBack = () => {
    [isCovered, activity] = [false, 'active'];
  };
  answer = { body: { task_id: 1, done: 0 } };
  const { unmount } = openTask();
  await pass(10);
  await change(leave);
  await pass(10_000);
  expect(questions).toBe(1);
  await change(comeBack);
  expect(questions).toBe(2);
  await pass(2000);
  expect(questions).toBe(3);
  unmount();
  await pass(10_000);
  expect(questions).toBe(3);
});

test('a list asks how its open items are getting on, and keeps what was changed meanwhile', async () => {
  const tasks = (...done: number[]) =>
    done.map((one, index) => ({ task_id: index + 1, done: one }));
  answer = { body: { objects: tasks(0, 1), meta: {} } };
  let tell = (_done: number) => {};
  const ask = vi.fn(async (items: { task_id: unknown; done?: number }[]) => {
    const open = items.filter(isOpen).map((task) => task.task_id);
    const done = await new Promise<number>((resolve) => (tell = resolve));
    return (now: typeof items) =>
      now.map((task) => (open.includes(task.task_id) ? { ...task, done } : task));
  });
  const { result } = renderHook(
    () =>
      useList({
        request: { path: ['task'] },
        read: readTask,
        idOf: (task) => task.task_id,
        follow: { every: 3000, while: (items) => items.some(isOpen), ask: ask as never },
      }),
    { wrapper },
  );
  await pass(10);
  await pass(10_000);
  expect(ask).toHaveBeenCalledTimes(1);
  act(() => result.current.change((items) => [{ task_id: 9, done: 0 }, ...items]));
  tell(1);
  await pass(10);
  expect(result.current.items).toEqual([{ task_id: 9, done: 0 }, ...tasks(1, 1)]);
  await pass(3000);
  expect(ask).toHaveBeenCalledTimes(2);
  tell(1);
  await pass(10_000);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(questions).toBe(1);
});
