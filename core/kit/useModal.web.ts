import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { LeavingContext } from './leaving';
import { isBackKey } from './useBackKey.web';

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex="0"]';

/** The open windows, with the one in front last. */
const open: HTMLElement[] = [];

/**
 * Keeps the keyboard inside a window in front of the screens: Tab goes round in it, Escape is the
 * back key, and the focus returns to where it was when the window closes.
 */
export function useModal(_onBack: () => void, onEscape: () => void) {
  const view = useRef<ViewInstance>(null);
  const escape = useEffectEvent(onEscape);
  const isLeaving = use(LeavingContext);

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    element.inert = isLeaving;
    if (isLeaving) return;
    const before = document.activeElement as HTMLElement | null;
    element.tabIndex = -1;
    if (!element.contains(before)) element.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') {
        event.stopPropagation();
        if (isBackKey(event)) escape();
      }
      if (event.key !== 'Tab') return;
      const stops = [...element.querySelectorAll<HTMLElement>(FOCUSABLE)];
      const [first, last] = [stops[0], stops.at(-1)];
      const isAtEnd = document.activeElement === (event.shiftKey ? first : last);
      if (isAtEnd || document.activeElement === element) {
        event.preventDefault();
        (event.shiftKey ? last : first)?.focus();
      }
    };
    // A focused button that vanishes leaves the focus to the page, outside of every window.
    const onLostKey = (event: KeyboardEvent) => {
      if (event.target !== document.body || open.at(-1) !== element) return;
      element.focus({ preventScroll: true });
      onKeyDown(event);
    };
    open.push(element);
    element.addEventListener('keydown', onKeyDown);
    document.addEventListener('keydown', onLostKey, true);
    return () => {
      open.splice(open.indexOf(element), 1);
      element.removeEventListener('keydown', onKeyDown);
      document.removeEventListener('keydown', onLostKey, true);
      // A window that opened meanwhile keeps the focus.
      const focused = document.activeElement;
      if (focused === document.body || element.contains(focused)) {
        before?.focus({ preventScroll: true });
      }
    };
  }, [isLeaving]);
  return view;
}
