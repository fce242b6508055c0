import { StyleSheet } from 'react-native';
import { Card } from './Card';
import { given } from './given';
import { Icon } from './Icon';
import { ReloadableImage } from './ReloadableImage';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, space } from './theme';

interface LinkCardProps {
  picture: string;
  title: string;
  onPress: () => void;
}

/** A card that leads from one piece of content to another, such as a film's soundtrack. */
export const LinkCard = ({ picture, title, onPress }: LinkCardProps) => (
  <Card onPress={onPress} style={styles.card}>
    <ReloadableImage source={picture} style={styles.picture} />
    <Text look="body" numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
  </Card>
);

const size = sized(given(54));

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space[12], padding: space[12] },
  picture: {
    width: size,
    height: size,
    borderRadius: corners.small,
    backgroundColor: colors.mist,
  },
  title: { flex: 1 },
});
