/*
 * Draws a static, centred notice of two lines; the text is a string in braces because plain JSX
 * text would turn a line break into a space.
 */
import { StyleSheet } from 'react-native';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';

/** A notice that exists only in simplified Chinese. */
const MyCreation = () => (
  <Page style={styles.page}>
    <Text look="body" ink="faint" style={styles.text}>
      {'该功能正在研发中\n敬请期待 ^_^'}
    </Text>
  </Page>
);

export default MyCreation;

const styles = StyleSheet.create({
  page: { paddingTop: space[40] },
  text: { textAlign: 'center' },
});
