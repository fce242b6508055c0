import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { whenTouchEnds } from './whenTouchEnds';

/** A finger may wander this far before it counts as pulling. */
const SLOP = 8;

/** The page follows the finger more slowly the farther it is pulled. */
function resist(travel: number): number {
  return travel <= 0 ? 0 : (travel * 0.62) / (1 + travel / 900);
}

type PullActions = {
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
  movesContent: boolean;
};

type Spot = { clientX: number; clientY: number };

/** Whether something under the finger follows it by itself; its gesture has told the browser so. */
function isTaken(touched: EventTarget | null, page: HTMLElement): boolean {
  let part = touched as HTMLElement | null;
  while (part && part !== page && getComputedStyle(part).touchAction !== 'none') {
    part = part.parentElement;
  }
  return part !== null && part !== page;
}

/** Browsers only: watches a finger or a mouse that pulls a page down past its top. */
export function usePull(
  view: RefObject<ScrollViewInstance | null>,
  isEnabled: boolean,
  actions: PullActions,
) {
  const movesContent = useEffectEvent(() => actions.movesContent);
  const pull = useEffectEvent(actions.onPull);
  const release = useEffectEvent(actions.onRelease);

  useEffect(() => {
    const page = view.current as unknown as HTMLElement | null;
    if (!isEnabled || !page) return;
    const content = page.firstElementChild as HTMLElement | null;
    let start: Spot | null = null;
    let distance = 0;

    const begin = (spot?: Spot, touched: EventTarget | null = null) => {
      start = spot && page.scrollTop <= 0 && !isTaken(touched, page) ? spot : null;
    };
    const move = (spot?: Spot) => {
      if (!start || !spot) return;
      const down = spot.clientY - start.clientY;
      if (distance === 0) {
        const isAside = Math.abs(spot.clientX - start.clientX) > Math.abs(down);
        if (page.scrollTop > 0 || down < -SLOP || (isAside && Math.abs(down) > 2)) start = null;
        if (!start || down < SLOP) return;
        // Tells what lies under the finger that this is scrolling, so that it isn't pressed.
        page.parentElement?.dispatchEvent(new Event('scroll'));
      }
      distance = resist(down - SLOP);
      page.style.userSelect = 'none';
      if (content && movesContent()) {
        content.style.transition = 'none';
        content.style.transform = `translateY(${distance}px)`;
      }
      pull(distance);
    };
    const end = () => {
      start = null;
      if (distance === 0) return;
      const released = distance;
      distance = 0;
      page.style.userSelect = '';
      if (content) {
        content.style.transition = 'transform 240ms ease-out';
        content.style.transform = '';
      }
      release(released);
    };

    const onTouchStart = (event: TouchEvent) => {
      begin(event.touches[0], event.target);
      whenTouchEnds(event, end);
    };
    const onTouchMove = (event: TouchEvent) => move(event.touches[0]);
    const onMouseDown = (event: MouseEvent) =>
      begin(event.button === 0 ? event : undefined, event.target);
    page.addEventListener('touchstart', onTouchStart, { passive: true });
    page.addEventListener('touchmove', onTouchMove, { passive: true });
    page.addEventListener('mousedown', onMouseDown);
    window.addEventListener('mousemove', move);
    window.addEventListener('mouseup', end);
    return () => {
      page.removeEventListener('touchstart', onTouchStart);
      page.removeEventListener('touchmove', onTouchMove);
      page.removeEventListener('mousedown', onMouseDown);
      window.removeEventListener('mousemove', move);
      window.removeEventListener('mouseup', end);
    };
  }, [view, isEnabled]);
}
