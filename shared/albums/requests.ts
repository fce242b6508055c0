import type { Request } from '@/core/server/request';
import { getLayout } from '@/core/state';

export const albumRequest = (id: string | number): Request => ({
  path: ['album', id],
  lastQuery: getLayout() === 'tablet' ? { is_pad: true } : undefined,
});

/** The first page of a list of albums: those of one type, or all. */
export function albumListRequest(type: number | undefined): Request {
  const isTablet = getLayout() === 'tablet';
  const types =
    isTablet && type !== undefined
      ? { album_type: type }
      : { album_type__in: type === undefined ? '0,1,2' : type };
  return { path: ['album'], query: { ...types, limit: isTablet ? 7 : 12 } };
}
