import { StyleSheet, View } from 'react-native';
import { sized } from '@/core/kit/sized';
import { StatePicture } from '@/core/kit/StatePicture';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';

/** In place of the rows of a list that holds nothing. */
export const Empty = ({ text }: { text?: string }) => (
  <View style={styles.place}>
    <StatePicture name="empty" />
    {text && <Text style={styles.text}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: sized(120) },
  text: { fontSize: sized(14), color: colors.inkFaint },
});
