/*
 * Shows one story as a scrolling page: a hero picture, an optional bar for its source album, a
 * description if there is one in the chosen language, and the list of its contents. The id from
 * the page's parameters loads the record, and a record already known supplies a first hero.
 * Contents made of books unfold a shelf in place, while others open their linked page. The back
 * button and the top fade lie outside the scrolling page, so they stay put.
 */
import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useAct } from '@/core/acting';
import { TopFade } from '@/core/frame/TopFade';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { FootRoomContext } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, corners, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable, FixedPressableWithAnimated } from '@/core/kit/touchables';
import { back, useKnown, usePageParams } from '@/core/navigation';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { ContentRow } from '@/shared/discover/ContentRow';
import { Expressions } from '@/shared/discover/Expressions';
import { Hero, heroWords } from '@/shared/discover/Hero';
import { openLinked } from '@/shared/discover/open';
import { playSourceAlbum, useIsAlbumPlaying } from '@/shared/discover/playSourceAlbum';
import { readIp, type IpContentRecord, type IpDetailRecord } from '@/shared/discover/records';
import { getAlbumTitle } from '@/shared/discover/rules';
import { SourceAlbum } from '@/shared/discover/SourceAlbum';
import { loadTexts, texts } from '@/shared/discover/texts';
import { useIp } from '@/shared/discover/useIp';
import { BookShelf } from './BookShelf';

/** The page of a story: its picture, the album from which it grew, and all its other forms. */
export default function IpDetail() {
  const { id } = usePageParams('IpDetail');
  const ip = useIp(id);
  // Drawn with the same heroHeight as the loaded hero, so the picture keeps its size when the full
  // record takes over.
  const known = useKnown(readIp);
  const t = useTexts(texts);
  const words = useTexts(loadTexts.phone);
  const language = useLanguage();
  // Shared by the page, which scrolls, and the list of contents, which gets the same handle.
  const scroller = useRef<ScrollViewInstance>(null);
  // The key of the unfolded row, or an empty string for none. As there is a single value,
  // unfolding one shelf folds the other.
  const [expanded, setExpanded] = useState('');
  const top = useTopInset();

  // Handed to the list of contents, which supplies the key. That key also marks the unfolded row,
  // so it has to be unique on the page and stay the same between renders.
  const renderContent = (content: IpContentRecord, key: string) => {
    if (!isBookContent(content)) {
      return <ContentRow key={key} content={content} onPress={() => openLinked(content)} />;
    }
    // Pressing the open row sets the empty string and folds it; pressing another row moves the key
    // there. The shelf is mounted only while its row is open, so its entrance plays at each
    // unfolding.
    const isExpanded = key === expanded;
    return (
      <Fragment key={key}>
        <ContentRow
          content={content}
          isExpanded={isExpanded}
          onPress={() => setExpanded(isExpanded ? '' : key)}
        />
        {isExpanded && <BookShelf books={content.books} />}
      </Fragment>
    );
  };

  // The room at the foot is given only once there is a record.
  return (
    <View style={styles.page}>
      <FootRoomContext value={ip.record ? scale(sizes.foot) : 0}>
        <Page
          load={ip}
          known={known && <Hero ip={known} cover={known.cover} height={heroHeight} />}
          failsAsList
          words={words}
          scroller={scroller}
          style={styles.content}
        >
          {(record) => (
            <>
              <Hero ip={record} cover={record.cover} height={heroHeight} />
              {record.album && <AlbumBar album={record.album} />}
              {localized(record, 'description', language) !== '' && (
                <Text look="reading" ink="soft">
                  {localized(record, 'description', language)}
                </Text>
              )}
              <Expressions ip={record} scroller={scroller} renderContent={renderContent} />
            </>
          )}
        </Page>
      </FootRoomContext>
      <TopFade wordsFrom={heroHeight - heroWords} />
      <IconButton
        icon="back"
        label={t.back}
        color={colors.paper}
        size={22}
        onPress={back}
        style={[styles.back, { top: top + space[8] }]}
      />
    </View>
  );
}

/** Whether a content consists of books, which unfold on the page. */
const isBookContent = ({ content_type }: IpContentRecord) =>
  content_type === 'book' || content_type === 'bookcomp';

/**
 * Puts two separate touch targets side by side: the album's description opens its page, and the
 * round button plays or pauses without leaving this one.
 */
function AlbumBar({ album }: { album: NonNullable<IpDetailRecord['album']> }) {
  // May be undefined. The play button then does nothing, and the test is against undefined rather
  // than falsiness, so an id of 0 would still play.
  const { album_id } = album;
  const t = useTexts(texts);
  const language = useLanguage();
  const isPlaying = useIsAlbumPlaying(album_id);
  // The busy flag dims the button and is announced to screen readers while the album is being
  // started.
  const { run, isBusy } = useAct();
  return (
    <Card style={styles.bar}>
      <FixedPressable
        onPress={() => openContent('album', { ...album, album_id })}
        style={({ pressed }) => [styles.album, pressed && styles.pressed]}
      >
        <SourceAlbum album={album} />
      </FixedPressable>
      <FixedPressableWithAnimated
        aria-label={`${isPlaying ? t.pause : t.play} ${getAlbumTitle(album, language)}`}
        aria-busy={isBusy}
        onPress={() => album_id !== undefined && void run(() => playSourceAlbum(album_id))}
        style={[styles.play, isBusy && styles.busy]}
      >
        <View style={styles.playSign}>
          <Icon name={isPlaying ? 'pause' : 'play'} size={scale(20)} color={colors.paper} filled />
        </View>
      </FixedPressableWithAnimated>
    </Card>
  );
}

/**
 * The hero takes 0.73 of the width: 292 high on a width of 400. The overlap is how far the album
 * bar reaches up into the picture; its negative margin first cancels the page's gap of space[24]
 * and then adds these 18, scaled.
 */
const sizes = given({ hero: 0.73, overlap: 18, foot: 200 });
const heroHeight = partOfWidth(sizes.hero);
/**
 * Keeps the light back arrow readable on bright pictures.
 */
const veil = given('rgba(21,28,24,0.38)');

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: space[24] },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    marginTop: -space[24] - scale(sizes.overlap),
    padding: space[12],
  },
  album: { flex: 1 },
  pressed: { opacity: 0.7 },
  play: { borderRadius: corners.pill },
  busy: { opacity: 0.35 },
  playSign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
    backgroundColor: colors.leafInk,
  },
  back: {
    position: 'absolute',
    left: space[12],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
    backgroundColor: veil,
  },
});
