import { StyleSheet } from 'react-native';
import { Text } from '@/core/kit/Text';

/** There is more than what is shown. */
export const More = () => (
  <Text look="body" ink="faint" aria-hidden style={styles.more}>
    ......
  </Text>
);

const styles = StyleSheet.create({ more: { textAlign: 'center' } });
