import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { hasExpress, type Express } from './records';

interface ExpressRowProps {
  express: Express;
  /** Asks for an address while there is none. */
  placeholder: string;
  onPress: () => void;
}

/** Shows where something goes, and leads to the address book. */
export const ExpressRow = ({ express, placeholder, onPress }: ExpressRowProps) => (
  <Card onPress={onPress} style={styles.card}>
    <Icon name="location" size={sized(20)} color={colors.leafInk} />
    {hasExpress(express) ? (
      <View style={styles.words}>
        <View style={styles.who}>
          <Text look="body" style={styles.receiver}>
            {express.receiver}
          </Text>
          <Text look="body" ink="faint">
            {express.phone}
          </Text>
        </View>
        <Text look="note" ink="soft">
          {express.address}
        </Text>
      </View>
    ) : (
      <Text look="body" ink="faint" style={styles.words}>
        {placeholder}
      </Text>
    )}
    <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  words: { flex: 1, gap: space[4] },
  who: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space[12] },
  receiver: { fontWeight: 'bold' },
});
