import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Form } from '@/core/kit/form/Form';
import { showAlert } from '@/core/kit/overlay';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { useTexts } from '@/core/state/language';
import { AgreementRow } from '../AgreementRow';
import { CredentialFields, noCredentials } from '../CredentialFields';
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
  const [credentials, setCredentials] = useState(noCredentials);

  async function submit() {
    if (!agreement.check()) return;
    const { username_or_email: account, password } = credentials;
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
      <CredentialFields value={credentials} onChange={setCredentials} labels={t} action={forgot} />
      <AgreementRow agreement={agreement} />
      <SubmitButton label={t.signIn} isBusy={isBusy} />
      <LinkButton label={t.signUp} onPress={toSignUp} />
    </Form>
  );
}

const styles = StyleSheet.create({ title: { alignSelf: 'center' } });
