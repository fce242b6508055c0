// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { createElement, type PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SpokenLanguage } from '@/core/state/language';
import type { Speech } from './pieces';
import { useSpeech } from './useSpeech';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Lines with CHS alone: the hook falls back to it in every language, so the expected words don't
 * depend on the one in use.
 */
const speech = (...lines: string[]): Partial<Speech> => ({ lines: lines.map((CHS) => ({ CHS })) });

/** Opens a figure; `at` tells what shows after so many ms since then. */
function open(first: Partial<Speech>) {
  const { result, rerender } = renderHook(useSpeech, { initialProps: first });
  let now = 0;
  return {
    at(ms: number) {
      // Goes in small steps, each in its own act, so that effects can set their next timer before
      // the clock moves on. The time counts from the opening and never runs back.
      for (; now < ms; now += 100) act(() => void vi.advanceTimersByTime(100));
      const { text, isShown } = result.current.spoken;
      // The hook keeps the text after its time is over, so isShown has to decide.
      return isShown ? text : '';
    },
    touch: () => act(() => result.current.speak()),
    become: (next: Partial<Speech>) => rerender(next),
    isRead: () => result.current.spoken.isRead,
  };
}

test('a figure says its next line at each touch, for three seconds since the last one', () => {
  const figure = open(speech('one', 'two'));
  expect(figure.at(60_000)).toBe('');
  figure.touch();
  expect(figure.at(62_000)).toBe('one');
  figure.touch();
  // The second touch, at 62,000, starts the three seconds anew: the line ends at 65,000 and not at
  // 63,000.
  expect(figure.at(64_900)).toBe('two');
  expect(figure.at(65_100)).toBe('');
  figure.touch();
  expect(figure.at(65_200)).toBe('one');

  // The server's lines take their turn from here.
  figure.become(speech('uno', 'due', 'tre'));
  // The index outlives the change of lines: "one" was at 0, so "due" at 1 comes next.
  figure.touch();
  expect(figure.at(65_300)).toBe('due');
  figure.become(speech());
  // Without lines a touch changes nothing, and "due" stays for the rest of its time.
  figure.touch();
  expect(figure.at(65_400)).toBe('due');
});

test('a talkative one speaks by itself, and waits while a touched line shows', () => {
  const talkative = { ...speech('one', 'two'), ms: 5000, isTalkative: true };
  const alone = open(talkative);
  expect(alone.at(3400)).toBe('');
  expect(alone.at(3600)).toBe('one');
  expect(alone.at(8600)).toBe('');
  // The first line shows from 3500 to 8500 and the next turn falls at 9000. Lines said unasked are
  // read on the first round only, so the third speech, a repeat, isn't.
  expect(alone.at(9100)).toBe('two');
  expect(alone.isRead()).toBe(true);
  expect(alone.at(14_600)).toBe('one');
  expect(alone.isRead()).toBe(false);
  alone.touch();
  expect(alone.isRead()).toBe(true);

  const touched = open(talkative);
  expect(touched.at(2000)).toBe('');
  touched.touch();
  // The touched line lasts from 2000 to 7000. The turn at 3500 finds it showing and is skipped,
  // not made up for; the next one comes at 9000.
  expect(touched.at(6900)).toBe('one');
  expect(touched.at(7100)).toBe('');
  expect(touched.at(9100)).toBe('two');
});

test('a line that lacks the reader’s language is said in simplified Chinese', () => {
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(SpokenLanguage, { value: 'ENG' }, children);
  // An empty text counts as lacking, just like a missing one.
  const lines = [{ CHS: '汪', ENG: 'Woof' }, { CHS: '睡了', ENG: '' }, { CHS: '走吧' }];
  const { result } = renderHook(() => useSpeech({ lines }), { wrapper });
  const said = lines.map(() => {
    act(() => result.current.speak());
    return result.current.spoken.text;
  });
  expect(said).toEqual(['Woof', '睡了', '走吧']);
});
