import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Waiting } from '@/core/kit/page/states';
import { PageLoading } from '@/core/kit/PageLoading';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { Unfolding } from '@/core/kit/Unfolding';
import type { LoadedList } from '@/core/loading';
import { useTexts } from '@/core/state/language';
import { useShowTop } from './scroll';
import { texts } from './texts';

interface PaneProps<Item> {
  /** Texts: the title, the button that unfolds the list, and the one shown after a failure. */
  words: { title: string; unfold: string; failed: string };
  load: LoadedList<Item>;
  /** How many items show while the list is folded. */
  preview: number;
  children: (items: Item[]) => ReactNode;
  /** Shown in place of an empty list. */
  empty?: ReactNode;
  /** The shapes of the preview, which stand in its place while it loads. */
  quiet?: ReactNode;
  onPlayAll?: () => void;
  /** Opens a page with the whole list. */
  onOpen?: () => void;
  /**
   * Height of the preview when the list has enough items to fill it. The pane takes as much room
   * until they are there, so that nothing below it moves; a tablet's cards always do.
   */
  previewHeight?: number;
}

/**
 * One of the listener's lists on the My page: a few items at first, and the rest in the same place.
 */
export function Pane<Item>({
  words,
  load,
  preview,
  children,
  empty,
  quiet,
  onPlayAll,
  onOpen,
  previewHeight,
}: PaneProps<Item>) {
  const t = useTexts(texts);
  const [isOpen, setOpen] = useState(false);
  const view = useRef<ViewInstance>(null);
  const showTop = useShowTop();
  const { items, status, more, total } = load;
  const isLong = items.length > preview;
  const isEmpty = status === 'loaded' && items.length === 0;
  const keepsRoom = previewHeight !== undefined && !isOpen && (!isPhone || items.length === 0);
  const room = keepsRoom ? previewHeight + (isLong ? 0 : FOOT + space[12]) : undefined;

  function fold() {
    showTop(view.current);
    setOpen(false);
  }

  return (
    <View ref={view} style={styles.pane}>
      <View style={styles.top}>
        <Title text={words.title} onOpen={onOpen} />
        {load.isRefreshing && !load.isOutdated && <PageLoading label="…" />}
        {onPlayAll && (
          <Button
            isSmall
            kind="quiet"
            icon="play"
            label={t.playAll}
            hint={words.title}
            isDisabled={isEmpty}
            onPress={onPlayAll}
          />
        )}
      </View>
      <View style={[styles.body, { minHeight: room }]}>
        {(status === 'failed' || load.isOutdated) && (
          <View style={items.length === 0 && styles.middle}>
            <Button
              isSmall
              icon="refresh"
              label={words.failed}
              isBusy={load.isRefreshing}
              onPress={() => void load.refresh()}
            />
          </View>
        )}
        {status === 'loading' && (
          <>
            {quiet && <View aria-hidden>{quiet}</View>}
            <View style={quiet ? StyleSheet.absoluteFill : styles.middle}>
              <Waiting />
            </View>
          </>
        )}
        {isEmpty && <View style={styles.middle}>{empty}</View>}
        {items.length > 0 && (
          <Unfolding isOpen={isOpen}>
            {(isWhole) => children(isWhole ? items : items.slice(0, preview))}
          </Unfolding>
        )}
      </View>
      {isLong && (
        <View style={styles.foot}>
          {isOpen && more !== 'none' && (
            <Button
              isSmall
              label={t.loadMore}
              isBusy={more === 'loading'}
              onPress={load.loadMore}
              style={styles.button}
            />
          )}
          <Button
            isSmall
            icon={isOpen ? 'up' : 'down'}
            label={isOpen ? t.fold : words.unfold.replace('{count}', String(total))}
            isDisabled={more === 'loading'}
            onPress={isOpen ? fold : () => setOpen(true)}
            style={styles.button}
          />
        </View>
      )}
    </View>
  );
}

function Title({ text, onOpen }: { text: string; onOpen?: () => void }) {
  const title = (
    <Text look="heading" role="heading" numberOfLines={1} style={styles.title}>
      {text}
    </Text>
  );
  if (!onOpen) return <View style={styles.heading}>{title}</View>;
  return (
    <Pressable
      role="button"
      onPress={onOpen}
      hitSlop={space[12]}
      style={({ pressed }) => [styles.heading, pressed && styles.pressed]}
    >
      {title}
      <Icon name="forward" size={sized(18)} color={colors.inkFaint} style={styles.arrow} />
    </Pressable>
  );
}

const isPhone = info.layout === 'phone';

/** Height of the area with the buttons that unfold and fold a list. */
const FOOT = given(isPhone ? sized(32) : 50);

const styles = StyleSheet.create({
  pane: isPhone ? { gap: space[12] } : { ...levels.card, gap: space[12], padding: space[16] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space[4] },
  title: { flexShrink: 1 },
  /** Takes less room than its box, as the drawing is narrower and small tablets need the room. */
  arrow: { marginHorizontal: -space[4] },
  pressed: { opacity: 0.6 },
  body: { gap: space[12] },
  middle: {
    flexGrow: 1,
    minHeight: sized(140),
    alignItems: 'center',
    justifyContent: 'center',
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space[12], height: FOOT },
  button: { flex: 1 },
});
