import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAct } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { given } from '@/core/kit/given';
import { showAlert } from '@/core/kit/overlay';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { usePageExtras } from '@/core/navigation';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { CodeField } from '@/shared/account/CodeField';
import { faultOfEmail } from '@/shared/account/rules';
import { useMailedCode } from '@/shared/account/useMailedCode';
import {
  askForEmailCode,
  bindEmail,
  checkEmail,
  type EmailKind,
  type Holder,
} from './emailRequests';
import { emailTexts } from './emailTexts';
import { useSaving } from './useSaving';

/** Gives the account an address, which is proved with a mailed code. */
export default function Email() {
  const { kind = 'set' } = usePageExtras<{ kind: EmailKind }>();
  const [email, setEmail] = useState('');
  const [step, setStep] = useState<'address' | 'code' | Holder>('address');
  if (step === 'address')
    return <Address kind={kind} email={email} onChange={setEmail} onChecked={setStep} />;
  if (step === 'code') return <Code kind={kind} email={email} />;
  return (
    <Takeover
      kind={kind}
      email={email}
      holder={step}
      onRewrite={() => setStep('address')}
      onGoOn={() => setStep('code')}
    />
  );
}

interface StepProps {
  kind: EmailKind;
  email: string;
}

interface AddressProps extends StepProps {
  onChange: (email: string) => void;
  onChecked: (next: 'code' | Holder) => void;
}

function Address({ kind, email, onChange, onChecked }: AddressProps) {
  const t = useTexts(emailTexts[kind]);
  const [error, setError] = useState<string>();
  const { isBusy, run } = useAct();

  function faultOf() {
    const isSame = kind === 'reset' && email === getState().my_profile.user.email;
    return faultOfEmail(email) ?? (isSame ? ('sameEmail' as const) : undefined);
  }

  async function check() {
    const fault = faultOf();
    setError(fault && t[fault]);
    if (fault) return;
    const answer = await run(() => checkEmail(email));
    if (!answer) return;
    const { outcome, holder } = answer;
    if (outcome === 'free') onChecked('code');
    else if (outcome === 'held') onChecked(holder);
    else if (outcome === 'emailInputTip' || outcome === 'emailFormatError') setError(t[outcome]);
    else void showAlert({ message: t[outcome] });
  }

  return (
    <FormPage>
      <Form onSubmit={() => void check()}>
        <Field
          name="email"
          kind="email"
          label={t.email}
          value={email}
          // What is being checked stays as it is, so that nothing else passes as checked.
          onChangeText={(typed) => !isBusy && onChange(typed)}
          error={error}
        />
        <SubmitButton label={t.next} isBusy={isBusy} />
        <Text style={form.tip}>{t.tip}</Text>
      </Form>
    </FormPage>
  );
}

interface TakeoverProps extends StepProps {
  holder: Holder;
  onRewrite: () => void;
  onGoOn: () => void;
}

/**
 * Asks what to do when somebody else has the address: the listener can still prove it, and then
 * takes it over.
 */
function Takeover({ kind, email, holder, onRewrite, onGoOn }: TakeoverProps) {
  const t = useTexts(emailTexts[kind]);
  return (
    <FormPage>
      <Form onSubmit={onRewrite}>
        <Text look="heading" role="heading">{`“${email}”`}</Text>
        <Text look="reading" ink="soft" style={styles.explanation}>
          {t.takeover.replace('{nickname}', () => holder.nickname)}
        </Text>
        <View style={styles.holder}>
          <ReloadableImage source={holder.photo} style={styles.photo} />
          <Text look="body">{holder.nickname}</Text>
        </View>
        <SubmitButton label={t.rewrite} />
        <LinkButton label={t.goOn} onPress={onGoOn} />
      </Form>
    </FormPage>
  );
}

function Code({ kind, email }: StepProps) {
  const t = useTexts(emailTexts[kind]);
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const mailedCode = useMailedCode(askForEmailCode(kind));
  const { isBusy, submit } = useSaving(
    () => bindEmail(kind, email, code),
    (outcome) => ({ message: t[outcome] }),
  );

  async function ask() {
    if (mailedCode.isWaiting) return;
    const answer = await mailedCode.askFor(email);
    if (!answer || answer.outcome === 'sent') return;
    const message = t[answer.outcome].replace('{seconds}', String(answer.seconds));
    void showAlert({ message });
  }

  function send() {
    setError(code === '' ? t.code : undefined);
    if (code !== '') void submit();
  }

  return (
    <FormPage>
      <Form onSubmit={send}>
        <CodeField
          label={t.code}
          value={code}
          onChangeText={setCode}
          error={error}
          buttonLabel={t.getCode}
          onAsk={() => void ask()}
          isBusy={mailedCode.isBusy}
          secondsLeft={mailedCode.secondsLeft}
        />
        <SubmitButton label={t.submit} isBusy={isBusy} />
      </Form>
    </FormPage>
  );
}

const sizes = given({ photo: sized(100) });

const styles = StyleSheet.create({
  explanation: { marginTop: space[12] },
  holder: { alignItems: 'center', gap: space[12], marginVertical: space[24] },
  photo: { width: sizes.photo, height: sizes.photo, borderRadius: corners.pill },
});
