import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAct, whileLoading } from '@/core/acting';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { showAlert } from '@/core/kit/overlay';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import type { AddressEntries, addAddress } from './requests';
import { formTexts } from './texts';

interface AddressFormProps {
  first: AddressEntries;
  /** Text that covers the app while the address is being saved. */
  savingText: string;
  confirmText: string;
  save: (entries: AddressEntries) => ReturnType<typeof addAddress>;
  /** Shown between the fields and the button. */
  children?: ReactNode;
}

/** The fields of an address. The server judges what is typed. */
export function AddressForm({ first, savingText, confirmText, save, children }: AddressFormProps) {
  const [entries, setEntries] = useState(first);
  const t = useTexts(formTexts);
  const { run } = useAct();
  const { close } = useOwnPage();

  const entry = (name: keyof AddressEntries) => ({
    name,
    value: entries[name],
    onChangeText: (text: string) => setEntries((before) => ({ ...before, [name]: text })),
  });

  async function submit() {
    const outcome = await run(() => whileLoading(savingText, () => save(entries)));
    if (outcome === undefined) return;
    if (outcome === 'saved') close();
    else if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown')
      void showAlert({ message: t.unknownError });
    else void showAlert({ message: t[outcome] });
  }

  return (
    <Form onSubmit={() => void submit()}>
      <Field {...entry('full_name')} kind="fullName" label={t.name} />
      <Field {...entry('phone')} kind="phone" label={t.phone} />
      <Text look="note" ink="faint" style={styles.tip}>
        {t.phoneTip}
      </Text>
      <Field {...entry('detail')} kind="address" label={t.address} />
      {children}
      <SubmitButton label={confirmText} />
    </Form>
  );
}

const styles = StyleSheet.create({
  tip: { marginHorizontal: space[16], marginBottom: space[12] },
});
