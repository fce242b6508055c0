import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { useIsWaiting } from '@/core/device/player/hooks';
import { Artwork } from '@/core/kit/Artwork';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { List } from '@/core/kit/List';
import type { ListHandle } from '@/core/kit/lists';
import { marked } from '@/core/kit/marked';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { phoneColumn } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import type { PlaylistEntry } from '@/core/state/records';
import { pressEntry } from '../controls';
import { Moving, useMover } from '@/core/kit/moving';
import { clearPlaylist } from '../play';
import { RepeatButton } from '../RepeatButton';
import { Timer } from '../timer/SleepTimer';
import { StopLoading } from '../Waiting';
import { countText, pickPlaylistMeta, pickPlaylistTitle, sheetTexts } from './rows';

const isPhone = info.layout === 'phone';
const SLIDE_MS = 320;

interface PlaylistSheetProps {
  onClose: () => void;
}

/** The playlist, over the lower part of the window, with the sleep timer. */
export default function PlaylistSheet({ onClose }: PlaylistSheetProps) {
  const { height: windowHeight } = useWindowDimensions();
  const height = Math.round(isPhone ? windowHeight * 0.75 + 18 : windowHeight * 0.66);
  const sheet = useMover('y', height);
  const { title } = useTexts(sheetTexts);
  return (
    <Popup visible onClose={onClose} label={title} color={scrim} style={styles.place}>
      <Moving mover={sheet} style={[styles.sheet, { height }]}>
        <Content open={() => sheet.settle(0, SLIDE_MS)} close={onClose} />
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
          <Text look="heading" role="heading">
            {t.title}
          </Text>
          <Text look="note" ink="faint">
            {countText(playlist.length, language)}
          </Text>
          <Timer style={styles.timer} />
        </View>
        {isPhone && <RepeatButton size={sized(20)} style={styles.repeat} />}
        <Button
          isSmall
          label={t.clear}
          isDisabled={playlist.length === 0}
          onPress={() => void clearPlaylist()}
        />
      </View>
      <List
        ref={list}
        data={playlist}
        rowHeight={ROW}
        keyExtractor={(entry, index) => `pl-${index}-${entry.audio_id ?? entry.id ?? index}`}
        renderItem={({ item, index }) => (
          <Row entry={item} index={index} isCurrent={index === current} />
        )}
        ListEmptyComponent={
          <Icon name="note" size={space[40]} color={colors.line} style={styles.empty} />
        }
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
      <Pressable
        role="button"
        onPress={close}
        style={({ pressed }) => [
          styles.close,
          { paddingBottom: Math.max(bottomInset, space[12]) },
          pressed && styles.pressed,
        ]}
      >
        <Text look="body" ink="soft">
          {t.close}
        </Text>
      </Pressable>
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
  const isWaiting = useIsWaiting(isCurrent);
  return (
    <FixedPressable
      {...marked(isCurrent)}
      onPress={() => void pressEntry(index)}
      style={({ pressed }) => [
        styles.row,
        isCurrent && styles.currentRow,
        pressed && styles.pressed,
      ]}
    >
      <View style={[styles.lead, isCurrent && styles.currentLead]} />
      <Text look="note" ink={isCurrent ? 'ink' : 'faint'} style={styles.position}>
        {index + 1}
      </Text>
      <View style={styles.thumbnail}>
        <Artwork source={entry.artwork} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <Text
          look="body"
          ink={isCurrent ? 'ink' : 'soft'}
          numberOfLines={1}
          style={isCurrent && styles.currentTitle}
        >
          {pickPlaylistTitle(entry, language)}
        </Text>
        {!!meta && (
          <Text look="note" ink="faint" numberOfLines={1}>
            {meta}
          </Text>
        )}
      </View>
      <View style={styles.dotPlace}>
        {isWaiting ? (
          <StopLoading size={sized(24)} />
        ) : (
          isCurrent && <View role="img" aria-label="playing" style={styles.dot} />
        )}
      </View>
    </FixedPressable>
  );
}

const ROW = sized(60);
/** Almost clear, so that the page below stays bright. */
const scrim = given('rgba(21,28,24,0.16)');

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', alignItems: 'stretch' },
  sheet: {
    ...phoneColumn,
    ...(!isPhone && { maxWidth: 680 }),
    ...levels.floating,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space[12],
    paddingTop: space[24],
    paddingHorizontal: space.edge,
    paddingBottom: space[16],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  headline: { flex: 1, alignItems: 'flex-start' },
  timer: { marginTop: space[12], marginLeft: 0 },
  // Gives the button the height of the one beside it, which is also enough for a finger.
  repeat: {
    width: sized(TOUCH),
    height: sized(TOUCH),
    marginVertical: -space[12] / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  list: { flex: 1 },
  empty: { alignSelf: 'center', marginTop: sized(96) },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  currentRow: { backgroundColor: colors.leafMist },
  lead: { width: sized(3), height: sized(28), borderRadius: sized(2) },
  currentLead: { backgroundColor: colors.ink },
  position: {
    width: sized(38),
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  thumbnail: {
    width: sized(42),
    height: sized(42),
    borderRadius: corners.small,
    backgroundColor: colors.mist,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, marginLeft: space[12] },
  currentTitle: { fontWeight: '600' },
  dotPlace: { width: sized(22), alignItems: 'flex-end' },
  dot: {
    width: sized(7),
    height: sized(7),
    borderRadius: sized(4),
    backgroundColor: colors.leafBright,
  },
  close: {
    paddingTop: space[16],
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
});
