import { useEffect, useRef, useState, type RefObject } from 'react';
import type { DrawingHandle } from '@/core/device/drawing';
import { photos } from '@/core/device/photos';
import { showAlert } from '@/core/kit/overlay';
import { textsNow, useLanguage } from '@/core/state/language';
import { CARD } from './artwork';
import type { CardDraft } from './draft';
import { CardError, exportCardVideo, isEmpty, saveCardImage, shareCardFile } from './files';
import { labels } from './texts';
import type { CardTrack } from './tracks';

const PATIENCE = 12_000;

class Failure extends Error {
  constructor(readonly label: 'captureError' | 'permissionError') {
    super(label);
  }
}

async function capture(card: DrawingHandle | null): Promise<string> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<string>((resolve) => {
    timer = setTimeout(() => resolve(''), PATIENCE);
  });
  const png = await Promise.race([card?.toPng(...CARD) ?? '', late]).catch(() => '');
  clearTimeout(timer);
  if (!png) throw new Failure('captureError');
  return png;
}

const saveToPhotos = (path: string) =>
  photos.save(`file://${path}`).catch(() => {
    throw new Failure('permissionError');
  });

const problems = {
  unavailable: 'unavailable',
  network: 'networkError',
  duration: 'exportError',
  image: 'exportError',
  export: 'exportError',
} as const;

export function showCardError(label: keyof typeof labels) {
  const t = textsNow(labels);
  void showAlert({ title: t.errorTitle, message: t[label], buttons: [t.done] });
}

const labelOf = (error: unknown) =>
  error instanceof Failure
    ? error.label
    : error instanceof CardError
      ? problems[error.problem]
      : 'exportError';

/** A finished film, and what it was made of. */
export interface Film {
  key: string;
  path: string;
}

interface MakingOptions {
  card: RefObject<DrawingHandle | null>;
  /** The last film, which outlives the preview. */
  lastVideoRef: RefObject<Film | null>;
  draft: CardDraft;
  track?: CardTrack;
  userId: number;
  /** Ends the preview's sound, which the film must not record over. */
  silence: () => Promise<void>;
  onTrackFailed: () => void;
}

export type Making = 'image' | 'video' | 'share';

/** Makes a picture or a film of the card, one at a time, for the user who asked for it. */
export function useMaking({
  card,
  lastVideoRef,
  draft,
  track,
  userId,
  silence,
  onTrackFailed,
}: MakingOptions) {
  const language = useLanguage();
  const [making, setMaking] = useState<Making>();
  const isBusy = useRef(false);
  const user = useRef<number | undefined>(userId);
  useEffect(() => {
    user.current = userId;
    return () => {
      user.current = undefined;
    };
  }, [userId]);

  async function videoOf(song: CardTrack) {
    const key = JSON.stringify([userId, draft, song, language]);
    const last = lastVideoRef.current;
    if (last?.key === key && !(await isEmpty(last.path))) return last.path;
    const path = await exportCardVideo(await capture(card.current), song);
    lastVideoRef.current = { key, path };
    return path;
  }

  async function make(what: Making) {
    if (isBusy.current) return;
    if (what !== 'image' && !track) {
      showCardError('noTrack');
      return;
    }
    isBusy.current = true;
    setMaking(what);
    const isCurrent = () => user.current === userId;
    try {
      await silence();
      const path =
        what === 'image' ? await saveCardImage(await capture(card.current)) : await videoOf(track!);
      if (!isCurrent()) return;
      if (what === 'share') {
        await shareCardFile(path, 'video/mp4');
        return;
      }
      await saveToPhotos(path);
      if (!isCurrent()) return;
      const t = textsNow(labels);
      const title = what === 'image' ? t.savedImage : t.savedVideo;
      void showAlert({ title, buttons: [t.done] });
    } catch (error) {
      if (isCurrent()) showCardError(labelOf(error));
      if (error instanceof CardError && error.problem === 'network') onTrackFailed();
    } finally {
      isBusy.current = false;
      setMaking(undefined);
    }
  }

  return { making, make: (what: Making) => void make(what) };
}
