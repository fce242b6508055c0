import { StyleSheet, View } from 'react-native';
import { Quiet } from '@/core/kit/page/Quiet';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { openContent } from '@/shared/content/openContent';
import { PersonLine } from './PersonLine';
import type { ThemePreviewRecord } from './records';
import { useThemeText } from './useThemeText';

/** The shape of a theme while the list loads. */
export const QuietTheme = () => <Quiet style={styles.theme} words={styles.words} lines={3} />;

/** A theme in a list: its title, which opens it, who asks for it, and how the request begins. */
export function ThemePreview({ theme }: { theme: ThemePreviewRecord }) {
  const convert = useThemeText();
  return (
    <View style={styles.theme}>
      <FixedPressable
        onPress={() => openContent('theme', theme)}
        hitSlop={space[12]}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Text look="heading">{convert(theme.title)}</Text>
      </FixedPressable>
      <PersonLine person={theme.poster} />
      <Text look="body" ink="soft">
        {convert(theme.text)}...
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  theme: {
    gap: space[12],
    paddingBottom: space[24],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  words: { gap: space[12] },
  pressed: { opacity: 0.5 },
});
