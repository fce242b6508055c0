import { StyleSheet } from 'react-native';
import { given } from '@/core/kit/given';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';

/** Says over a video's cover that there is nothing to play. */
export const Unavailable = () => (
  <Text look="body" ink="white" style={styles.words}>
    {useTexts(playerTexts).unavailable}
  </Text>
);

const styles = StyleSheet.create({
  words: given({
    paddingVertical: space[8],
    paddingHorizontal: space[16],
    borderRadius: corners.card,
    backgroundColor: 'rgba(0,0,0,0.55)',
    overflow: 'hidden',
  }),
});
