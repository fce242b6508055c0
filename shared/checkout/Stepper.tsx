import { StyleSheet, View } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, TOUCH } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';
import { changedQuantity } from '@/shared/products/checkoutDetail';

const texts = {
  less: ['减少', '減少', 'Less'],
  more: ['增加', '增加', 'More'],
} satisfies Texts;

interface StepperProps {
  /** Name of the goods, for screen readers. */
  name: string;
  quantity: number;
  onChange: (by: 1 | -1) => void;
}

/** Buttons for one piece less or more. */
export function Stepper({ name, quantity, onChange }: StepperProps) {
  const t = useTexts(texts);
  const step = (by: 1 | -1) => {
    const canChange = changedQuantity(quantity, by) !== undefined;
    return (
      <Pressable
        role="button"
        aria-label={`${by > 0 ? t.more : t.less} ${name}`}
        disabled={!canChange}
        hitSlop={(TOUCH - SIZE) / 2}
        onPress={() => onChange(by)}
        style={({ pressed }) => [styles.step, (pressed || !canChange) && styles.faint]}
      >
        <Icon name={by > 0 ? 'plus' : 'minus'} size={sized(15)} />
      </Pressable>
    );
  };
  return (
    <View style={styles.stepper}>
      {step(-1)}
      <Text look="body" style={styles.quantity}>
        {quantity}
      </Text>
      {step(1)}
    </View>
  );
}

const SIZE = 32;

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
  },
  step: { width: sized(SIZE), height: sized(SIZE), alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.35 },
  quantity: { minWidth: sized(26), textAlign: 'center' },
});
