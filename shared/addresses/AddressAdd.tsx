import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { CAPSULE_CHECK_COLOR } from '@/core/kit/capsuleForm';
import { CheckBox } from '@/core/kit/CheckBox';
import { FormPage } from '@/core/kit/form/FormPage';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { AddressForm } from './AddressForm';
import { formWidth } from './formWidth';
import { addAddress } from './requests';
import { formTexts } from './texts';

const empty = { full_name: '', phone: '', detail: '' };

export default function AddressAdd() {
  const [isDefault, setDefault] = useState(false);
  const t = useTexts(formTexts);
  const toggle = () => setDefault(!isDefault);
  return (
    <FormPage width={formWidth}>
      <AddressForm
        first={empty}
        savingText={t.addAddress}
        confirmText={t.confirmAdd}
        save={(entries) => addAddress(entries, isDefault)}
      >
        <Pressable
          role="checkbox"
          aria-checked={isDefault}
          onPress={toggle}
          hitSlop={12}
          style={styles.choice}
        >
          <CheckBox
            value={isDefault}
            size={info.os === 'ios' ? 16 : 15}
            selectedBackgroundColor={CAPSULE_CHECK_COLOR}
          />
          <Text look="body" style={styles.label}>
            {t.makeDefault}
          </Text>
        </Pressable>
      </AddressForm>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space[8],
    paddingHorizontal: space[16],
    paddingVertical: space[4],
  },
  label: { fontWeight: '600' },
});
