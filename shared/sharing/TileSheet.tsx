/*
 * Draws a menu as wrapping rows of tiles in a sheet at the bottom of a popup. The owner holds the
 * open state: `visible` steers the slide directly, while the popup follows `usePresence`, so the
 * sheet can move out before the popup goes. `Menu` gets the entries and a function that draws the
 * picture and label of an entry. The cancel bar and the popup both report through `onClose`; the
 * sheet stays until the owner changes `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { usePresence } from '@/core/kit/usePresence';
import { useTexts } from '@/core/state/language';
import { Menu, type MenuEntry } from './Menu';
import { texts } from './texts';

/**
 * Shared by the slide and by `usePresence`; with different times the popup could go before the
 * sheet has moved out, or linger after it.
 */
const SLIDE_MS = 240;
const TILE = sized(52);
/**
 * Both the width of a cell and the unit of the grid's width on phones, so the two must change
 * together or the rows wrap elsewhere.
 */
const CELL = sized(70);
const isTablet = info.layout === 'tablet';

interface TileSheetProps {
  visible: boolean;
  entries: readonly MenuEntry[];
  label: string;
  onClose: () => void;
  /** Shown over the menu, such as its toast. */
  children?: ReactNode;
}

/** A menu of tiles that slides up from the bottom, with a bar to cancel it. */
export function TileSheet({ visible, entries, label, onClose, children }: TileSheetProps) {
  const words = useTexts(texts);
  // On phones the grid takes as many whole cells as fit with at least 0.15 of a cell to spare.
  // With cells of 70, a width of 390 gives 5.57 - 0.15, so five columns; 360 gives 5.14 - 0.15, so
  // only four.
  const { width, height } = useWindowDimensions();
  const bottom = useBottomInset();
  const isThere = usePresence(visible, SLIDE_MS);
  // On phones the columns are centred; on tablets they start at the left.
  const grid = isTablet ? styles.fromLeft : { width: CELL * Math.floor(width / CELL - 0.15) };

  return (
    <Popup visible={isThere} onClose={onClose} label={label} style={styles.window}>
      <Motion
        from={{ y: height / 2 }}
        to={{ y: visible ? 0 : height / 2 }}
        ms={SLIDE_MS}
        style={[styles.sheet, { paddingBottom: bottom }]}
      >
        <Menu entries={entries} label={label} style={[styles.grid, grid]} entryStyle={styles.cell}>
          {(entry) => (
            <>
              <View style={styles.tile}>
                <Image source={entry.picture} style={styles.picture} />
              </View>
              <Text look="caption" ink="soft" style={styles.label}>
                {entry.label}
              </Text>
            </>
          )}
        </Menu>
        <Pressable
          role="button"
          onPress={onClose}
          style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
        >
          <Text look="body" style={styles.cancelText}>
            {words.cancel}
          </Text>
        </Pressable>
      </Motion>
      <View style={styles.aboveSheet}>{children}</View>
    </Popup>
  );
}

/**
 * `aboveSheet` lies over the sheet but lets touches through, so a toast there doesn't block the
 * tiles.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', alignItems: 'stretch' },
  sheet: {
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    ...levels.floating,
    backgroundColor: colors.mist,
  },
  aboveSheet: { ...StyleSheet.absoluteFill, bottom: sized(160), pointerEvents: 'none' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    paddingTop: sized(32),
    paddingBottom: sized(8),
  },
  fromLeft: { alignSelf: 'stretch', paddingHorizontal: space.edge },
  cell: { width: CELL, alignItems: 'center', marginBottom: sized(18) },
  pressed: { opacity: 0.5 },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sized(10),
    backgroundColor: colors.paper,
  },
  picture: { width: sized(36), height: sized(36) },
  label: { marginTop: sized(7), textAlign: 'center' },
  cancel: {
    height: sized(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  cancelText: given({ fontSize: sized(17) }),
});
