import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/core/kit/Icon';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';

interface PillButtonProps {
  icon: IconName | { path: string };
  /** Fills the icon with a colour, such as that of a star that is set. */
  iconFill?: string;
  text: string;
  /** What the page is there for; one on a page. */
  isMain?: boolean;
  isPressed?: boolean;
  onPress: () => void;
}

/** A button among the heads of a content page. */
export function PillButton({ icon, iconFill, text, isMain, isPressed, onPress }: PillButtonProps) {
  const ink = isMain ? 'white' : colors.ink;
  const shape = typeof icon === 'string' ? { name: icon } : icon;
  return (
    <Pressable
      role="button"
      aria-pressed={isPressed}
      onPress={onPress}
      style={({ pressed }) => [styles.button, isMain && styles.main, pressed && styles.down]}
    >
      <Icon {...shape} size={17} color={iconFill ?? ink} filled={isMain || Boolean(iconFill)} />
      <Text style={[styles.text, isMain && styles.mainText]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: colors.paper,
    boxShadow: '0 0 0 0.5px rgba(29,35,30,0.12), 0 2px 8px rgba(29,35,30,0.05)',
  },
  main: {
    paddingLeft: 18,
    paddingRight: 20,
    backgroundColor: colors.leafInk,
    boxShadow: '0 6px 16px rgba(60,116,41,0.26)',
  },
  down: { opacity: 0.7 },
  text: { fontSize: 15, fontWeight: '500', color: colors.ink },
  mainText: { fontWeight: '600', color: 'white' },
});
