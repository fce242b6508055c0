import { type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { colors } from '@/core/kit/theme';
import { TouchableOpacity } from '@/core/kit/touchables';
import { useAppState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';
import { toggleRepeat } from './play';

const texts = {
  all: ['列表循环', '列表循環', 'Repeating the list'],
  one: ['单曲循环', '單曲循環', 'Repeating one track'],
} satisfies Texts;

interface RepeatButtonProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows what is repeated, the list or one track, and changes to the other. */
export function RepeatButton({ size, style }: RepeatButtonProps) {
  const t = useTexts(texts);
  const repeatsTrack = useAppState((state) => state.play_mode === 1);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={repeatsTrack ? t.one : t.all}
      isSwitch
      onPress={toggleRepeat}
      style={style}
    >
      <Icon name={repeatsTrack ? 'repeatOne' : 'repeat'} size={size} color={colors.inkSoft} />
    </TouchableOpacity>
  );
}
