import { useAct } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { showAlert } from '@/core/kit/overlay';
import { PageTitle } from '@/core/kit/PageTitle';
import { useTexts } from '@/core/state/language';
import { AgreementRow } from '../AgreementRow';
import { CodeField } from '../CodeField';
import { askForSignUpCode, type NewAccount } from '../requests';
import { faultOfEmail } from '../rules';
import { useAgreement } from '../useAgreement';
import { useEnter } from '../useEnter';
import { useEntries } from '../useEntries';
import { useMailedCode } from '../useMailedCode';
import { texts } from './texts';
import { useSignUp } from './useSignUp';

const empty: NewAccount = {
  username: '',
  nickname: '',
  email: '',
  verification_code: '',
  password: '',
};

/** Creates an account. The server judges the entries, and its answers say what is wrong. */
export function SignUpForm({ toSignIn }: { toSignIn?: () => void }) {
  const t = useTexts(texts);
  const agreement = useAgreement();
  const mailedCode = useMailedCode(askForSignUpCode);
  const signUp = useSignUp();
  const enter = useEnter();
  const { isBusy, run } = useAct();
  const { entries: account, entry } = useEntries(empty, isBusy);

  async function askForCode() {
    if (mailedCode.isWaiting) return;
    const fault = faultOfEmail(account.email);
    if (fault) return void showAlert({ message: t[fault] });
    const answer = await mailedCode.askFor(account.email);
    if (!answer || answer.outcome === 'sent') return;
    void showAlert({ message: t[answer.outcome].replace('{seconds}', String(answer.seconds)) });
  }

  async function submit() {
    if (!agreement.check()) return;
    const outcome = await run(
      async () => {
        const { outcome, reply } = await signUp(account);
        if (outcome === 'signedUp') await enter(reply.username);
        return outcome;
      },
      { changesUser: true },
    );
    if (outcome && outcome !== 'signedUp') void showAlert({ message: t[outcome] });
  }

  return (
    <Form onSubmit={() => void submit()}>
      <PageTitle style={form.title}>{t.title}</PageTitle>
      <Field {...entry('username')} kind="account" label={t.username} maxLength={15} />
      <Field {...entry('nickname')} kind="nickname" label={t.nickname} />
      <Field {...entry('email')} kind="email" label={t.email} />
      <CodeField
        {...entry('verification_code')}
        label={t.code}
        buttonLabel={t.getCode}
        onAsk={() => void askForCode()}
        isBusy={mailedCode.isBusy}
        secondsLeft={mailedCode.secondsLeft}
      />
      <Field {...entry('password')} kind="newPassword" label={t.password} />
      <AgreementRow agreement={agreement} />
      <SubmitButton label={t.signUp} isBusy={isBusy} />
      {toSignIn && <LinkButton label={t.toSignIn} onPress={toSignIn} />}
    </Form>
  );
}
