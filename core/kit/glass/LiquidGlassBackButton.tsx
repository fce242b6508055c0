import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTexts, type Texts } from '@/core/state/language';

import { Icon } from '../Icon';
import { LiquidGlassSurface } from './LiquidGlassSurface';
import { LIQUID_GLASS_TAB_BAR_V_PADDING } from './tabBarRules';

type LiquidGlassBackButtonProps = {
  onPress: () => void;
  topInset: number;
  style?: StyleProp<ViewStyle>;
  zIndex?: number;
  pointerEvents?: ViewStyle['pointerEvents'];
};

const texts = { back: ['返回', '返回', 'Back'] } satisfies Texts;

/** The glass back button that floats over a tablet's immersive page. */
export function LiquidGlassBackButton({
  onPress,
  topInset,
  style,
  zIndex = 10,
  pointerEvents = 'box-none',
}: LiquidGlassBackButtonProps) {
  const top = topInset + LIQUID_GLASS_TAB_BAR_V_PADDING;
  const { back } = useTexts(texts);
  return (
    <View style={[styles.place, { top, zIndex, pointerEvents }, style]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20 },
  button: { width: 44, height: 36, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.75 },
});
