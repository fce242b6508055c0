// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useVideo } from './useVideo';

test.each([
  { film: 'played goes on', isPaused: false },
  { film: 'was paused stays so', isPaused: true },
])('a film that $film with its latest address', ({ isPaused }) => {
  const { result, rerender } = renderHook(
    (sign: number) =>
      useVideo({
        subject: 7,
        addresses: [`https://films.example/7.mp4?sign=${sign}`],
        renew: async () => {},
      }),
    { initialProps: 1 },
  );
  if (isPaused) act(() => result.current.pause());
  rerender(2);
  act(() => {
    result.current.view.onError();
    result.current.view.onError();
  });
  expect(result.current.view.source).toContain('sign=2');
  expect(result.current.isPlaying).toBe(!isPaused);
});
