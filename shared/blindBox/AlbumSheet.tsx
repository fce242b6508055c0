import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Sheet } from '@/core/kit/Sheet';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { boxTexts } from './texts';
import type { BlindBoxModel } from './useBlindBox';

/** All albums that the buyer can choose from. */
export function AlbumSheet({ box }: { box: BlindBoxModel }) {
  const language = useLanguage();
  const t = useTexts(boxTexts);
  return (
    <Sheet
      visible={box.isChoosing}
      onClose={box.closeAlbums}
      title={t.select}
      height={heights[info.layout]}
    >
      {box.load.record?.purchasable_items.map((item) => {
        const isChosen = item === box.album;
        return (
          <FixedPressable
            key={item.purchasable_item_id}
            aria-selected={isChosen}
            onPress={() => box.choose(item)}
            style={({ pressed }) => [
              styles.row,
              isChosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <ReloadableImage source={item.cover} style={styles.cover} />
            <Text look="body" numberOfLines={1} style={[styles.name, isChosen && styles.heavy]}>
              {localized(item, 'short_name', language)}
            </Text>
          </FixedPressable>
        );
      })}
    </Sheet>
  );
}

const heights = given({ phone: '76.8%', tablet: '68%' } as const);
const cover = sized(given(45));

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
  name: { flex: 1 },
  heavy: { fontWeight: '600' },
});
