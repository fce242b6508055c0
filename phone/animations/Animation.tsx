import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth } from '@/core/kit/scale';
import { colors, space } from '@/core/kit/theme';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { usePageParams } from '@/core/navigation';
import { AnimationContent } from '@/shared/animations/AnimationContent';
import { useAnimation } from '@/shared/animations/useAnimation';
import { offerMembership } from '@/shared/membership/offerMembership';

export default function Animation() {
  const { id, part_id } = usePageParams('Animation');
  const model = useAnimation(id, part_id);
  const width = Math.min(useWindowDimensions().width, partOfWidth(1));
  useLightStatusBar();
  return (
    <Page load={model.load} style={styles.page}>
      {(animation) => (
        <>
          <View style={styles.above} />
          <AnimationContent
            animation={animation}
            model={model}
            width={width}
            onUnlock={offerMembership}
          />
        </>
      )}
    </Page>
  );
}

const ABOVE = 1000;

const styles = StyleSheet.create({
  page: { gap: space[24], paddingTop: 0 },
  /** Colour above the page, which shows when the page is pulled down. */
  above: {
    position: 'absolute',
    top: -ABOVE,
    left: 0,
    right: 0,
    height: ABOVE,
    backgroundColor: colors.night,
  },
});
