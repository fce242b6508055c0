import { useAct, whileLoading } from '@/core/acting';
import { isRecord } from '@/core/isRecord';
import { announcer } from '@/core/kit/announcer';
import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { refreshProfileSurely } from '@/core/session';
import { grantedText } from '@/shared/payments/exchange';
import { failureText } from '@/shared/payments/road/texts';
import type { OrderDetailRecord } from './records';
import { exchangeEarly } from './requests';
import { exchangeTexts } from './texts';

const { words, say } = announcer(exchangeTexts);

/** Redeems a souvenir card that is still on its way; `reload` shows what that changed. */
export function useEarlyExchange(reload: () => void) {
  const asking = useAct();
  const { run } = useAct();

  async function exchange({ purchase_detail_id: id }: OrderDetailRecord) {
    const { title, exchangeTip: message, cancelText, exchangeText } = words();
    const buttons = [cancelText, { text: exchangeText, bold: true, color: colors.leaf }];
    if ((await asking.run(() => showAlert({ title, message, buttons }))) !== 1) return;

    const answer = await run(() =>
      whileLoading(words().exchanging, async () => {
        const done = await exchangeEarly(id);
        // The benefit may be coins or a membership, also when the answer was lost.
        if (done.outcome === 'successfully' || done.outcome === 'unknown' || done.isRepeated)
          void refreshProfileSurely();
        return done;
      }),
    );
    if (!answer) return;
    const { outcome, code, reply } = answer;
    const t = words();
    switch (outcome) {
      case 'successfully':
        await say(`${t.successfully}\n${isRecord(reply.data) ? grantedText(reply.data) : ''}`);
        return reload();
      case 'giftCardWasExchanged':
        await say(t.giftCardWasExchanged);
        return reload();
      case 'refused':
        return say(`[${code}]${t.unknownError}`);
      case 'neverSent':
      case 'unknown':
        await say(`[-1]${t.unknownError}\n${failureText(outcome)}`);
        return outcome === 'unknown' ? reload() : undefined;
      default:
        return say(t[outcome]);
    }
  }

  return (line: OrderDetailRecord) => void exchange(line);
}
