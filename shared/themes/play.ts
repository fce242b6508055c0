import { settings } from '@/core/device/settings';
import type { ChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { playFrom } from '@/shared/playback/play';
import { reloadFrom } from '@/shared/playback/rebuild';
import type { AudioRecord, ListedAudio } from '@/shared/playback/records';
import { readTheme, type ThemeRecord } from './records';

const audiosOfReplies = ({ proposals }: ThemeRecord) =>
  proposals.flatMap(({ replies }) => replies.flatMap(({ audios }) => audios));

/**
 * Plays one audio of a theme or of a reply in it, always in full. The player shows its names in the
 * listener's `script`, or else as they were written.
 */
export function playThemeAudio(theme: ThemeRecord, audio: AudioRecord, script?: ChineseScript) {
  const { theme_id: sourceId, title } = theme;
  const titles = script && {
    title: script.convertToHans(title),
    title_cht: script.convertToHant(title),
  };
  function listOne(latest: AudioRecord): ListedAudio {
    const names = script && {
      filename_without_suffix: script.convertToHans(latest.filename_without_suffix),
      credits_cht: script.convertToHant(latest.credits),
    };
    return {
      audio: { ...latest, ...names, can_listen: true },
      container: { title, ...titles, cover: settings.emptyCoverUrl },
      source: 'Theme',
      sourceId,
    };
  }
  // An audio of a reply may share its number with one of the theme's own.
  const isOwn = theme.audios.includes(audio);
  return playFrom({
    source: 'Theme',
    sourceId,
    list: [listOne(audio)],
    reload: reloadFrom({ path: ['theme', sourceId] }, readTheme, (latest) =>
      (isOwn ? latest.audios : audiosOfReplies(latest))
        .filter(({ audio_id }) => audio_id === audio.audio_id)
        .map(listOne),
    ),
    position: 0,
    anew: true,
  });
}
