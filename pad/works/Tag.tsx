import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { PlainText } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';

/** A card's label with the kind of works. */
export const Tag = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <PlainText look="caption" ink="soft" style={[styles.tag, style]}>
    {text}
  </PlainText>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: space[8],
    paddingVertical: space[4],
    borderRadius: corners.pill,
    backgroundColor: colors.mist,
    overflow: 'hidden',
  },
});
