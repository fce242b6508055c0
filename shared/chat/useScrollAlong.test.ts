// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { expect, test, vi } from 'vitest';
import { useScrollAlong } from './useScrollAlong';

const at = (y: number) =>
  ({ nativeEvent: { contentOffset: { x: 0, y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

test.each([
  {
    title: 'a pull that moves nothing lets the answer be followed on',
    letGoAt: 300,
    follows: true,
  },
  { title: 'a finger that scrolled up keeps what it reads', letGoAt: 260, follows: false },
])('$title', ({ letGoAt, follows }) => {
  const { scroller } = renderHook(() => useScrollAlong(false)).result.current;
  const scrollToEnd = vi.fn();
  scroller.ref.current = { scrollToEnd } as unknown as ScrollViewInstance;
  scroller.onScrollBeginDrag(at(300));
  scroller.onContentSizeChange();
  expect(scrollToEnd).not.toHaveBeenCalled();
  scroller.onScrollEndDrag(at(letGoAt));
  scroller.onContentSizeChange();
  expect(scrollToEnd.mock.calls.length > 0).toBe(follows);
});

const HEIGHT = 500;

/** A conversation that is as long as said, in a window of 500 points. */
function open() {
  const { result } = renderHook(() => useScrollAlong(false));
  const { scroller, ...following } = result.current;
  let [length, y] = [HEIGHT, 0];
  const move = (to: number) => (y = Math.max(0, Math.min(to, length - HEIGHT)));
  const tell = () => {
    const size = { contentSize: { height: length }, layoutMeasurement: { height: HEIGHT } };
    scroller.onScroll({ nativeEvent: { contentOffset: { y }, ...size } } as never);
  };
  scroller.ref.current = {
    scrollToEnd: () => move(length),
    scrollTo: (to: { y: number }) => move(to.y),
  } as never;
  return {
    ...following,
    left: () => length - HEIGHT - y,
    /** Scrolls by hand, which takes several steps. */
    scrollTo(to: number) {
      move((y + to) / 2);
      tell();
      move(to);
      tell();
    },
    grow(by: number) {
      length += by;
      scroller.onContentSizeChange();
      tell();
    },
    /** Loses its oldest words, and has new ones before it can tell that they moved the others. */
    renew(height: number) {
      length -= height;
      move(y - height);
      scroller.onContentSizeChange();
      length += height;
      tell();
      scroller.onContentSizeChange();
    },
  };
}

test('follows what is said until the listener scrolls up a little, and again at the end', () => {
  const talk = open();
  talk.grow(1000);
  expect(talk.left()).toBe(0);
  talk.scrollTo(980);
  talk.grow(25);
  expect(talk.left()).toBe(45);
  talk.scrollTo(990);
  talk.grow(300);
  expect(talk.left()).toBe(0);
  talk.scrollTo(200);
  talk.grow(25);
  talk.follow();
  expect(talk.left()).toBe(0);

  talk.grow(25);
  talk.renew(100);
  expect(talk.left()).toBe(0);
});

test('shows a new answer from its top once, however it changes later', () => {
  const talk = open();
  talk.grow(1000);
  talk.reveal(600);
  expect(talk.left()).toBe(0);
  talk.follow();
  talk.reveal(600);
  talk.grow(400);
  expect(talk.left()).toBe(1400 - 600);
  talk.scrollTo(9999);
  talk.reveal(600);
  expect(talk.left()).toBe(0);
});
