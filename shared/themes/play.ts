import { settings } from '@/core/device/settings';
import type { ChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { playFrom } from '@/shared/playback/play';
import { reloadAudios } from '@/shared/playback/rebuild';
import type { AudioRecord, ListedAudio } from '@/shared/playback/records';
import { readTheme, type ThemeRecord } from './records';

/** All that can be heard in a theme, each in full. */
const audiosIn = ({ audios, proposals }: ThemeRecord) =>
  [...audios, ...proposals.flatMap(({ replies }) => replies.flatMap((reply) => reply.audios))].map(
    (audio) => ({ ...audio, can_listen: true }),
  );

/**
 * Plays one audio of a theme or of a reply in it, always in full. The player shows its names in the
 * listener's `script`, or else as they were written.
 */
export function playThemeAudio(
  { theme_id: sourceId, title }: ThemeRecord,
  audio: AudioRecord,
  script?: ChineseScript,
) {
  const names = script && {
    filename_without_suffix: script.convertToHans(audio.filename_without_suffix),
    credits_cht: script.convertToHant(audio.credits),
  };
  const titles = script && {
    title: script.convertToHans(title),
    title_cht: script.convertToHant(title),
  };
  const list: ListedAudio[] = [
    {
      audio: { ...audio, ...names, can_listen: true },
      container: { title, ...titles, cover: settings.emptyCoverUrl },
      source: 'Theme',
      sourceId,
    },
  ];
  return playFrom({
    source: 'Theme',
    sourceId,
    list,
    reload: reloadAudios(list, { path: ['theme', sourceId] }, readTheme, audiosIn),
    position: 0,
    anew: true,
  });
}
