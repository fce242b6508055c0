import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguage } from '@/core/state/language';
import type { Speech } from './pieces';

const USUAL_MS = 3000;

/** When a talkative figure speaks first, and the time between its later lines, in ms. */
const FIRST_MS = 3500;
const NEXT_MS = 5500;

interface Spoken {
  text: string;
  isShown: boolean;
  /** Counts what was said, so that the same words twice are two speeches. */
  count: number;
  /** Index of the spoken line. */
  index: number;
  /**
   * Whether screen readers read the line; they leave out what a talkative figure says by itself.
   */
  isRead: boolean;
}

const silence: Spoken = { text: '', isShown: false, count: 0, index: -1, isRead: false };

/** What a figure says now, and the way to have it say the next thing. */
export function useSpeech({ lines, ms = USUAL_MS, isTalkative = false }: Partial<Speech> = {}) {
  const language = useLanguage();
  const [spoken, setSpoken] = useState(silence);

  function speak(isAsked = true) {
    if (!lines?.length) return;
    setSpoken(({ index, count }) => {
      const next = (index + 1) % lines.length;
      const isRead = isAsked || count < lines.length;
      const text = lines[next]?.[language] || lines[next]?.CHS || '';
      return { text, isShown: true, count: count + 1, index: next, isRead };
    });
  }

  useEffect(() => {
    if (spoken.count === 0) return;
    const timer = setTimeout(() => setSpoken((now) => ({ ...now, isShown: false })), ms);
    return () => clearTimeout(timer);
  }, [spoken.count, ms]);

  const speakIfSilent = useEffectEvent(() => {
    if (!spoken.isShown) speak(false);
  });
  useEffect(() => {
    if (!isTalkative) return;
    let timer = setTimeout(function talk() {
      speakIfSilent();
      timer = setTimeout(talk, NEXT_MS);
    }, FIRST_MS);
    return () => clearTimeout(timer);
  }, [isTalkative]);

  return { spoken, speak: () => speak() };
}

export type { Spoken };
