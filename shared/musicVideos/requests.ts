import { act } from '@/core/acting/act';
import { info } from '@/core/device/info';
import { markRead } from '@/core/server/readMarkers';
import type { Request } from '@/core/server/request';
import { getLayout } from '@/core/state';

const isTablet = () => getLayout() === 'tablet';

export const musicVideoRequest = (id: number): Request => ({
  path: ['music_video', id],
  lastQuery: isTablet() ? { is_pad: true } : undefined,
});

/** Asks for the same record, for the page that an upright video fills. */
export const portraitRequest = (id: number): Request => ({
  path: ['music_video', id],
  lastQuery: { system_type: info.os, is_pad: isTablet() },
});

/** Counts a view. Nobody waits for this, and a failure is ignored. */
function addViewCount(id: number) {
  void act({ method: 'PATCH', path: ['music_video', 'add_view_count', id], success: 'status' }, {});
}

/** The classes that the screening room shows. */
export const screeningRoom = [2, 3, 4, 5];

/** The server's number for videos that were filmed upright. */
const UPRIGHT = 6;

export interface MusicVideoClasses {
  musicVideoClass?: number;
  musicVideoClasses?: readonly number[];
}

/** Asks for the videos of one class, of several, or all. */
export function listRequest(
  { musicVideoClass, musicVideoClasses }: MusicVideoClasses,
  has_new: boolean,
): Request {
  const limit =
    musicVideoClass !== undefined ? (isTablet() ? 20 : 14) : musicVideoClasses ? 10 : 20;
  const classes =
    musicVideoClass !== undefined
      ? { music_video_class: musicVideoClass }
      : { music_video_class__in: musicVideoClasses };
  const isNewFirst = musicVideoClass === undefined && !isTablet();
  return {
    path: ['music_video'],
    lastQuery: isNewFirst ? { limit, has_new, ...classes } : { limit, ...classes, has_new },
    cache: 'no-cache',
  };
}

export const broadcastRequest: Request = {
  path: ['music_video'],
  lastQuery: { limit: 18, music_video_class: UPRIGHT },
  cache: 'no-cache',
};

export const pagerRequest = (has_new: boolean): Request => ({
  path: ['music_video_flat'],
  lastQuery: { limit: 12, music_video_class: UPRIGHT, has_new },
  cache: 'no-cache',
});

/** Notes that somebody has begun to watch a video. */
export function noteVisit(id: number) {
  void markRead('MusicVideo', id);
  addViewCount(id);
}
