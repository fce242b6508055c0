import { useState } from 'react';
import { crypto } from '@/core/device/crypto';
import { showAlert } from '@/core/kit/overlay';
import { askPage, useAnswer } from '@/core/navigation';
import { dispatch, getState } from '@/core/state';
import { setTeenageMode } from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { Forgotten, PinPage } from './PinPage';
import { closeTexts } from './texts';

/** Turns the mode off, after asking for the PIN. */
export default function TeenageModeClose() {
  const t = useTexts(closeTexts);
  const answer = useAnswer<boolean>();
  const [pin, setPin] = useState('');

  const say = (message: string) => showAlert({ title: t.alertTitle, message, buttons: [t.ok] });

  async function complete(entry: string) {
    const stored = getState().teenage_mode_password;
    if (stored && !(await crypto.isSecret(entry, stored))) return void say(t.passwordError);
    await say(t.closeTeenageModeSuccessfully);
    dispatch(setTeenageMode(false));
    answer(true);
  }

  async function reset() {
    if (!(await askPage<boolean>('TeenageModeResetPassword'))) return;
    dispatch(setTeenageMode(false));
    await say(t.resetPasswordSuccessfully);
    // Closes this page; the one with the explanation shows that the mode is off.
    answer(false);
  }

  return (
    <PinPage
      title={t.enter}
      pin={pin}
      onChange={setPin}
      onComplete={(entry) => void complete(entry)}
    >
      <Forgotten label={t.forgotten} onPress={() => void reset()} />
    </PinPage>
  );
}
