import { StyleSheet } from 'react-native';
import { Button } from '@/core/kit/Button';
import { CheckBox } from '@/core/kit/CheckBox';
import { FootBar } from '@/core/kit/page/FootBar';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { yuanText } from '@/shared/payments/money';
import { texts } from './texts';
import type { CartModel } from './useCart';

interface CartBarProps {
  cart: CartModel;
  isManaging: boolean;
  onManage: () => void;
}

export function CartBar({ cart, isManaging, onManage }: CartBarProps) {
  const t = useTexts(texts);
  return (
    <FootBar>
      {!isManaging && (
        <Pressable
          role="checkbox"
          aria-checked={cart.isAllTicked}
          onPress={cart.toggleAll}
          style={styles.all}
        >
          <CheckBox
            value={cart.isAllTicked}
            size={sized(20)}
            selectedBackgroundColor={colors.brass}
          />
          <Text look="note">{t.selectAll}</Text>
        </Pressable>
      )}
      <Pressable role="button" onPress={onManage} hitSlop={space[4]} style={styles.manage}>
        <Text look="note" ink="leaf">
          {isManaging ? t.cancel : t.manage}
        </Text>
      </Pressable>
      <Text look="note" ink="soft" style={styles.total}>
        {t.total}
        <Text look="heading" ink="brass">
          {yuanText(cart.total)}
        </Text>
      </Text>
      <Button
        kind="main"
        label={t.checkout}
        onPress={cart.goToPayCheckout}
        style={[styles.button, isManaging && styles.dimmed]}
      />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    minHeight: sized(TOUCH),
  },
  manage: { minHeight: sized(TOUCH), justifyContent: 'center' },
  total: { flex: 1, textAlign: 'right' },
  button: { paddingHorizontal: space[16] },
  dimmed: { opacity: 0.8 },
});
