import { act } from '@/core/acting/act';
import { info } from '@/core/device/info';
import type { Request } from '@/core/server/request';

export const seriesRequest = (id: number): Request => ({ path: ['short_video_comp', id] });

export const episodeRequest = (id: number): Request => ({
  path: ['short_video', id],
  lastQuery: { system_type: info.os, is_pad: info.layout === 'tablet' },
});

/** Counts a view. Nobody waits for this, and a failure is ignored. */
export function addViewCount(id: number) {
  void act({ method: 'PATCH', path: ['short_video', 'add_view_count', id], success: 'status' }, {});
}
