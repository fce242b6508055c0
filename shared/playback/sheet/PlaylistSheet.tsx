import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { Artwork } from '@/core/kit/Artwork';
import { Icon } from '@/core/kit/Icon';
import { List } from '@/core/kit/List';
import type { ListHandle } from '@/core/kit/lists';
import { Popup } from '@/core/kit/Popup';
import { useBottomInset } from '@/core/kit/safeArea';
import { phoneColumn } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, type } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import type { PlaylistEntry } from '@/core/state/records';
import { pressEntry } from '../controls';
import { Moving, useMover } from '../moving';
import { clearPlaylist } from '../play';
import { RepeatButton } from '../RepeatButton';
import { Timer } from '../timer/SleepTimer';
import { countText, pickPlaylistMeta, pickPlaylistTitle, sheetTexts } from './rows';

const isPhone = info.layout === 'phone';
const SLIDE_MS = 320;

interface PlaylistSheetProps {
  /** The sheet has slid away. */
  onClosed: () => void;
}

/** All that plays, over the lower part of the window, with the sleep timer. */
export default function PlaylistSheet({ onClosed }: PlaylistSheetProps) {
  const { height: windowHeight } = useWindowDimensions();
  const height = Math.round(isPhone ? windowHeight * 0.75 + 18 : windowHeight * 0.66);
  const sheet = useMover('y', height);
  const { title } = useTexts(sheetTexts);
  const close = () => sheet.settle(height, SLIDE_MS - 80, onClosed);
  return (
    <Popup visible onClose={close} label={title} color="rgba(21,28,24,0.16)" style={styles.place}>
      <Moving mover={sheet} style={[styles.sheet, { height }]}>
        <Content open={() => sheet.settle(0, SLIDE_MS)} close={close} />
      </Moving>
    </Popup>
  );
}

function Content({ open, close }: { open: () => void; close: () => void }) {
  const t = useTexts(sheetTexts);
  const language = useLanguage();
  const playlist = useAppState((state) => state.playlist);
  const current = useAppState((state) => state.playlist_index);
  const bottomInset = useBottomInset();
  const list = useRef<ListHandle>(null);

  const start = useEffectEvent(() => {
    open();
    const rowsAbove = Math.max(current - 2, 0);
    if (rowsAbove > 0) list.current?.scrollToOffset({ offset: rowsAbove * ROW, animated: false });
  });
  useEffect(() => start(), []);

  return (
    <>
      <View style={styles.header}>
        <View style={styles.headline}>
          <Text role="heading" style={styles.title}>
            {t.title}
          </Text>
          <Text style={styles.count}>{countText(playlist.length, language)}</Text>
          <Timer style={styles.timer} />
        </View>
        {isPhone && <RepeatButton size={sized(20)} style={styles.round} />}
        <FixedPressable
          onPress={() => void clearPlaylist()}
          style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
        >
          <Text style={styles.pillText}>{t.clear}</Text>
        </FixedPressable>
      </View>
      <List
        ref={list}
        data={playlist}
        rowHeight={ROW}
        keyExtractor={(entry, index) => `pl-${index}-${entry.audio_id ?? entry.id ?? index}`}
        renderItem={({ item, index }) => (
          <Row entry={item} index={index} isCurrent={index === current} />
        )}
        ListEmptyComponent={<Icon name="note" size={44} color={colors.line} style={styles.empty} />}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={!isPhone && styles.tabletRows}
      />
      <FixedPressable
        onPress={close}
        style={({ pressed }) => [
          styles.close,
          { paddingBottom: isPhone ? Math.max(bottomInset, sized(12)) : bottomInset },
          pressed && styles.pressed,
        ]}
      >
        <Text style={styles.closeText}>{t.close}</Text>
      </FixedPressable>
    </>
  );
}

interface RowProps {
  entry: PlaylistEntry;
  index: number;
  isCurrent: boolean;
}

function Row({ entry, index, isCurrent }: RowProps) {
  const language = useLanguage();
  const meta = pickPlaylistMeta(entry, language);
  return (
    <FixedPressable
      aria-current={isCurrent}
      onPress={() => void pressEntry(index)}
      style={({ pressed }) => [
        styles.row,
        isCurrent && styles.currentRow,
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.lead, isCurrent && styles.currentLead]} />
      <Text style={[styles.position, isCurrent && styles.currentPosition]}>{index + 1}</Text>
      <View style={styles.thumbnail}>
        <Artwork source={entry.artwork} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} style={[styles.rowTitle, isCurrent && styles.currentTitle]}>
          {pickPlaylistTitle(entry, language)}
        </Text>
        {!!meta && (
          <Text numberOfLines={1} style={styles.meta}>
            {meta}
          </Text>
        )}
      </View>
      <View style={styles.dotPlace}>
        {isCurrent && <View role="img" aria-label="playing" style={styles.dot} />}
      </View>
    </FixedPressable>
  );
}

const ROW = sized(60);

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', alignItems: 'stretch' },
  sheet: {
    ...phoneColumn,
    ...(!isPhone && { maxWidth: 760 }),
    backgroundColor: colors.paper,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    boxShadow: '0 -6px 28px rgba(29,35,30,0.12)',
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: sized(10),
    paddingTop: sized(18),
    paddingHorizontal: sized(20),
    paddingBottom: sized(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  headline: { flex: 1, alignItems: 'flex-start' },
  title: {
    fontSize: sized(type.heading.fontSize),
    lineHeight: sized(type.heading.lineHeight),
    fontWeight: '600',
    color: colors.ink,
  },
  count: {
    marginTop: sized(1),
    fontSize: sized(type.note.fontSize),
    lineHeight: sized(type.note.lineHeight),
    color: colors.inkFaint,
  },
  timer: { marginTop: sized(8), marginLeft: 0 },
  round: {
    width: sized(34),
    height: sized(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  pill: {
    height: sized(34),
    justifyContent: 'center',
    paddingHorizontal: sized(14),
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  pillText: { fontSize: sized(13), color: colors.inkSoft },
  pressed: { opacity: 0.6 },
  list: { flex: 1 },
  tabletRows: { paddingBottom: 128 },
  empty: { alignSelf: 'center', marginTop: sized(96) },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: sized(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  currentRow: { backgroundColor: colors.leafMist },
  lead: { width: sized(3), height: sized(28), borderRadius: sized(2) },
  currentLead: { backgroundColor: colors.ink },
  position: {
    width: sized(38),
    textAlign: 'center',
    fontSize: sized(13),
    color: colors.inkFaint,
    fontVariant: ['tabular-nums'],
  },
  currentPosition: { color: colors.ink, fontWeight: '600' },
  thumbnail: {
    width: sized(42),
    height: sized(42),
    borderRadius: corners.small,
    backgroundColor: colors.mist,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, marginLeft: sized(12), gap: sized(2) },
  rowTitle: { fontSize: sized(15), lineHeight: sized(21), color: colors.inkSoft },
  currentTitle: { color: colors.ink, fontWeight: '600' },
  meta: { fontSize: sized(12), lineHeight: sized(17), color: colors.inkFaint },
  dotPlace: { width: sized(22), alignItems: 'flex-end' },
  dot: {
    width: sized(7),
    height: sized(7),
    borderRadius: sized(4),
    backgroundColor: colors.leafBright,
  },
  close: {
    paddingTop: sized(14),
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.paper,
  },
  closeText: { fontSize: sized(15), lineHeight: sized(22), color: colors.inkSoft },
});
