import { useState } from 'react';
import { crypto } from '@/core/device/crypto';
import { showAlert } from '@/core/kit/overlay';
import { askPage, useAnswer } from '@/core/navigation';
import { dispatch, getState } from '@/core/state';
import { setTeenageMode } from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { setTeenageModePassword } from '@/core/state/setTeenageModePassword';
import { Forgotten, PinPage } from './PinPage';
import { openTexts } from './texts';

/** Turns the mode on, with a new PIN or the one that was set before. */
export default function TeenageModeOpen() {
  const t = useTexts(openTexts);
  const answer = useAnswer<boolean>();
  const [step, setStep] = useState<'set' | 'repeat' | 'enter'>(() =>
    getState().teenage_mode_password ? 'enter' : 'set',
  );
  const [first, setFirst] = useState('');
  const [pin, setPin] = useState('');

  const say = (message: string) => showAlert({ title: t.alertTitle, message, buttons: [t.ok] });

  async function turnOn(message: string) {
    dispatch(setTeenageMode(true));
    await say(message);
    answer(true);
  }

  async function complete(entry: string) {
    if (step === 'set') {
      setFirst(entry);
      setPin('');
      setStep('repeat');
    } else if (step === 'repeat') {
      if (entry !== first) return void say(t.passwordNotSame);
      dispatch(await setTeenageModePassword(entry));
      await turnOn(t.setAndOpenSuccessfully);
    } else if (await crypto.isSecret(entry, getState().teenage_mode_password ?? '')) {
      await turnOn(t.openSuccessfully);
    } else void say(t.passwordError);
  }

  async function reset() {
    if (!(await askPage<boolean>('TeenageModeResetPassword'))) return;
    setPin('');
    setStep('set');
    void say(t.resetPasswordSuccessfully);
  }

  return (
    <PinPage
      title={t[step]}
      pin={pin}
      onChange={setPin}
      onComplete={(entry) => void complete(entry)}
      hint={t.hint}
    >
      {step === 'enter' && <Forgotten label={t.forgotten} onPress={() => void reset()} />}
    </PinPage>
  );
}
