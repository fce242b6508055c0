import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';

type Words<Name extends string> = Record<Name | 'title' | 'nextTime', string>;

/** Asks a buyer to sign in first. */
export const askToSignIn = ({ title, notLogin, nextTime, signIn }: Words<'notLogin' | 'signIn'>) =>
  askForLogin({ title, message: notLogin, notNow: nextTime, signIn });

/** Tells a buyer that their coins aren't enough, and leads to more. */
export async function askToRecharge({
  title,
  tooFewCoins,
  nextTime,
  recharge,
}: Words<'tooFewCoins' | 'recharge'>) {
  const buttons = [nextTime, recharge];
  if ((await showAlert({ title, message: tooFewCoins, buttons })) === 1) openRoute('RechargeCoins');
}
