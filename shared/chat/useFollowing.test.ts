// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { expect, test, vi } from 'vitest';
import { useFollowing } from './useFollowing';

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
  const { scroller } = renderHook(() => useFollowing(false)).result.current;
  const scrollToEnd = vi.fn();
  scroller.ref.current = { scrollToEnd } as unknown as ScrollViewInstance;
  scroller.onScrollBeginDrag(at(300));
  scroller.onContentSizeChange();
  expect(scrollToEnd).not.toHaveBeenCalled();
  scroller.onScrollEndDrag(at(letGoAt));
  scroller.onContentSizeChange();
  expect(scrollToEnd.mock.calls.length > 0).toBe(follows);
});
