import { useEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollViewInstance,
} from 'react-native';
import { formatDuration } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { marked } from '@/core/kit/marked';
import { Motion } from '@/core/kit/Motion';
import { Popup } from '@/core/kit/Popup';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { titleWithin } from './rules';
import { playerTexts, tagTexts } from './texts';

interface EpisodeListProps {
  visible: boolean;
  comp: ShortVideoCompRecord;
  /** Index of the episode that is being watched. */
  index: number;
  /** True for landscape pictures, over which the list comes in from the side. */
  isLandscape: boolean;
  onChoose: (index: number) => void;
  onClose: () => void;
}

/** The episodes of a series, over the one that plays. */
export function EpisodeList({ visible, onClose, ...list }: EpisodeListProps) {
  const t = useTexts(playerTexts);
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      label={t.series}
      style={list.isLandscape ? styles.atSide : styles.atFoot}
    >
      <Panel {...list} />
    </Popup>
  );
}

function Panel({
  comp,
  index,
  isLandscape,
  onChoose,
}: Omit<EpisodeListProps, 'visible' | 'onClose'>) {
  const t = useTexts(playerTexts);
  const language = useLanguage();
  const { width, height } = useWindowDimensions();
  const bottom = useBottomInset();
  const long = Math.max(width, height);
  const size = isLandscape
    ? { width: Math.min(long * 0.4, width * 0.8), height }
    : { width, height: Math.min(long * 0.6, height * 0.8) };
  const scroller = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // Scrolls so far that the playing episode can be seen, with the one before it.
    scroller.current?.scrollTo({ y: Math.max(0, index - 1) * TILE, animated: false });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only when it opens
  }, []);
  return (
    <Motion
      from={isLandscape ? { x: -size.width } : { y: size.height }}
      to={{}}
      ms={150}
      style={[styles.panel, size, !isLandscape && styles.risen]}
    >
      <View style={styles.top}>
        <Icon name="playlist" size={sized(17)} color={colors.paper} />
        <Text look="body" ink="white" role="heading" numberOfLines={1} style={styles.title}>
          {t.series}
          {localized(comp, 'title', language)}
        </Text>
      </View>
      <ScrollView ref={scroller} contentContainerStyle={{ paddingBottom: bottom + 10 }}>
        {comp.short_videos.map((episode, place) => (
          <Tile
            key={episode.short_video_id}
            episode={episode}
            title={titleWithin(comp, localized(episode, 'title', language)) || String(place + 1)}
            isWatched={place === index}
            onPress={() => onChoose(place)}
          />
        ))}
      </ScrollView>
    </Motion>
  );
}

/** A word on how the episode is unlocked; nothing when it is free. */
function useTag({ unlock_mode: mode = 0, is_unlocked }: ShortVideoRecord) {
  const t = useTexts(tagTexts);
  if (mode === 0) return undefined;
  if (is_unlocked) return { label: t.unlocked, isClosed: false };
  return { label: mode === 1 ? t.vip : mode === 2 ? t.coins : t.other, isClosed: true };
}

interface TileProps {
  episode: ShortVideoRecord;
  title: string;
  isWatched: boolean;
  onPress: () => void;
}

function Tile({ episode, title, isWatched, onPress }: TileProps) {
  const tag = useTag(episode);
  return (
    <FixedPressable
      {...marked(isWatched)}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, isWatched && styles.watched, pressed && styles.pressed]}
    >
      <ReloadableImage source={episode.cover} style={styles.cover} />
      <View style={styles.words}>
        <Text look="body" ink="white" numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.facts}>
          <Text look="note" ink="onNightSoft">
            {formatDuration(episode.duration)}
          </Text>
          {tag && (
            <Text look="caption" style={[styles.tag, tag.isClosed && styles.closed]}>
              {tag.label}
            </Text>
          )}
        </View>
      </View>
      {isWatched && <Icon name="volume" size={sized(18)} color={colors.leaf} />}
    </FixedPressable>
  );
}

const paint = given({
  ground: '#1f1f1f',
  watched: '#333',
  gold: '#f1db9b',
  quiet: 'rgba(255,255,255,0.6)',
});
const sizes = given({ cover: [50, 66.67], sheet: 22 });
const TILE = sized(sizes.cover[1]!) + 2 * space[8];

const styles = StyleSheet.create({
  atFoot: { justifyContent: 'flex-end' },
  atSide: { alignItems: 'flex-start' },
  panel: { backgroundColor: paint.ground, overflow: 'hidden' },
  risen: { borderTopLeftRadius: sizes.sheet, borderTopRightRadius: sizes.sheet },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    padding: space[16],
    borderBottomWidth: 1,
    borderColor: colors.nightLine,
  },
  title: { flex: 1, fontWeight: '600' },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    height: TILE,
    paddingHorizontal: space[16],
  },
  watched: { backgroundColor: paint.watched },
  pressed: { opacity: 0.7 },
  cover: {
    width: sized(sizes.cover[0]!),
    height: sized(sizes.cover[1]!),
    borderRadius: 4,
  },
  words: { flex: 1, gap: space[4] },
  facts: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  tag: {
    paddingHorizontal: sized(6),
    borderRadius: corners.small,
    borderWidth: StyleSheet.hairlineWidth,
    color: paint.quiet,
    borderColor: paint.quiet,
  },
  closed: { color: paint.gold, borderColor: paint.gold },
});
