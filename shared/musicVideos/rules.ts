import { getLayout } from '@/core/state';
import { playable } from '@/shared/video/playable';
import type { MusicVideoRecord } from './records';

/** Where the video lies; tablets may have one of their own. */
export function addressOf({ video }: MusicVideoRecord): string {
  const forPad = getLayout() === 'tablet' && video?.video_url_for_pad;
  return playable(forPad || video?.video_url || '');
}

/** How a button tells a number; none for nothing. */
export const shortCount = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : '');
