import { getState } from '@/core/state';
import { toEntries } from '@/shared/playback/entries';
import { playFrom, replacePlaylist } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import type { ListedAudio } from '@/shared/playback/records';
import { readAudioDramaComp, type AudioDramaCompRecord, type AudioDramaRecord } from './records';

const source = 'AudioDrama';

/** The queue of a season. Its tracks lead back to the page of the whole drama. */
function listSeason(season: AudioDramaRecord, compilationId: number): ListedAudio[] {
  const container = { ...season, cover: season.cover_image_url };
  return season.audios.map((audio) => ({
    audio: { ...audio, is_buy_audio: audio.is_buy_audio ?? false },
    container,
    source,
    sourceId: compilationId,
  }));
}

export const playAudioWithAudioDrama = (
  season: AudioDramaRecord,
  compilationId: number,
  position: number,
) =>
  playFrom({
    source,
    sourceId: season.audio_drama_id,
    list: listSeason(season, compilationId),
    reload: reloadFrom(
      { path: ['audio_drama_comp', compilationId] },
      readAudioDramaComp,
      ({ audio_dramas }) =>
        audio_dramas
          .filter((latest) => latest.audio_drama_id === season.audio_drama_id)
          .flatMap((latest) => listSeason(latest, compilationId)),
    ),
    position,
  });

/** Replaces the previews that are playing by whole episodes, once the listener may hear them. */
export function goOnWhole({ audio_drama_comp_id, audio_dramas }: AudioDramaCompRecord) {
  const { music_source, music_source_id, playlist } = getState();
  const season = audio_dramas.find((one) => one.audio_drama_id === music_source_id);
  if (music_source !== source || !season) return;
  const previews = new Set(
    playlist.filter((entry) => entry.is_audition).map((entry) => entry.audio_id),
  );
  if (season.audios.some((audio) => audio.can_listen && previews.has(audio.audio_id)))
    void replacePlaylist(toEntries(listSeason(season, audio_drama_comp_id)));
}
