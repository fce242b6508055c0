import { StyleSheet, View } from 'react-native';
import { marked } from '@/core/kit/marked';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage } from '@/core/state/language';
import type { PurchasableItemRecord } from '../records';

interface StyleRowProps {
  style: PurchasableItemRecord;
  isChosen: boolean;
  onChoose: () => void;
  /** Text below the style's name. */
  note?: string;
}

/** One of the styles to choose from. */
export const StyleRow = ({ style, isChosen, onChoose, note }: StyleRowProps) => (
  <FixedPressable
    {...marked(isChosen)}
    onPress={onChoose}
    style={({ pressed }) => [styles.row, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    <ReloadableImage source={style.cover} style={styles.cover} />
    <View style={styles.words}>
      <Text look="body" numberOfLines={2} style={isChosen && styles.chosenName}>
        {localized(style, 'short_name', useLanguage())}
      </Text>
      {note !== undefined && (
        <Text look="note" ink="faint">
          {note}
        </Text>
      )}
    </View>
  </FixedPressable>
);

const cover = sized(56);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    padding: space[8],
    marginHorizontal: -space[8],
    borderRadius: corners.card,
  },
  chosen: { backgroundColor: colors.leafMist },
  pressed: { opacity: 0.6 },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  words: { flex: 1, gap: space[4] },
  chosenName: { fontWeight: '600' },
});
