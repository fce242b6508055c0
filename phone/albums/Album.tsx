import { StyleSheet, View } from 'react-native';
import freeCht from '@/assets/pictures/badges/free-cht.svg';
import freeEng from '@/assets/pictures/badges/free-eng.svg';
import free from '@/assets/pictures/badges/free.svg';
import melody from '@/assets/pictures/melody.svg';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { Image } from '@/core/kit/Image';
import { Later } from '@/core/kit/Later';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { useKnown, usePageParams } from '@/core/navigation';
import { exactText, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { AlbumDialogs } from '@/shared/albums/AlbumDialogs';
import { Context } from '@/shared/albums/Context';
import { MasterCard } from '@/shared/albums/MasterCard';
import { playAlbum, playMaster } from '@/shared/albums/play';
import { readKnownAlbum, type AlbumRecord } from '@/shared/albums/records';
import { Related, type RelatedSizes } from '@/shared/albums/Related';
import { getAlbumAudios } from '@/shared/albums/rules';
import { Sleeve } from '@/shared/albums/Sleeve';
import { texts } from '@/shared/albums/texts';
import { Tracks } from '@/shared/albums/Tracks';
import { useAlbum } from '@/shared/albums/useAlbum';
import { MessageBoard } from '@/shared/messages/MessageBoard';

export default function Album() {
  const { id } = usePageParams('Album');
  const { load, board, question, ask } = useAlbum(id);
  const known = useKnown(readKnownAlbum);
  const t = useTexts(texts);
  const language = useLanguage();
  return (
    <>
      <Page load={load} known={known && <Top album={known} isComing />} style={styles.page}>
        {(album) => (
          <>
            <Top album={album} />
            {exactText(album, 'introduction', language) !== '' && (
              <Section title={album.album_type === 0 ? t.introduction : t.statement}>
                <Context
                  text_chs={album.introduction}
                  text_cht={album.introduction_cht}
                  text_eng={album.introduction_eng}
                  maxLength={142}
                />
              </Section>
            )}
            {album.master_visible && album.master_audio && (
              <MasterCard master={album.master_audio} onPlay={() => void playMaster(album)} />
            )}
            <Tracks album={album} />
            <Later>
              <Related
                album={album}
                sizes={relatedSizes}
                freeBadge={<FreeBadge />}
                onLockedScore={() => ask('vip')}
              />
              <Image source={melody} style={styles.melody} />
              <MessageBoard board={board} />
            </Later>
          </>
        )}
      </Page>
      <AlbumDialogs question={question} ask={ask} />
    </>
  );
}

function Top({ album, isComing = false }: { album: AlbumRecord; isComing?: boolean }) {
  const t = useTexts(texts);
  const language = useLanguage();
  return (
    <View style={styles.top}>
      <Sleeve
        album={album}
        size={coverSize}
        reach={[scale(7), scale(15)]}
        corners={corners.small}
      />
      <View style={styles.names}>
        <PageTitle look="title" numberOfLines={4}>
          {albumTitle(album, language)}
        </PageTitle>
        <Text look="note" ink="faint">
          {album.release_date ?? (isComing && ' ')}
        </Text>
        {(isComing || getAlbumAudios(album).length > 0) && (
          <Button
            kind="main"
            icon="play"
            label={t.playAlbum}
            isDisabled={isComing}
            onPress={() => void playAlbum(album)}
            style={styles.play}
          />
        )}
      </View>
    </View>
  );
}

const freeBadges = { CHS: free, CHT: freeCht, ENG: freeEng };
const FreeBadge = () => <Image source={freeBadges[useLanguage()]} style={styles.free} />;

const coverSize = partOfWidth(info.os === 'ios' ? 0.43 : 0.422);
const compWidth = (partOfWidth(0.84) + scale(8.1)) / 2.5 - scale(8);
const relatedSizes: RelatedSizes = {
  comp: { width: compWidth, height: compWidth * 0.7, lines: 1 },
  product: { width: partOfWidth(0.35), picture: partOfWidth(0.3) },
  score: {
    width: partOfWidth(0.278),
    pictureWidth: partOfWidth(0.24),
    pictureHeight: partOfWidth(0.337),
  },
};

const styles = StyleSheet.create({
  page: { gap: space[40] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[24] },
  names: { flex: 1, gap: space[4] },
  play: { alignSelf: 'flex-start', marginTop: space[12], paddingHorizontal: space[16] },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: partOfWidth(0.09),
    height: partOfWidth(0.09),
  },
  melody: { alignSelf: 'center', width: scale(180), height: scale(90) },
});
