import { StyleSheet } from 'react-native';

import { useTexts, type Texts } from '@/core/state/language';

import { Fading } from '../Fading';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { corners } from '../theme';
import { LiquidGlassSurface } from './LiquidGlassSurface';
import { LIQUID_GLASS_TAB_BAR_V_PADDING } from './tabBarRules';

type LiquidGlassBackButtonProps = {
  onPress: () => void;
  topInset: number;
  opacity: number;
};

const texts = { back: ['返回', '返回', 'Back'] } satisfies Texts;

/** The glass back button that floats over a tablet's immersive page. */
export function LiquidGlassBackButton({ onPress, topInset, opacity }: LiquidGlassBackButtonProps) {
  const top = topInset + LIQUID_GLASS_TAB_BAR_V_PADDING;
  const { back } = useTexts(texts);
  return (
    <Fading opacity={opacity} style={[styles.place, { top }]}>
      <LiquidGlassSurface>
        <Pressable
          role="button"
          aria-label={back}
          onPress={onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Icon name="back" size={24} strokeWidth={2.2} />
        </Pressable>
      </LiquidGlassSurface>
    </Fading>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, zIndex: 10 },
  button: {
    width: 44,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    // The glass cuts off what lies beyond its edge.
    borderRadius: corners.pill,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.75 },
});
