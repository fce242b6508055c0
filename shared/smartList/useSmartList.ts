import { useEffect, useRef, useState } from 'react';
import { usePagedList } from '@/core/server/usePagedList';
import { getLayout, useAppState } from '@/core/state';
import { playForMembers } from '@/shared/membership/playForMembers';
import { isPlayable } from '@/shared/playback/entries';
import type { SmartListRecord } from '@/shared/smartLabels/records';
import { listSmartList } from '@/shared/smartLabels/rules';

const rowId = ({ source_type, object_id, audio }: SmartListRecord) =>
  `${source_type}_${object_id}_${audio.audio_id}`;

/** What a membership lets this listener hear; a phone also knows the one for music alone. */
const useMembership = () =>
  useAppState(({ my_profile: { is_vip, is_music_vip } }) =>
    getLayout() === 'phone' ? `${is_vip} ${Boolean(is_music_vip)}` : `${is_vip}`,
  );

/** The server's recommended audios, which play as one long list. */
export function useSmartList() {
  const list = usePagedList<SmartListRecord>({
    request: { path: ['smart_list'], query: { limit: getLayout() === 'phone' ? 100 : 50 } },
    // A row that lost its audio has nothing to show or play.
    idOf: (row) => row.audio && rowId(row),
    cached: true,
  });
  const { items: rows, load } = list;

  const membership = useMembership();
  const askedWith = useRef(membership);
  useEffect(() => {
    if (askedWith.current === membership) return;
    askedWith.current = membership;
    void load();
  }, [membership, load]);

  /** Marked at once, before the player reports the track. */
  const [pressedId, setPressedId] = useState<string>();
  const playingId = useAppState(({ music_source, playlist, playlist_index }) => {
    const entry = music_source === 'SmartList' ? playlist[playlist_index] : undefined;
    return entry && `${entry.music_source}_${entry.music_source_id}_${entry.audio_id}`;
  });

  async function play(position?: number) {
    const row = position === undefined ? undefined : rows[position];
    const pressed = row && isPlayable(row.audio) ? rowId(row) : undefined;
    if (pressed) setPressedId(pressed);
    await playForMembers(
      {
        source: 'SmartList',
        sourceId: 0,
        list: listSmartList(rows),
        position,
        repeatsSingle: true,
      },
      'SubscribeVip',
    );
    setPressedId((latest) => (latest === pressed ? undefined : latest));
  }

  return {
    ...list,
    rows,
    rowId,
    markedId: pressedId ?? playingId,
    playAudio: (position: number) => void play(position),
    /** Plays from the first row that can be heard. */
    playAll: () => void (rows.length > 0 && play()),
  };
}

export type SmartListModel = ReturnType<typeof useSmartList>;
