import { StyleSheet, View } from 'react-native';
import { support } from '@/core/device/settings/support';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { supportTexts } from './texts';

/** People who help with the app. */
export default function CustomerService() {
  const t = useTexts(supportTexts);
  const language = useLanguage();
  return (
    <Page style={styles.page}>
      <Text look="reading" style={styles.introduction}>
        {t.introduction}
      </Text>
      {support.map(({ names, ...ways }) => (
        <Card key={ways.email} style={styles.contact}>
          <Text role="heading" style={styles.name}>
            {textsFor({ names }, language).names}
          </Text>
          <View>
            {(['wechat', 'qq', 'email'] as const).map((way) => (
              <Text key={way} look="reading" selectable>
                {t[way]}
                {ways[way]}
              </Text>
            ))}
          </View>
        </Card>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[16] },
  introduction: { fontWeight: 'bold' },
  contact: { gap: space[8] },
  name: given({ fontSize: 19, fontWeight: 'bold' }),
});
