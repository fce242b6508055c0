import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/core/kit/Icon';
import { scale } from '@/core/kit/scale';
import { openRoute } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  settings: ['设置', '設定', 'Settings'],
  skins: ['App主题', 'App主題', 'App Themes'],
} satisfies Texts;

interface ButtonProps {
  icon: IconName;
  label: string;
  route: string;
  style?: StyleProp<ViewStyle>;
}

function HeaderButton({ icon, label, route, style }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => openRoute(route)}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon name={icon} size={scale(24)} />
    </Pressable>
  );
}

/** Leads to the settings, also from the sign-in page of a listener without an account. */
export function MyPageHeaderRight({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <HeaderButton icon="settings" label={useTexts(texts).settings} route="Settings" style={style} />
  );
}

export function MyPageHeaderLeft() {
  return <HeaderButton icon="sparkles" label={useTexts(texts).skins} route="AppThemes" />;
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: scale(15), paddingVertical: scale(10) },
  pressed: { opacity: 0.5 },
});
