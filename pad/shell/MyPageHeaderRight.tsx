import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/core/kit/Icon';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { topBarTexts } from './texts';

/** Leads to the settings from where nobody is signed in. */
export function MyPageHeaderRight({ style }: { style?: StyleProp<ViewStyle> }) {
  const { settings } = useTexts(topBarTexts);
  return (
    <Pressable
      role="button"
      aria-label={settings}
      onPress={() => openRoute('Settings')}
      style={[{ paddingHorizontal: 15, paddingVertical: 10 }, style]}
    >
      <Icon name="settings" size={24} />
    </Pressable>
  );
}
