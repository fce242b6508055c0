import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { CheckBox } from '@/core/kit/CheckBox';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { Shaking } from './Shaking';
import { agreementTexts } from './texts';
import { useAccountWay } from './useAccountWay';
import type { Agreement } from './useAgreement';

export function AgreementRow({ agreement }: { agreement: Agreement }) {
  const { isAccepted, toggle, reminders } = agreement;
  const t = useTexts(agreementTexts);
  const { open } = useAccountWay();
  return (
    <Shaking times={reminders}>
      {/* Not every device measures a blank at the end of a text. */}
      <View style={[styles.row, t.prefix.endsWith(' ') && styles.apart]}>
        <Pressable
          role="checkbox"
          aria-checked={isAccepted}
          aria-label={`${t.prefix}${t.link}`}
          onPress={toggle}
          hitSlop={5}
          style={styles.choice}
        >
          <CheckBox
            value={isAccepted}
            size={info.os === 'ios' ? 16 : 15}
            selectedBackgroundColor={colors.leafInk}
          />
          <Text look="note" ink="soft" allowFontScaling>
            {t.prefix.trimEnd()}
          </Text>
        </Pressable>
        <Pressable role="button" onPress={() => open('UserAgreement')} hitSlop={5}>
          <Text look="note" ink="leaf" allowFontScaling>
            {t.link}
          </Text>
        </Pressable>
      </View>
    </Shaking>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: sized(6),
  },
  apart: { columnGap: space[4] },
  choice: { flexDirection: 'row', alignItems: 'center', gap: sized(6) },
});
