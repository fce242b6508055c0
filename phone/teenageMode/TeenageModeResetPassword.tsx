import { useState } from 'react';
import { useAct, whileLoading } from '@/core/acting';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { showAlert } from '@/core/kit/overlay';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useAnswer } from '@/core/navigation';
import { dispatch, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { setTeenageModePassword } from '@/core/state/setTeenageModePassword';
import { CodeField } from '@/shared/account/CodeField';
import { useMailedCode } from '@/shared/account/useMailedCode';
import { askForPinCode, hideMiddle, proveByCode } from './requests';
import { resetTexts } from './texts';

/** Removes a forgotten PIN with a code that is mailed to the user's own address. */
export default function TeenageModeResetPassword() {
  const t = useTexts(resetTexts);
  const answer = useAnswer<boolean>();
  const [code, setCode] = useState('');
  const email = useAppState(({ my_profile }) => hideMiddle(my_profile.user.email));
  const mailedCode = useMailedCode(askForPinCode);
  const { run } = useAct();
  // Here the button comes back as soon as 0 seconds are left.
  const secondsLeft = mailedCode.secondsLeft || undefined;

  const say = (message: string) => showAlert({ title: t.alertTitle, message, buttons: [t.ok] });

  async function ask() {
    if (mailedCode.isBusy || secondsLeft) return;
    const asked = await whileLoading(t.holdForSend, () => mailedCode.askFor(email));
    if (asked) void say(t[asked.outcome].replace('{seconds}', String(asked.seconds)));
  }

  async function reset() {
    if (code === '') return void say(t.notInputVerificationCode);
    const outcome = await run(() => proveByCode(code));
    if (outcome === 'proved') {
      dispatch(await setTeenageModePassword(''));
      answer(true);
    } else if (outcome) void say(t[outcome]);
  }

  return (
    <FormPage>
      <Form onSubmit={() => void reset()}>
        <Text look="reading" ink="soft" style={{ marginBottom: space[16] }}>
          {t.explanation.replace('{protectedEmail}', () => email)}
        </Text>
        <CodeField
          label={t.code}
          value={code}
          onChangeText={setCode}
          buttonLabel={t.getCode}
          onAsk={() => void ask()}
          isBusy={mailedCode.isBusy}
          secondsLeft={secondsLeft}
          unit="s"
        />
        <SubmitButton label={t.reset} />
      </Form>
    </FormPage>
  );
}
