import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { followPages, isComingBack } from '@/core/navigation/comeBack';
import { useStore } from '@/core/store';

const PRESSING_KEYS = ['Enter', ' ', 'Escape'];

/** Keeps touches and keys from the pages around it while one has just come back, see `Pages`. */
export function Presses() {
  const view = useRef<ViewInstance>(null);
  const isShut = useStore(isComingBack);
  const findPages = () => (view.current as unknown as HTMLElement).parentElement!;
  useEffect(followPages, []);

  useLayoutEffect(() => {
    if (!isShut) return;
    const pages = findPages();
    const focused = document.activeElement as HTMLElement | null;
    pages.inert = true;
    return () => {
      pages.inert = false;
      // The browser takes the focus from what can't be pressed.
      if (document.activeElement === document.body) focused?.focus({ preventScroll: true });
    };
  }, [isShut]);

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
