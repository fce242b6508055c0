import { useEffect, useRef, useState } from 'react';
import { useAppState } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { draftOf, inLanguage, newDraft, type CardDraft } from './draft';

/** Time between the last change and its saving, in ms. */
const PAUSE = 450;

interface Held {
  userId: number;
  draft: CardDraft;
  language: Language;
  /** False until the stored card was read, or couldn't be. */
  isReady: boolean;
  /** Whether the listener has changed it since it was read. */
  isChanged: boolean;
  /** Whether the device has kept the card as it is; true of a new card too, until it is changed. */
  isStored: boolean;
}

const begin = (userId: number, language: Language): Held => ({
  userId,
  language,
  draft: newDraft(language),
  isReady: false,
  isChanged: false,
  isStored: false,
});

/** The listener's unfinished card. It is kept by itself, for each user apart. */
export function useDraft() {
  const language = useLanguage();
  const userId = useAppState(({ my_profile }) => my_profile.id);
  const [held, setHeld] = useState(() => begin(userId, language));
  if (held.userId !== userId) setHeld(begin(userId, language));
  else if (held.language !== language) {
    setHeld({ ...held, language, draft: inLanguage(held.draft, language) });
  }
  const { draft, isReady, isChanged } = held;

  useEffect(() => {
    let isWanted = true;
    const take = (stored: CardDraft | undefined, isStored: boolean) => {
      if (!isWanted) return;
      setHeld((now) => ({
        ...now,
        isReady: true,
        isStored: isStored && !now.isChanged,
        draft: stored ? inLanguage({ ...now.draft, ...stored }, now.language) : now.draft,
      }));
    };
    draftOf(userId)
      .get()
      .then(
        (stored) => take(stored, true),
        () => take(undefined, false),
      );
    return () => {
      isWanted = false;
    };
  }, [userId]);

  // What the listener typed last is kept too when the page closes or another user comes.
  const unsaved = useRef<CardDraft>(undefined);
  useEffect(
    () => () => {
      const last = unsaved.current;
      unsaved.current = undefined;
      if (last)
        draftOf(userId)
          .change(() => last)
          .catch(() => console.warn('card: not kept'));
    },
    [userId],
  );

  useEffect(() => {
    if (!isReady || !isChanged) return;
    let isNewest = true;
    unsaved.current = draft;
    const timer = setTimeout(() => {
      const report = (isStored: boolean) => {
        if (!isNewest) return;
        if (isStored) unsaved.current = undefined;
        setHeld((now) => (now.draft === draft ? { ...now, isStored } : now));
      };
      draftOf(userId)
        .change(() => draft)
        .then(
          () => report(true),
          () => report(false),
        );
    }, PAUSE);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [draft, isReady, isChanged, userId]);

  return {
    draft,
    isReady,
    isStored: held.isStored,
    userId,
    change: (to: (draft: CardDraft) => CardDraft) =>
      setHeld((now) => ({ ...now, draft: to(now.draft), isChanged: true, isStored: false })),
  };
}
