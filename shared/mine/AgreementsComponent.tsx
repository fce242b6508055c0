import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { texts } from './texts';

/** Links to the agreements, at the foot of the My page. */
export function AgreementsComponent() {
  const t = useTexts(texts);
  return (
    <View style={styles.foot}>
      <View style={styles.links}>
        <Link text={t.userAgreement} onPress={() => openRoute('UserAgreement')} />
        <Text look="note" ink="faint">
          {info.layout === 'phone' ? '｜' : '·'}
        </Text>
        <Link text={t.privacyPolicy} onPress={() => openRoute('PrivacyPolicy')} />
      </View>
      <Text look="caption" ink="faint" numberOfLines={1}>
        {t.notice}
      </Text>
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="link" onPress={onPress} hitSlop={space[12]}>
    <Text look="note" ink="soft">
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  foot: { alignItems: 'center', gap: space[8] },
  links: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
});
