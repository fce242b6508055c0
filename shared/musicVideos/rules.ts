import { getLayout } from '@/core/state';
import { playable } from '@/shared/video/playable';
import type { MusicVideoRecord } from './records';

/** Address of the video's file; tablets may have one of their own. */
export function addressOf({ video }: MusicVideoRecord): string {
  const forPad = getLayout() === 'tablet' && video?.video_url_for_pad;
  return playable(forPad || video?.video_url || '');
}

/** A number as buttons show it: at most "99+", and nothing for 0. */
export const shortCount = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : '');
