import { StyleSheet } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { Image } from '@/core/kit/Image';
import { useContentWidth } from '@/core/kit/page/frame';
import { Later } from '@/core/kit/Later';
import { Page } from '@/core/kit/page/Page';
import { space } from '@/core/kit/theme';
import { useKnown, usePageParams } from '@/core/navigation';
import { useLanguage } from '@/core/state/language';
import { DetailPage } from '@/pad/shell/DetailPage';
import { AlbumDialogs } from '@/shared/albums/AlbumDialogs';
import { MasterCard } from '@/shared/albums/MasterCard';
import { playMaster } from '@/shared/albums/play';
import { readKnownAlbum, type AlbumRecord } from '@/shared/albums/records';
import { Related } from '@/shared/albums/Related';
import { Tracks } from '@/shared/albums/Tracks';
import { useAlbum } from '@/shared/albums/useAlbum';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import { Hero } from './Hero';
import { getRelatedSizes } from './sizes';

export default function Album() {
  const { id } = usePageParams('Album');
  const { load, isFavorite, changeFavorite, board, question, ask } = useAlbum(id);
  const width = useContentWidth();
  const language = useLanguage();
  const { adjustTextWithLang } = useChineseScript();
  const known = useKnown(readKnownAlbum);
  const hero = (album: AlbumRecord) => (
    <Hero
      album={album}
      width={width}
      isFavorite={isFavorite}
      onFavorite={changeFavorite}
      isComing={!load.record}
    />
  );
  return (
    <DetailPage backFades>
      <Page load={load} known={known && hero(known)} style={styles.page}>
        {(album) => (
          <>
            {hero(album)}
            {album.master_visible && album.master_audio && (
              <MasterCard master={album.master_audio} onPlay={() => void playMaster(album)} />
            )}
            <Tracks album={album} />
            <Later>
              <Related
                album={album}
                sizes={getRelatedSizes(width)}
                convertTheme={(title) => adjustTextWithLang(title, language)}
                onLockedScore={() => ask('vip')}
              />
              <MessageBoard board={board} />
              <Image source={melody} style={styles.melody} />
            </Later>
          </>
        )}
      </Page>
      <AlbumDialogs question={question} ask={ask} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[40] },
  melody: { alignSelf: 'center', width: 180, height: 90 },
});
