import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { appState } from '@/core/device/appState';

/** How content is followed that changes on the server while it shows. */
export interface Following<Shown> {
  /** Time between an answer and the next question, in ms. */
  every: number;
  /** Tells whether something is still under way. Without it, something always is. */
  while?: (shown: Shown) => boolean;
}

const never = () => () => {};

/** Whether the page that the caller belongs to is seen: uncovered, and with the app in front. */
function useInFront(isAsked: boolean) {
  const navigation = use(NavigationContext);
  function subscribe(listener: () => void) {
    const ends = [
      appState.listen(listener),
      navigation?.addListener('focus', listener),
      navigation?.addListener('blur', listener),
    ];
    return () => ends.forEach((end) => end?.());
  }
  return useSyncExternalStore(
    isAsked ? subscribe : never,
    () => appState.current() !== 'background' && (navigation?.isFocused() ?? true),
  );
}

interface Questions {
  /** Names the content; a question about another one is forgotten. */
  subject: string;
  isUnderWay: boolean;
  /** Time until the first question, in ms. */
  first: number;
  every: number;
  /**
   * Asks the server. Resolves with a function that uses the answer, which is called only if it is
   * still wanted.
   */
  ask: () => Promise<(() => void) | undefined | void>;
}

/** Asks again and again, one question at a time, and at once when the page is back in front. */
export function useFollowing({ subject, isUnderWay, first, every, ask }: Questions) {
  const isInFront = useInFront(isUnderWay);
  const wasLeft = useRef(false);
  const question = useEffectEvent(ask);
  const firstWait = useEffectEvent(() => (wasLeft.current ? 0 : first));
  useEffect(() => {
    if (!isUnderWay) return;
    if (!isInFront) {
      wasLeft.current = true;
      return;
    }
    let isWanted = true;
    let timer = setTimeout(turn, firstWait());
    wasLeft.current = false;

    async function turn() {
      const take = await question();
      if (!isWanted) return;
      take?.();
      timer = setTimeout(turn, every);
    }

    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [subject, isUnderWay, isInFront, every]);
}
