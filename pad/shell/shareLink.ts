import { encodeQuery } from '@/core/server/url';

type Id = string | number | undefined;

interface SharedPage {
  site: string;
  /** What stands between the site and the query. */
  path: readonly (string | number)[];
  id: Id;
  /** The signed-in listener, if there is one. */
  profileId: number;
  time: number;
  /** Albums and music packages tell which tablet a link comes from. */
  system?: string;
}

/** The mobile site's page of the same content. */
export function shareLink({ site, path, id, profileId, time, system }: SharedPage): string {
  const from = system ? 'pad' : 'app';
  const query = encodeQuery({ from, system, id, time, uid: profileId || -1 });
  return `${site}/${path.map(encodeURIComponent).join('/')}?${query}`;
}

/** A page's path on the mobile site, after its content's kind. */
export const sharedPaths = {
  Theme: ({ id }: { id?: Id }) => ['theme', id ?? ''],
  LandscapeShortVideoComp: ({ id, shortVideoId }: { id?: Id; shortVideoId?: Id }) => [
    'short_video_comp',
    id ?? '',
    Number(shortVideoId) || -1,
  ],
  ZivraMovieDetail: ({ id, initPage }: { id?: Id; initPage?: Id }) => [
    'zivra_movie',
    id ?? '',
    initPage ?? 0,
  ],
};
