import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import type { Person } from './records';

/** A small portrait with the name beside it. */
export const PersonLine = ({ person }: { person: Person }) => (
  <View style={styles.line}>
    <ReloadableImage source={person.photo} style={styles.photo} />
    <Text look="note" ink="soft" numberOfLines={1} style={styles.name}>
      {person.nickname}
    </Text>
  </View>
);

const photo = sized(given(26));

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  photo: { width: photo, height: photo, borderRadius: photo / 2, backgroundColor: colors.mist },
  name: { flexShrink: 1 },
});
