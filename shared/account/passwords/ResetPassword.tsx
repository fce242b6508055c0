import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { showAlert } from '@/core/kit/overlay';
import { useOwnPage } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { CodeField } from '../CodeField';
import { askForResetCode, resetPassword } from '../requests';
import { faultOfEmail, faultsOfNewPassword } from '../rules';
import { useMailedCode } from '../useMailedCode';
import { useEntries } from '../useEntries';
import { resetTexts } from './texts';
import { wordFaults } from './wordFaults';

const empty = { email: '', verification_code: '', new_password: '', input_password_again: '' };

/** Sets a new password with a code that is mailed to the account's address. */
export default function ResetPassword() {
  const t = useTexts(resetTexts);
  const page = useOwnPage();
  const mailedCode = useMailedCode(askForResetCode);
  const { isBusy, run } = useAct();
  const { entries, entry, setErrors } = useEntries(empty, isBusy);

  const say = (message: string) =>
    showAlert(
      info.layout === 'phone' ? { title: t.alertTitle, message, buttons: [t.ok] } : { message },
    );

  async function askForCode() {
    if (mailedCode.isWaiting) return;
    const fault = faultOfEmail(entries.email);
    setErrors((before) => ({ ...before, email: fault && t[fault] }));
    if (fault) return;
    const answer = await mailedCode.askFor(entries.email);
    if (!answer || answer.outcome === 'sent') return;
    void say(t[answer.outcome].replace('{seconds}', String(answer.seconds)));
  }

  async function submit() {
    const faults = {
      email: faultOfEmail(entries.email),
      verification_code: entries.verification_code === '' ? ('inputCode' as const) : undefined,
      ...faultsOfNewPassword(entries),
    };
    setErrors(wordFaults(faults, t));
    if (Object.values(faults).some(Boolean)) return;

    const outcome = await run(async () => {
      const outcome = await resetPassword(entries);
      // Whoever has left the page must know too that the old password is out of use.
      if (outcome === 'changed')
        await showAlert({ title: t.changeSuccessfully, message: t.savePassword, buttons: [t.ok] });
      return outcome;
    });
    if (outcome === 'changed') page.close();
    else if (outcome) void say(t[outcome]);
  }

  return (
    <FormPage>
      <Form onSubmit={() => void submit()}>
        <Field {...entry('email')} kind="accountEmail" label={t.email} />
        <CodeField
          {...entry('verification_code')}
          label={t.code}
          buttonLabel={t.getCode}
          onAsk={() => void askForCode()}
          isBusy={mailedCode.isBusy}
          secondsLeft={mailedCode.secondsLeft}
        />
        <Field {...entry('new_password')} kind="newPassword" label={t.newPassword} />
        <Field {...entry('input_password_again')} kind="newPassword" label={t.newPasswordAgain} />
        <SubmitButton label={t.confirm} isBusy={isBusy} />
      </Form>
    </FormPage>
  );
}
