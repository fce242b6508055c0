import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { Image } from '@/core/kit/Image';
import { usePageParams } from '@/core/navigation';
import { useLanguage } from '@/core/state/language';
import { DetailPage, useColumnWidth, WaitingPage } from '@/pad/shell/DetailPage';
import { AlbumDialogs } from '@/shared/albums/AlbumDialogs';
import { MasterCard } from '@/shared/albums/MasterCard';
import { playMaster } from '@/shared/albums/play';
import { Related } from '@/shared/albums/Related';
import { Tracks } from '@/shared/albums/Tracks';
import { useAlbum } from '@/shared/albums/useAlbum';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import { Hero } from './Hero';
import { openRelated } from './openRelated';
import { getRelatedSizes } from './sizes';

export default function Album() {
  const { id } = usePageParams('Album');
  const { album, hasFailed, isFavorite, changeFavorite, board, question, ask } = useAlbum(id);
  const width = useColumnWidth(680);
  const language = useLanguage();
  const { adjustTextWithLang } = useChineseScript();

  if (!album) return <WaitingPage hasFailed={hasFailed} />;
  return (
    <>
      <DetailPage width={width} topRoom={24} endRoom={250} backFades>
        <Hero album={album} width={width} isFavorite={isFavorite} onFavorite={changeFavorite} />
        {album.master_visible && album.master_audio && (
          <View style={styles.master}>
            <MasterCard master={album.master_audio} onPlay={() => void playMaster(album)} />
          </View>
        )}
        <Tracks album={album} />
        <Related
          album={album}
          sizes={getRelatedSizes(width)}
          convertTheme={(title) => adjustTextWithLang(title, language)}
          open={openRelated}
          onLockedScore={() => ask('vip')}
        />
        <View style={styles.board}>
          <MessageBoard board={board} />
        </View>
        <Image source={melody} style={styles.melody} />
      </DetailPage>
      <AlbumDialogs question={question} ask={ask} />
    </>
  );
}

const styles = StyleSheet.create({
  master: { marginTop: 32 },
  board: { marginTop: 48 },
  melody: { alignSelf: 'center', width: 180, height: 90, marginTop: 56 },
});
