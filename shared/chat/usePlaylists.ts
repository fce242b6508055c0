import { useEffect, useRef, useState } from 'react';
import { getState, useAppState } from '@/core/state';
import type { AppState } from '@/core/state/records';
import { textsNow } from '@/core/state/language';
import { togglePlaying } from '@/shared/playback/controls';
import { playYinyinPlaylist } from '@/shared/works/play';
import type { CatalogWork } from '@/shared/works/records';
import type { Message } from './messages';
import { counted, playlistTexts } from './texts';

type Queue = Pick<AppState, 'playlist' | 'playlist_index' | 'music_source'>;

const keyOf = (albumId: unknown, id: unknown) => `${albumId}:${id}`;

/** Tells queues apart by their pieces, whoever built them. */
const queueKey = ({ playlist, music_source }: Queue) =>
  music_source === 'Yinyin'
    ? playlist.map((entry) => keyOf(entry.music_source_id, entry.audio_id)).join('|')
    : '';

const isCurrent = ({ playlist, playlist_index }: Queue, work: CatalogWork) => {
  const entry = playlist[playlist_index];
  return entry && keyOf(entry.music_source_id, entry.audio_id) === keyOf(work.albumId, work.id);
};

/** Plays the picked music, a card at a time; what is being prepared ends when the page is left. */
export function usePlaylists(isActive: boolean) {
  /** The card that was played last, with the queue that was built for it. */
  const [played, setPlayed] = useState<{ id: string; key: string }>();
  /** What came of the last press on a card: on a work, or without an index on the whole card. */
  const [notice, setNotice] = useState<{ id: string; index?: number; text: string }>();
  const [loading, setLoading] = useState<{ id: string; index?: number; workId: string }>();
  const press = useRef(0);
  const key = useAppState(queueKey);

  if (!isActive && loading) setLoading(undefined);
  useEffect(() => {
    if (!isActive) press.current += 1;
  }, [isActive]);
  useEffect(() => () => void (press.current = -1), []);

  const isPlayed = ({ id }: Message) => played?.id === id && played.key === key;

  /** Plays from a work on; without one the whole card, or pauses and resumes it. */
  async function play(message: Message, index?: number) {
    const { id, works = [] } = message;
    const work = works[index ?? 0];
    if (!work || loading?.id === id) return;
    const own = ++press.current;
    setLoading(undefined);
    if (isPlayed(message) && (index === undefined || isCurrent(getState(), work))) {
      togglePlaying(getState().is_playing);
      return;
    }
    setNotice(undefined);
    setLoading({ id, index, workId: work.id });
    const isWanted = () => press.current === own;
    const result = await playYinyinPlaylist(works, {
      source: 'Yinyin',
      startIndex: index,
      isCurrent: isWanted,
    });
    if (!isWanted()) return;
    setLoading(undefined);
    if (result.outcome === 'outdone') return;
    if (result.outcome === 'playing') setPlayed({ id, key: queueKey(getState()) });
    setNotice({ id, index, text: textOf(result) });
  }

  return { play, isPlayed, notice, loading };
}

export type Playlists = ReturnType<typeof usePlaylists>;

function textOf(result: Awaited<ReturnType<typeof playYinyinPlaylist>>) {
  const t = textsNow(playlistTexts);
  if (result.outcome === 'refused') return t.unavailable;
  if (result.outcome !== 'playing') return t.failed;
  const skipped = result.skipped.length;
  const trials = result.works.filter((work) => work.isAudition).length;
  return [
    skipped > 0 && counted(skipped, t.skippedOne, t.skipped),
    trials > 0 && counted(trials, t.trialsOne, t.trials),
  ]
    .filter(Boolean)
    .join(' ');
}

/** Whether a work of the card that plays is the one that sounds. */
export const useIsHeard = (work: CatalogWork, isPlayed: boolean) =>
  useAppState((state) => Boolean(isPlayed && state.is_playing && isCurrent(state, work)));
