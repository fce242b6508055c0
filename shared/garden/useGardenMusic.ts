import { useEffect, useRef, useState } from 'react';
import { showAlert } from '@/core/kit/overlay';
import { useAppState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { offerMembership } from '@/shared/membership/offerMembership';
import { fetchYinyinWorks } from '@/shared/works/find';
import { playYinyinWork } from '@/shared/works/play';
import type { CatalogWork } from '@/shared/works/records';
import { texts } from './texts';
import { useWhenAway } from './whenAway';

/** A search waits this long for the next letter, in ms. */
const TYPING_MS = 250;

/** The pieces that fit some words; a few that are recommended while there are none. */
export function useWorks(query: string) {
  const words = query.trim();
  const language = useAppState((state) => state.current_language);
  const [attempt, setAttempt] = useState(0);
  const asked = JSON.stringify([words, language, attempt]);
  const [found, setFound] = useState<{ asked: string; works?: CatalogWork[] }>();

  useEffect(() => {
    const run = new AbortController();
    const timer = setTimeout(
      async () => {
        const page = await fetchYinyinWorks(words, run.signal);
        if (!run.signal.aborted) setFound({ asked, works: page?.works });
      },
      words ? TYPING_MS : 0,
    );
    return () => {
      clearTimeout(timer);
      run.abort();
    };
  }, [words, asked]);

  return {
    isLoading: found?.asked !== asked,
    /** Missing when the library couldn't be asked. */
    works: found?.works,
    retry: () => setAttempt((times) => times + 1),
  };
}

interface Playing {
  /** Whether the panel is open; one that slides away wants no music any more. */
  isOpen: boolean;
  onPlaying: () => void;
  onFailed: () => void;
}

/** Plays a piece for whoever sits in the garden, unless they turn to something else meanwhile. */
export function useGardenMusic({ isOpen, onPlaying, onFailed }: Playing) {
  const [starting, setStarting] = useState<string>();
  const press = useRef(0);
  const stop = () => {
    press.current++;
    setStarting(undefined);
  };
  useWhenAway(stop);
  useEffect(() => (isOpen ? () => void press.current++ : undefined), [isOpen]);

  async function play(work: CatalogWork) {
    const mine = ++press.current;
    const isCurrent = () => mine === press.current;
    setStarting(work.id);
    const played = await playYinyinWork(work, { source: 'Garden', isCurrent });
    if (!isCurrent()) return;
    setStarting(undefined);
    if (played.outcome === 'playing') onPlaying();
    if (played.outcome === 'failed') onFailed();
    if (played.outcome !== 'refused') return;
    if (played.skipped[0] !== 'vip') return onFailed();

    const { vipTitle: title, vipNote: message, later, membership } = textsNow(texts);
    const pressed = await showAlert({ title, message, buttons: [later, membership] });
    if (pressed !== 1 || !isCurrent()) return;
    onPlaying();
    offerMembership();
  }

  return { starting, play };
}
