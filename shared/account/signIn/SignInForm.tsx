import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { showAlert } from '@/core/kit/overlay';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { useTexts } from '@/core/state/language';
import { AgreementRow } from '../AgreementRow';
import { signIn } from '../requests';
import { useAccountWay } from '../useAccountWay';
import type { Agreement } from '../useAgreement';
import { texts } from './texts';

interface SignInFormProps {
  agreement: Agreement;
  onSignedIn: () => void;
  toSignUp: () => void;
}

/** Account and password, and the ways to whoever has none. */
export function SignInForm({ agreement, onSignedIn, toSignUp }: SignInFormProps) {
  const t = useTexts(texts);
  const { open } = useAccountWay();
  const { isBusy, run } = useAct();
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');

  async function submit() {
    if (!agreement.check()) return;
    const outcome = await run(() => signIn(account, password), { changesUser: true });
    if (outcome === 'signedIn') onSignedIn();
    else if (outcome) void showAlert({ message: t[outcome] });
  }

  const forgot = (
    <Pressable
      role="button"
      onPress={() => open('ResetPassword')}
      hitSlop={8}
      style={form.sideAction}
    >
      <Text style={form.sideActionText}>{t.forgot}</Text>
    </Pressable>
  );
  return (
    <Form onSubmit={() => void submit()}>
      <Text role="heading" style={[form.title, styles.title]}>
        {t.title}
      </Text>
      <Field
        name="username_or_email"
        kind="account"
        label={t.account}
        value={account}
        onChangeText={setAccount}
      />
      <Field
        name="password"
        kind="password"
        label={t.password}
        value={password}
        onChangeText={setPassword}
        action={forgot}
      />
      <AgreementRow agreement={agreement} />
      <SubmitButton label={t.signIn} isBusy={isBusy} />
      <LinkButton label={t.signUp} onPress={toSignUp} />
    </Form>
  );
}

const styles = StyleSheet.create({ title: { alignSelf: 'center' } });
