import { StyleSheet, View } from 'react-native';
import { TopFade } from '@/core/frame/TopFade';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useStatusBar } from '@/shared/products/page/useStatusBar';
import type { ProductRecord } from '@/shared/products/records';
import { pageTexts } from '@/shared/products/texts';

/**
 * The back button, with a band that keeps the scrolling page apart from the system's clock and
 * signs.
 */
export function FloatingBack({ product }: { product: ProductRecord | undefined }) {
  const headerOpacity = useStatusBar(product);
  const top = useTopInset();
  const t = useTexts(pageTexts);
  const isOnDark = product?.status_bar_color_mode === 1;
  return (
    <>
      <TopFade wordsFrom={wordsFrom} />
      <View style={[styles.band, { height: top, opacity: headerOpacity }]} />
      {isOnDark &&
        shadow.widths.map((width) => (
          <Icon
            key={width}
            name="back"
            size={arrow}
            color={shadow.color}
            strokeWidth={width}
            style={[styles.shadow, { top: top + space[8] + inset }]}
          />
        ))}
      <IconButton
        icon="back"
        label={t.back}
        color={isOnDark ? colors.paper : undefined}
        strokeWidth={isOnDark ? 2 : undefined}
        onPress={back}
        style={[styles.back, !isOnDark && levels.floating, { top: top + space[8] }]}
      />
    </>
  );
}

/** The pages of products and of the Tolvane begin with a picture. */
const wordsFrom = partOfWidth(0.8);

const arrow = sized(24);
const inset = (TOUCH - arrow) / 2;

/**
 * Keeps the light arrow readable when the page has scrolled on to something bright. It consists of
 * ever wider arrows, as not all phones can blur one.
 */
const shadow = given({ color: 'rgba(21,28,24,0.25)', widths: [8, 6, 4] });

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.page,
    pointerEvents: 'none',
  },
  shadow: { position: 'absolute', left: space[12] + inset },
  back: {
    position: 'absolute',
    left: space[12],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
  },
});
