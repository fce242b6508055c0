import { settings } from '@/core/device/settings';
import { playFrom } from '@/shared/playback/play';
import type { AudioRecord } from '@/shared/playback/records';
import type { ThemeRecord } from './records';

/** Plays one audio of a theme or of a reply in it, always in full. `title` is the theme's. */
export const playThemeAudio = (
  { theme_id: sourceId }: ThemeRecord,
  title: string,
  audio: AudioRecord,
) =>
  playFrom({
    source: 'Theme',
    sourceId,
    list: [
      {
        audio: { ...audio, can_listen: true },
        container: { title, cover: settings.emptyCoverUrl },
        source: 'Theme',
        sourceId,
      },
    ],
    position: 0,
    anew: true,
  });
