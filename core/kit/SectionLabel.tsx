import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { sized } from './sized';
import { Text } from './Text';
import { colors } from './theme';

/** Names a part of a page: underlined in the middle on phones, at the left on tablets. */
export const SectionLabel = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.label, style]}>
    <Text role="heading" style={styles.text}>
      {text}
    </Text>
  </View>
);

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  label: isPhone
    ? {
        alignSelf: 'center',
        paddingBottom: sized(4),
        borderBottomWidth: sized(1.4),
        borderColor: colors.leaf,
      }
    : { alignSelf: 'stretch' },
  text: {
    fontSize: sized(isPhone ? 15.5 : 19),
    lineHeight: sized(isPhone ? 22 : 27),
    fontWeight: 'bold',
    color: colors.ink,
  },
});
