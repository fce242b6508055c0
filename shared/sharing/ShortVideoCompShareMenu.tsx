import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Backdrop } from '@/core/kit/Backdrop';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, levels, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { shownEpisode, type SharedSeries } from './episodes';
import { Menu } from './Menu';
import { contentTarget } from './share';
import { texts } from './texts';
import { useBriefShareEntries } from './useShareEntries';

interface ShortVideoCompShareMenuProps {
  shortVideoComp: SharedSeries | undefined;
  /** Index of the episode that is being watched. */
  shortVideoIndex?: number;
  /** Distance of the menu's button from the right edge. */
  menuRight?: number;
  /** Height of the bars that lie over the foot of the page. */
  barsHeight?: number;
  onClose: () => void;
}

const GAP = sized(5);

/** A dark menu over the film. It lies within the film's page, so that it turns with it. */
export default function ShortVideoCompShareMenu({
  shortVideoComp,
  shortVideoIndex,
  menuRight = 0,
  barsHeight = 0,
  onClose,
}: ShortVideoCompShareMenuProps) {
  const words = useTexts(texts);
  const { width: windowWidth } = useWindowDimensions();
  const bottom = Math.max(useBottomInset() + sized(62), barsHeight + space[12]);
  const target = contentTarget('shortVideo', shownEpisode(shortVideoComp, shortVideoIndex));
  const entries = useBriefShareEntries({ target, onClose });
  if (!entries) return null;

  const width = Math.min(windowWidth - sized(20), sized(302));
  const inner = width - sized(16);
  const count = entries.length - 1;
  const isAlone = count === 0;
  // The apps fill the first row, so that the button to copy the link comes below them.
  const cellWidth = isAlone
    ? Math.min(sized(108), inner)
    : Math.floor((inner - GAP * (count - 1)) / count);
  return (
    <Backdrop
      color={paint.shade}
      label={words.share}
      onTouchOutside={onClose}
      onBack={onClose}
      style={styles.page}
    >
      <Motion
        from={{ opacity: 0, y: sized(12) }}
        to={{}}
        ms={180}
        style={[styles.card, { width, bottom, right: Math.max(0, menuRight - sized(7)) }]}
      >
        <Text look="caption" ink="onNightSoft" role="heading" style={styles.title}>
          {words.share}
        </Text>
        <Menu
          entries={entries}
          label={words.share}
          style={styles.cells}
          entryStyle={[styles.cell, { width: cellWidth }]}
        >
          {({ name, picture, label }) => (
            <>
              <View style={[styles.ring, isAlone && styles.largeRing]}>
                <Image source={picture} style={styles.picture} />
              </View>
              <Text numberOfLines={2} style={[styles.label, name === 'copy' && styles.copyLabel]}>
                {label}
              </Text>
            </>
          )}
        </Menu>
      </Motion>
    </Backdrop>
  );
}

const paint = given({
  shade: 'rgba(0,0,0,0.5)',
  card: 'rgba(24,28,26,0.94)',
  ring: 'rgba(255,255,255,0.92)',
});

const styles = StyleSheet.create({
  page: { zIndex: 3 },
  card: {
    position: 'absolute',
    borderRadius: sized(14),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.nightLine,
    ...levels.floating,
    backgroundColor: paint.card,
  },
  title: {
    paddingVertical: space[12],
    fontWeight: '600',
    textAlign: 'center',
  },
  cells: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GAP,
    rowGap: sized(7),
    paddingHorizontal: sized(8),
    paddingBottom: sized(10),
  },
  cell: { alignItems: 'center' },
  ring: {
    width: sized(46),
    height: sized(46),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sized(13),
    backgroundColor: paint.ring,
  },
  largeRing: { width: sized(48), height: sized(48) },
  picture: { width: sized(26), height: sized(26) },
  label: {
    minHeight: sized(24),
    marginTop: sized(4),
    ...given({ fontSize: sized(10), lineHeight: sized(12) }),
    color: colors.onNight,
    textAlign: 'center',
  },
  copyLabel: given({ minHeight: sized(26), fontSize: sized(11), lineHeight: sized(14) }),
});
