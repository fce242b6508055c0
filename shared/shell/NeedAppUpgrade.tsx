import { StyleSheet } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Page } from '@/core/kit/page/Page';
import { StatePicture } from '@/core/kit/StatePicture';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';

const texts = {
  message: [
    '请升级到最新版本的 App 才能体验此内容',
    '請升級到最新版本的 App 才能體驗此內容',
    'Please upgrade to the latest version of the app to experience this content',
  ],
  close: ['我知道了', '我知道了', 'Got it'],
} satisfies Texts;

/** Stands in for content that this version can't open. */
export default function NeedAppUpgrade() {
  const words = useTexts(texts);
  return (
    <Page width="form" style={styles.page}>
      <StatePicture name="empty" />
      <Text look="body" style={styles.message}>
        {words.message}
      </Text>
      <Button kind="main" label={words.close} onPress={back} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: space[24] },
  message: { textAlign: 'center' },
});
