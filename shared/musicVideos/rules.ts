import { info } from '@/core/device/info';
import { getLayout } from '@/core/state';
import type { MusicVideoRecord } from './records';

/** The storage that iOS reads from takes folders only when they are written plainly. */
export const playable = (address: string) =>
  info.os === 'ios' ? address.replaceAll('%2F', '/') : address;

/** Where the video lies; tablets may have one of their own. */
export function addressOf({ video }: MusicVideoRecord): string {
  const forPad = getLayout() === 'tablet' && video?.video_url_for_pad;
  return playable(forPad || video?.video_url || '');
}

/** How a button tells a number; none for nothing. */
export const shortCount = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : '');
