import { settings } from '@/core/device/settings';
import type { ChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { playFrom } from '@/shared/playback/play';
import type { AudioRecord } from '@/shared/playback/records';
import type { ThemeRecord } from './records';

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
  return playFrom({
    source: 'Theme',
    sourceId,
    list: [
      {
        audio: { ...audio, ...names, can_listen: true },
        container: { title, ...titles, cover: settings.emptyCoverUrl },
        source: 'Theme',
        sourceId,
      },
    ],
    position: 0,
    anew: true,
  });
}
