import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Page } from '@/core/kit/page/Page';
import { Nothing } from '@/core/kit/page/states';
import { Pressable } from '@/core/kit/Pressable';
import { ScreenToast } from '@/core/kit/ScreenToast';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useAnswer, useHandedOver, usePageExtras } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { AddressCard } from './AddressCard';
import type { AddressRecord, ChosenAddress } from './records';
import { bookTexts } from './texts';
import { useAddressBook } from './useAddressBook';

/** What the page that asks for an address can wish for. */
interface Wishes {
  /** Offers "no delivery" as a choice. */
  includeGiveUpItem?: boolean;
  onDeleted?: (address: Pick<AddressRecord, 'address_id'>) => void;
}

/** The address book: to keep in order, or to choose from for the page that asked. */
export default function AddressSelect() {
  const { isChoice } = usePageExtras<{ isChoice: boolean }>();
  const { includeGiveUpItem, onDeleted } = useHandedOver<Wishes>() ?? {};
  const book = useAddressBook(onDeleted);
  const answer = useAnswer<ChosenAddress>();
  const t = useTexts(bookTexts);

  return (
    <View style={styles.screen}>
      <Page load={book.load} canRefresh style={styles.page}>
        {({ objects }) => (
          <>
            {objects.map((address) => {
              const select = () => answer({ ...address, give_up: false });
              const edit = () => book.edit(address);
              return (
                <AddressCard
                  key={address.address_id}
                  address={address}
                  onPress={isChoice ? select : edit}
                  onSelect={isChoice ? select : undefined}
                  onMakeDefault={() => void book.setDefault(address)}
                  onEdit={edit}
                  onDelete={() => void book.remove(address)}
                />
              );
            })}
            {objects.length === 0 && <Nothing text={t.empty} />}
            <Button kind="main" icon="plus" label={t.add} onPress={book.add} style={styles.add} />
            {includeGiveUpItem && (
              <Pressable
                role="button"
                onPress={() => answer({ full_name: '', phone: '', detail: '', give_up: true })}
                style={styles.giveUp}
              >
                <Text look="body" ink="faint" style={styles.link}>
                  {t.giveUp}
                </Text>
              </Pressable>
            )}
          </>
        )}
      </Page>
      <ScreenToast text={book.failure} ms={2500} onClosed={book.forgetFailure} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: space[12] },
  add: { marginTop: space[12] },
  giveUp: { alignSelf: 'center', padding: space[12] },
  link: { textDecorationLine: 'underline' },
});
