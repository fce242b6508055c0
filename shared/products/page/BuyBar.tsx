import { StyleSheet } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Icon } from '@/core/kit/Icon';
import { FootBar } from '@/core/kit/page/FootBar';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space, TOUCH } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import { NotSold } from '@/shared/payments/NotSold';
import type { ProductRecord } from '../records';
import { buyButton } from '../rules';
import { pageTexts } from '../texts';
import type { ProductModel } from '../useProduct';

interface BuyBarProps {
  product: ProductRecord;
  model: ProductModel;
}

/** The bar above the player: the cart, and the buttons to put the product into it or buy it now. */
export function BuyBar({ product, model: { item, openCart, addToCart, buy } }: BuyBarProps) {
  const t = useTexts(pageTexts);
  const { canBuy, label } = buyButton(product, item, useLanguage());
  return (
    <FootBar>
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
      {canBuy ? (
        <Button kind="main" label={label} onPress={buy} style={styles.button} />
      ) : (
        <NotSold reason={label} look="note" style={styles.reason} />
      )}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  cart: {
    minWidth: sized(TOUCH),
    minHeight: sized(TOUCH),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  button: { flex: 1, paddingHorizontal: space[8] },
  // Wider than a button, as a whole sentence may stand here.
  reason: {
    flex: 1.7,
    marginVertical: space[4],
    paddingVertical: 0,
    paddingHorizontal: space[12],
  },
});
