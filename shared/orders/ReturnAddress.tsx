import { StyleSheet, View } from 'react-native';
import { clipboard } from '@/core/device/clipboard';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { readableInk } from '@/core/kit/readableInk';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { returnTexts } from './texts';

/** Colour of all words about after-sales. */
export const afterSaleInk = { color: readableInk(given('#c45c26'), colors.brassMist) };

/** The address to which the buyer returns goods. */
export function ReturnAddress({ address }: { address: string }) {
  const { title, ok, ...t } = useTexts(returnTexts);
  async function copy() {
    await clipboard.write(address);
    await showAlert({ title, message: t.copied, buttons: [ok] });
  }
  return (
    <View style={styles.box}>
      <Text look="note" selectable style={afterSaleInk}>
        {t.address}
        {address}
      </Text>
      <Button isSmall icon="copy" label={t.copy} onPress={() => void copy()} style={styles.copy} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: space[12],
    padding: space[12],
    borderRadius: corners.small,
    backgroundColor: colors.brassMist,
  },
  copy: { alignSelf: 'flex-end' },
});
