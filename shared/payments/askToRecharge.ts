import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';

type Words = Record<'title' | 'tooFewCoins' | 'nextTime' | 'recharge', string>;

/** Tells a listener that their coins aren't enough, and leads to more. */
export async function askToRecharge({ title, tooFewCoins, nextTime, recharge }: Words) {
  const buttons = [nextTime, { text: recharge, bold: true }];
  if ((await showAlert({ title, message: tooFewCoins, buttons })) === 1) openRoute('RechargeCoins');
}
