import { settings } from '@/core/device/settings';
import { getState, useAppState } from '@/core/state';
import type { AppState } from '@/core/state/records';
import { togglePlaying } from '@/shared/playback/controls';
import { playFrom } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import type { ListedAudio } from '@/shared/playback/records';
import { readTask, type CompositionTaskRecord } from './records';

const isSource = ({ music_source, music_source_id }: AppState, taskId: number) =>
  music_source === 'zivraMuse' && music_source_id === taskId;

export const useIsPlaying = ({ task_id }: CompositionTaskRecord) =>
  useAppState((state) => state.is_playing && isSource(state, task_id));

/** Plays a finished piece, or pauses and resumes it. */
export function togglePiece(task: CompositionTaskRecord, composer: Composer) {
  const state = getState();
  if (isSource(state, task.task_id)) togglePlaying(state.is_playing);
  else void playPiece(task, state.my_profile.nickname, composer);
}

/** Whom the album's name tells of: the screens call the composer by different names. */
export type Composer = '岚夔' | 'zivraMuse';

function playPiece(task: CompositionTaskRecord, nickname: string, composer: Composer) {
  const { task_id: sourceId } = task;
  const toList = (latest: CompositionTaskRecord) => listPiece(latest, nickname, composer);
  return playFrom({
    source: 'zivraMuse',
    sourceId,
    list: toList(task),
    position: 0,
    reload: reloadFrom({ path: ['zivramuse_task', sourceId] }, readTask, toList),
  });
}

function listPiece(
  { task_id: sourceId, audio_name, mp3_url, duration }: CompositionTaskRecord,
  nickname: string,
  composer: Composer,
): ListedAudio[] {
  const audio = {
    audio_id: sourceId,
    filename_without_suffix: audio_name,
    filename_without_suffix_cht: audio_name,
    filename_without_suffix_eng: audio_name,
    credits: `${nickname} / Corvala岚栖`,
    credits_cht: `${nickname} / Corvala嵐棲`,
    credits_eng: `${nickname} / Corvala`,
    duration,
    mp3_url,
    can_listen: true,
    has_audition_audio: false,
    audition_offset: 0,
    audition_duration: 0,
  };
  const album = `${nickname} by ${composer}`;
  const container = {
    title: album,
    title_cht: album,
    title_eng: `${nickname} by zivraMuse`,
    cover: settings.emptyCoverUrl,
  };
  return [{ audio, container, source: 'zivraMuse', sourceId }];
}
