import { ScrollView, StyleSheet, View } from 'react-native';
import freeCht from '@/assets/pictures/badges/free-cht.svg';
import freeEng from '@/assets/pictures/badges/free-eng.svg';
import free from '@/assets/pictures/badges/free.svg';
import melody from '@/assets/pictures/melody.svg';
import { info } from '@/core/device/info';
import { Image } from '@/core/kit/Image';
import { useBottomInset } from '@/core/kit/safeArea';
import { BOTTOM_TAB_HEIGHT, MINI_PLAYER_HEIGHT, partOfWidth, scale } from '@/core/kit/scale';
import { SectionLabel } from '@/core/kit/SectionLabel';
import { Text } from '@/core/kit/Text';
import { colors, radii, type } from '@/core/kit/theme';
import { usePageParams, usePublish } from '@/core/navigation';
import { useLanguage, useTexts } from '@/core/state/language';
import { AlbumDialogs } from '@/shared/albums/AlbumDialogs';
import { Context } from '@/shared/albums/Context';
import { MasterCard } from '@/shared/albums/MasterCard';
import { playAlbum, playMaster } from '@/shared/albums/play';
import type { AlbumRecord } from '@/shared/albums/records';
import { Related, type RelatedSizes } from '@/shared/albums/Related';
import { albumTitle, getAlbumAudios } from '@/shared/albums/rules';
import { Sleeve } from '@/shared/albums/Sleeve';
import { texts } from '@/shared/albums/texts';
import { Tracks } from '@/shared/albums/Tracks';
import { useAlbum } from '@/shared/albums/useAlbum';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import { Waiting } from '@/shared/shell/Waiting';
import { openRelated } from './openRelated';
import { PlayAlbumButton } from './PlayAlbumButton';

export default function Album() {
  const { id } = usePageParams('Album');
  const { album, hasFailed, board, question, ask } = useAlbum(id);
  const t = useTexts(texts);
  const publish = usePublish();
  const endRoom = MINI_PLAYER_HEIGHT + BOTTOM_TAB_HEIGHT + useBottomInset() + scale(72);

  if (!album) return <Waiting hasFailed={hasFailed} />;
  return (
    <>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingBottom: endRoom }]}
        scrollEventThrottle={10}
        onScroll={({ nativeEvent }) => publish({ scrollOffset: nativeEvent.contentOffset.y })}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Top album={album} />
        <View style={styles.column}>
          <SectionLabel text={album.album_type === 0 ? t.introduction : t.statement} />
          <Context
            text_chs={album.introduction}
            text_cht={album.introduction_cht}
            text_eng={album.introduction_eng}
            maxLength={142}
            style={styles.introduction}
          />
          {album.master_visible && album.master_audio && (
            <View style={styles.master}>
              <MasterCard master={album.master_audio} onPlay={() => void playMaster(album)} />
            </View>
          )}
          <Tracks album={album} />
          <Related
            album={album}
            sizes={relatedSizes}
            freeBadge={<FreeBadge />}
            open={openRelated}
            onLockedScore={() => ask('vip')}
          />
        </View>
        <Image source={melody} style={styles.melody} />
        <View style={styles.board}>
          <MessageBoard board={board} />
        </View>
      </ScrollView>
      <AlbumDialogs question={question} ask={ask} />
    </>
  );
}

function Top({ album }: { album: AlbumRecord }) {
  const language = useLanguage();
  return (
    <View style={styles.top}>
      <Sleeve album={album} size={coverSize} reach={[scale(7), scale(15)]} corners={radii.small} />
      <View style={styles.names}>
        <Text role="heading" numberOfLines={4} style={styles.title}>
          {albumTitle(album, language)}
        </Text>
        <Text style={styles.date}>{album.release_date}</Text>
        {getAlbumAudios(album).length > 0 && (
          <PlayAlbumButton onPress={() => void playAlbum(album)} />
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
  page: { flex: 1, backgroundColor: colors.page },
  content: { alignItems: 'center', paddingTop: scale(16) },

  top: {
    width: partOfWidth(0.9),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  names: { width: partOfWidth(0.42), paddingLeft: scale(6) },
  title: {
    fontSize: scale(type.title.fontSize),
    lineHeight: scale(type.title.lineHeight),
    fontWeight: 'bold',
    color: colors.ink,
  },
  date: {
    marginTop: scale(6),
    marginBottom: scale(18),
    fontSize: scale(12.5),
    lineHeight: scale(18),
    color: colors.inkFaint,
  },

  column: { width: partOfWidth(0.84), marginTop: scale(38) },
  introduction: {
    marginTop: scale(16),
    fontSize: scale(14),
    lineHeight: scale(24),
    color: colors.inkSoft,
  },
  master: { marginTop: scale(22) },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: partOfWidth(0.09),
    height: partOfWidth(0.09),
  },
  melody: { width: scale(180), height: scale(90), marginTop: scale(44) },
  board: { width: partOfWidth(info.os === 'ios' ? 0.8 : 0.82), marginTop: scale(36) },
});
