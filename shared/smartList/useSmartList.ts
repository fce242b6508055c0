import { useState } from 'react';
import { useList } from '@/core/loading';
import { loadPage } from '@/core/loading/ask';
import { getLayout, getState, useAppState } from '@/core/state';
import { playForMembers } from '@/shared/membership/playForMembers';
import { isPlayable } from '@/shared/playback/entries';
import { readSmartListRow, type SmartListRecord } from '@/shared/smartLabels/records';
import { listSmartList } from '@/shared/smartLabels/rules';

const rowId = ({ source_type, object_id, audio }: SmartListRecord) =>
  `${source_type}_${object_id}_${audio.audio_id}`;

/**
 * Loads the list as far as the last audio of the queue. Each queue has a function of its own, by
 * which a late answer for it is told from those for the next one.
 */
export const reloadSmartList = () => async () => {
  // The playlist lacks the locked rows, but each audio's id is its place in the list.
  const lastQuery = { limit: Number(getState().playlist.at(-1)?.id ?? 0) + 1 };
  const page = await loadPage({ path: ['smart_list'], lastQuery }, readSmartListRow);
  return page && listSmartList(page.items);
};

/** The server's recommended audios, which play as one long list. */
export function useSmartList() {
  const isPhone = getLayout() === 'phone';
  const list = useList({
    request: { path: ['smart_list'], query: { limit: isPhone ? 100 : 50 } },
    read: readSmartListRow,
    idOf: rowId,
    isCached: true,
    needs: ['is_vip', 'is_music_vip'],
  });
  const { items: rows } = list;

  /** Id of the pressed audio, which is marked before the player reports it. */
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
        reload: reloadSmartList(),
        position,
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
    /** Plays the list from the first audio that the listener may hear. */
    playAll: () => void (rows.length > 0 && play()),
  };
}

export type SmartListModel = ReturnType<typeof useSmartList>;
