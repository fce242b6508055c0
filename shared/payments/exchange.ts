import { actSurely } from '@/core/acting/act';
import { isRecord } from '@/core/isRecord';
import { refreshProfileSurely } from '@/core/session';
import { getState } from '@/core/state';
import { translated } from './coupons';

/** Users with the numbers that they have sent without hearing what became of them. */
const unheard = new Set<string>();

/** Redeems the number of a gift card or coupon. */
export async function exchangeNumber(number: string) {
  const sent = `${getState().my_profile.id} ${number}`;
  const { outcome, code, reply, isRepeated } = await actSurely(
    {
      path: ['gift_card_record', 'exchange'],
      body: { number },
      success: 'code',
    },
    {
      success: 'exchanged',
      notLogin: 62104,
      40001: 'noNumber',
      40002: 'wrongNumber',
      40003: 'notGranted',
      40004: 'notYet',
    },
  );
  // Loads the profile, as the card may have brought coins or a membership, even if the answer was
  // lost.
  if (outcome === 'exchanged' || outcome === 'unknown') void refreshProfileSurely();
  if (outcome === 'unknown') unheard.add(sent);
  // The number may be refused the second time because the first one has redeemed it.
  if (outcome === 'wrongNumber' && (isRepeated || unheard.has(sent))) {
    void refreshProfileSurely();
    return { outcome: 'maybeExchanged' as const, code, granted: {} };
  }
  return { outcome, code, granted: isRecord(reply.data) ? reply.data : {} };
}

/** Says in the app's language what a redeemed number has brought. */
export const grantedText = (granted: Record<string, unknown>) =>
  String(translated(granted as never, 'description', getState().current_language) ?? '');
