import { StyleSheet } from 'react-native';
import { Text } from '@/core/kit/Text';

/** An ellipsis that says that there is more than what is shown. */
export const More = () => (
  <Text look="body" ink="faint" aria-hidden style={styles.more}>
    ......
  </Text>
);

/** Stands in a section's place while it has nothing to show. */
export const Nothing = ({ text }: { text: string }) => (
  <Text look="body" ink="faint">
    {text}
  </Text>
);

const styles = StyleSheet.create({ more: { textAlign: 'center' } });
