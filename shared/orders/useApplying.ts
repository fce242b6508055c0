import { useState } from 'react';
import { useAct } from '@/core/acting';
import { act } from '@/core/acting/act';
import { info } from '@/core/device/info';
import { announcer } from '@/core/kit/announcer';
import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { getState } from '@/core/state';
import { showFailure } from '@/shared/account/showFailure';
import { applyingTexts, type choices } from './afterSaleTexts';
import type { AfterSaleApplyRecord } from './records';
import { useAfterSale } from './useAfterSale';

type Choices = { [Group in keyof typeof choices]?: number };

const apply = (purchase_detail_id: number, { type, reason }: Choices) =>
  act(
    {
      path: ['after_sale_apply'],
      body: { after_sale_type: type, reason_type: reason, purchase_detail_id },
      success: 'code',
    },
    {
      success: 'applied',
      notLogin: 62104,
      84030: 'selectAfterSaleType',
      84031: 'selectReason',
      84032: 'selectOneItem',
      84033: 'selectOneItem',
      84034: 'billNotExists',
      84036: 'hasExpress',
      84037: 'hasOtherAfterSale',
    },
  );

const withdraw = (id: number) =>
  act(
    { method: 'DELETE', path: ['after_sale_apply', id], success: 'status' },
    { success: 'gone', notLogin: 62104 },
  );

const { words, say } = announcer(applyingTexts);

function tell(outcome: Awaited<ReturnType<typeof apply>>['outcome']) {
  if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown')
    showFailure(outcome);
  else if (outcome !== 'applied') void say(words()[outcome]);
}

/** The application for a line of an order: to follow, to take back, and to make. */
export function useApplying(lineId: number) {
  const load = useAfterSale(lineId, info.layout === 'phone' ? 'app' : 'none');
  const [chosen, setChosen] = useState<Choices>({});
  const asking = useAct();
  const { run, isBusy } = useAct();

  async function isSure(question: 'askForApply' | 'askForCancelApply', color: string) {
    const { title, cancel, confirm, [question]: message } = words();
    const buttons = [cancel, { text: confirm, bold: true, color }];
    return (await asking.run(() => showAlert({ title, message, buttons }))) === 1;
  }

  async function submit() {
    if (!chosen.type) return say(words().selectAfterSaleType);
    if (!chosen.reason) return say(words().selectReason);
    if (!(await isSure('askForApply', colors.seal))) return;
    const userId = getState().my_profile.id;
    const outcome = await run(async () => {
      const answer = await apply(lineId, chosen);
      // There are only some days to apply, so who has left hears of a failure too, but nobody else.
      if (getState().my_profile.id === userId) tell(answer.outcome);
      return answer.outcome;
    });
    // After a refusal another device may have applied, or this one before, if the answer was lost.
    if (outcome && outcome !== 'neverSent' && outcome !== 'notLogin') load.retry();
  }

  async function cancel({ after_sale_apply_record_id: id }: AfterSaleApplyRecord) {
    if (!(await isSure('askForCancelApply', colors.leaf))) return;
    const outcome = (await run(() => withdraw(id)))?.outcome;
    if (!outcome || outcome === 'neverSent') return;
    if (outcome === 'notLogin') return say(words().notLogin);
    // After a refusal or a lost answer, too, the server's list tells the present state.
    load.retry();
  }

  return {
    load,
    chosen,
    choose: (choice: Choices) => setChosen({ ...chosen, ...choice }),
    isBusy,
    submit: () => void submit(),
    cancel: (application: AfterSaleApplyRecord) => void cancel(application),
  };
}
