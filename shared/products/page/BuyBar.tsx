import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Icon } from '@/core/kit/Icon';
import { useAboveMiniPlayerOffset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import type { ProductRecord } from '../records';
import { buyButton } from '../rules';
import { pageTexts } from '../texts';
import type { ProductModel } from '../useProduct';

export const BUY_BAR_HEIGHT = sized(60);

interface BuyBarProps {
  product: ProductRecord;
  model: ProductModel;
}

/** Stays above the player: the cart, and the two ways to buy. */
export function BuyBar({ product, model: { item, openCart, addToCart, buy } }: BuyBarProps) {
  const t = useTexts(pageTexts);
  const bottom = useAboveMiniPlayerOffset();
  const { canBuy, label } = buyButton(product, item, useLanguage());
  return (
    <View style={[styles.bar, { bottom }]}>
      <View style={styles.column}>
        <Pressable
          role="button"
          onPress={openCart}
          style={({ pressed }) => [styles.cart, pressed && styles.pressed]}
        >
          <Icon name="cart" size={sized(21)} />
          <Text look="caption" ink="soft">
            {t.cart}
          </Text>
        </Pressable>
        <Button label={t.add} onPress={addToCart} style={styles.button} />
        <Button
          kind="main"
          label={label}
          isDisabled={!canBuy}
          onPress={buy}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BUY_BAR_HEIGHT,
    justifyContent: 'center',
    backgroundColor: colors.paper,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  column: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    width: '100%',
    maxWidth: 680 + 2 * space.edge,
    alignSelf: 'center',
    paddingHorizontal: space.edge,
  },
  cart: {
    minWidth: sized(TOUCH),
    minHeight: sized(TOUCH),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: space[4],
  },
  pressed: { opacity: 0.6 },
  button: { flex: 1, paddingHorizontal: space[8] },
});
