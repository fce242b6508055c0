import { useList } from '@/core/loading';
import type { Query } from '@/core/server/url';
import { readAlbum, type AlbumRecord } from '@/shared/albums/records';
import { readMusicPackage } from '@/shared/musicPackages/records';
import { readScoreCard, type ScoreCard } from '@/shared/reading/records';
import { readSkin, type AppThemeRecord } from '@/shared/skins/records';
import { readSmartListRow, type SmartListRecord } from '@/shared/smartLabels/records';

const contentOf = (kind: string, query?: Query) => ({
  path: ['vip_content', kind],
  introduction: 'none' as const,
  query,
});

const audioIdOf = ({ audio }: SmartListRecord) => audio.audio_id;
const skinIdOf = (skin: AppThemeRecord) => skin.app_theme_product_id;
const albumIdOf = (album: AlbumRecord) => album.album_id;
const scoreIdOf = (score: ScoreCard) => score.score_id;
const packageIdOf = ({ music_package_id }: { music_package_id?: number }) => music_package_id;

/** A taste of what a membership brings. */
export function useShowcase() {
  const audios = useList({
    request: contentOf('vipaudio', { limit: 7 }),
    read: readSmartListRow,
    idOf: audioIdOf,
  });
  const skins = useList({ request: contentOf('apptheme'), read: readSkin, idOf: skinIdOf });
  const albums = useList({ request: contentOf('album'), read: readAlbum, idOf: albumIdOf });
  const scores = useList({ request: contentOf('score'), read: readScoreCard, idOf: scoreIdOf });
  // Packages aren't shown, but while there are some it isn't true that nothing is there yet.
  const packages = useList({
    request: contentOf('musicpackage'),
    read: readMusicPackage,
    idOf: packageIdOf,
  });
  const counted = [audios, skins, albums, packages];
  return {
    audios: audios.items,
    appThemes: skins.items,
    albums: albums.items,
    scores: scores.items,
    isEmpty: counted.every(({ status, items }) => status === 'loaded' && items.length === 0),
    refresh: () => Promise.all([...counted, scores].map(({ refresh }) => refresh())),
  };
}

export type ShowcaseContent = ReturnType<typeof useShowcase>;
