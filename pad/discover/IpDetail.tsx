import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, type ScrollViewInstance } from 'react-native';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Page } from '@/core/kit/page/Page';
import { contentLoading } from '@/core/kit/page/texts';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useKnown, usePageParams } from '@/core/navigation';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { DetailPage } from '@/pad/shell/DetailPage';
import { openContent } from '@/shared/content/openContent';
import { ContentRow } from '@/shared/discover/ContentRow';
import { Expressions } from '@/shared/discover/Expressions';
import { Hero, heroWords } from '@/shared/discover/Hero';
import { openLinked } from '@/shared/discover/open';
import { readIp, type IpDetailRecord, type IpRecord } from '@/shared/discover/records';
import { getIpCover } from '@/shared/discover/rules';
import { SourceAlbum } from '@/shared/discover/SourceAlbum';
import { loadTexts, texts } from '@/shared/discover/texts';
import { useIp } from '@/shared/discover/useIp';

/** The page of a story: its picture, the album from which it grew, and all its other forms. */
export default function IpDetail() {
  const { id } = usePageParams('IpDetail');
  const ip = useIp(id);
  const known = useKnown(readIp);
  const words = useTexts(loadTexts.tablet);
  const language = useLanguage();
  const scroller = useRef<ScrollViewInstance>(null);
  const barInset = useTopTabBarInset();
  const { width } = useWindowDimensions();
  const height = Math.min(Math.round(width * sizes.hero), sizes.tallest);
  const hero = (record: IpRecord) => (
    <Hero ip={record} cover={getIpCover(record)} height={height} barInset={barInset} />
  );
  return (
    <DetailPage backFades wordsFrom={height - heroWords}>
      <Page
        load={ip}
        known={known && hero(known)}
        failsAsList
        words={{ ...words, loading: contentLoading }}
        width="all"
        scroller={scroller}
        style={styles.content}
      >
        {(record) => (
          <>
            {hero(record)}
            {record.album && <AlbumBar album={record.album} />}
            {localized(record, 'description', language) !== '' && (
              <Text look="reading" ink="soft" style={styles.column}>
                {localized(record, 'description', language)}
              </Text>
            )}
            <Expressions
              ip={record}
              scroller={scroller}
              style={styles.column}
              renderContent={(content, key) => (
                <ContentRow key={key} content={content} onPress={() => openLinked(content)} />
              )}
            />
          </>
        )}
      </Page>
    </DetailPage>
  );
}

function AlbumBar({ album }: { album: NonNullable<IpDetailRecord['album']> }) {
  const { album_id } = album;
  const { goAlbum } = useTexts(texts);
  return (
    <Card
      onPress={() => openContent('album', { ...album, album_id })}
      style={[styles.column, styles.bar]}
    >
      <SourceAlbum album={album} />
      <Text look="body" ink="leaf">
        {goAlbum} ›
      </Text>
    </Card>
  );
}

const sizes = given({ hero: 0.48, tallest: 420, column: 720, overlap: 20 });

const styles = StyleSheet.create({
  content: { gap: space[24] },
  column: { width: '100%', maxWidth: sizes.column, alignSelf: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space[12],
    marginTop: -space[24] - sizes.overlap,
  },
});
