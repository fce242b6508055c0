import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { followPages, isComingBack } from '@/core/navigation/comeBack';
import { useStore } from '@/core/store';

const PRESSING_KEYS = ['Enter', ' ', 'Escape'];

/** All events of a press by finger, pen or mouse. */
const PARTS_OF_PRESS = [
  'pointerdown',
  'pointerup',
  'touchstart',
  'touchmove',
  'touchend',
  'mousedown',
  'mouseup',
  'click',
] as const;

/**
 * Keeps presses from the pages around it while one has just come back, see `Pages`. They can be
 * scrolled at once.
 */
export function Presses() {
  const view = useRef<ViewInstance>(null);
  const isShut = useStore(isComingBack);
  const findPages = () => (view.current as unknown as HTMLElement).parentElement!;
  useEffect(followPages, []);

  useLayoutEffect(() => {
    findPages().ariaBusy = String(isShut);
  }, [isShut]);

  useEffect(() => {
    const pages = findPages();
    let isTooEarly = false;
    function follow(event: UIEvent) {
      // Keys and screen readers click without a pointer.
      if (event.type === 'pointerdown' || (event.type === 'click' && event.detail === 0))
        isTooEarly = isComingBack.get() && pages.contains(event.target as Node);
      if (!isTooEarly) return;
      event.stopPropagation();
      // Else the press would still put the focus into a field, or follow an address.
      if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
    }
    for (const part of PARTS_OF_PRESS) addEventListener(part, follow, true);
    return () => {
      for (const part of PARTS_OF_PRESS) removeEventListener(part, follow, true);
    };
  }, []);

  useEffect(() => {
    const pages = findPages();
    function press(event: KeyboardEvent) {
      const target = event.target as HTMLElement;
      const isOfPages = target === document.body || pages.contains(target);
      const isTooEarly = isComingBack.get() && isOfPages && PRESSING_KEYS.includes(event.key);
      // The framework leaves Enter on a link to browsers, which know only links with an address.
      const isLink = event.key === 'Enter' && target.matches('[role="link"]:not(a)');
      if (!isTooEarly && !isLink) return;
      event.preventDefault();
      event.stopPropagation();
      if (!isTooEarly && !event.repeat) target.click();
    }
    document.addEventListener('keydown', press, true);
    return () => document.removeEventListener('keydown', press, true);
  }, []);

  return <View ref={view} />;
}
