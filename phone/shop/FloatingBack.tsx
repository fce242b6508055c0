import { StyleSheet, View } from 'react-native';
import { TopFade } from '@/core/frame/TopFade';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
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
  return (
    <>
      <TopFade wordsFrom={wordsFrom} />
      <View style={[styles.band, { height: top, opacity: headerOpacity }]} />
      <IconButton
        icon="back"
        label={t.back}
        onPress={back}
        style={[styles.back, { top: top + space[8] }]}
      />
    </>
  );
}

/** The pages of products and of the Tolvane begin with a picture. */
const wordsFrom = partOfWidth(0.8);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.page,
    pointerEvents: 'none',
  },
  back: {
    ...levels.floating,
    position: 'absolute',
    left: space[12],
    width: TOUCH,
    height: TOUCH,
    borderRadius: corners.pill,
  },
});
