import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IconButton } from '@/core/kit/IconButton';
import { sized } from '@/core/kit/sized';
import { openRoute } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = { settings: ['设置', '設定', 'Settings'] } satisfies Texts;

/** Leads to the settings, also from the sign-in page of a listener without an account. */
export const MyPageHeaderRight = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <IconButton
    icon="settings"
    label={useTexts(texts).settings}
    onPress={() => openRoute('Settings')}
    style={[styles.button, style]}
  />
);

const styles = StyleSheet.create({
  button: { paddingHorizontal: sized(15), paddingVertical: sized(10) },
});
