import { useAfterFrame } from '@/core/kit/Later';
import { useList, useRecord } from '@/core/loading';
import { record, text } from '@/core/loading/read';
import type { Query } from '@/core/server/url';
import { nameIn, useLanguage } from '@/core/state/language';
import { readAlbum, type AlbumRecord } from '@/shared/albums/records';
import { readMusicPackage } from '@/shared/musicPackages/records';
import { readScoreCard, type ScoreCard } from '@/shared/reading/records';
import { idOfSkin, idOfTrack, readSkinExample, readTrackExample } from './records';

/** Says in words how often members may talk to Yinyin. */
const readChatCount = record({ chs: text(), cht: text(), eng: text() });

const albumIdOf = (album: AlbumRecord) => album.album_id;
const scoreIdOf = (score: ScoreCard) => score.score_id;
const packageIdOf = ({ music_package_id }: { music_package_id?: number }) => music_package_id;

/** Examples of what a membership brings. */
export function useShowcase() {
  const language = useLanguage();
  const isDue = useAfterFrame();
  // Sending so many requests takes a slow phone longer than drawing what is for sale.
  const contentOf = (kind: string, query?: Query) =>
    isDue ? { path: ['vip_content', kind], introduction: 'none' as const, query } : undefined;
  const audios = useList({
    request: contentOf('vipaudio', { limit: 7 }),
    read: readTrackExample,
    idOf: idOfTrack,
  });
  const skins = useList({
    request: contentOf('apptheme'),
    read: readSkinExample,
    idOf: idOfSkin,
  });
  const chatCount = useRecord({ request: contentOf('chatyinyin'), read: readChatCount });
  const albums = useList({ request: contentOf('album'), read: readAlbum, idOf: albumIdOf });
  // Packages aren't shown themselves, but the note that nothing is there yet depends on them.
  const packages = useList({
    request: contentOf('musicpackage'),
    read: readMusicPackage,
    idOf: packageIdOf,
  });
  const scores = useList({ request: contentOf('score'), read: readScoreCard, idOf: scoreIdOf });
  const counted = [audios, skins, albums, packages];
  return {
    audios,
    skins,
    albums,
    musicPackages: packages.items,
    scores,
    chatCount: chatCount.record ? nameIn(chatCount.record, language) : '',
    isEmpty: counted.every(({ status, items }) => status === 'loaded' && items.length === 0),
    refresh: () => Promise.all([...counted, scores, chatCount].map(({ refresh }) => refresh())),
  };
}

export type ShowcaseContent = ReturnType<typeof useShowcase>;
