import type { ProfileRecord } from '@/core/state/records';
import type { VipPlanRecord } from './records';

type Memberships = Pick<
  ProfileRecord,
  'is_vip' | 'vip_expired_time' | 'is_music_vip' | 'music_vip_expired_time'
>;

export type Offer = 'notForSale' | 'noDowngrade' | 'upgrade' | 'renew' | 'subscribe';

/** Whether buying a plan renews a membership. Only the full one counts, even for music plans. */
export const isRenewal = ({ vip_expired_time }: Memberships) => vip_expired_time > -1;

/**
 * What buying a plan means for this listener; the full membership ranks above the one for music.
 */
export function offerOf(
  { can_buy, product_key }: Pick<VipPlanRecord, 'can_buy' | 'product_key'>,
  profile: Memberships,
): Offer {
  if (!can_buy) return 'notForSale';
  if (profile.is_vip && product_key === 'Music_VIP') return 'noDowngrade';
  if (!profile.is_vip && profile.is_music_vip && product_key === 'VIP') return 'upgrade';
  return isRenewal(profile) ? 'renew' : 'subscribe';
}

export const canBuy = (offer: Offer): offer is Exclude<Offer, 'notForSale' | 'noDowngrade'> =>
  offer !== 'notForSale' && offer !== 'noDowngrade';

/** A membership that the server names no end for isn't said to have one. */
const running = (end: number) =>
  end > 0 ? ({ state: 'member', end } as const) : ({ state: 'endless' } as const);

/** The listener's membership with its dates. */
export function membershipOf(profile: Memberships) {
  const { is_vip, is_music_vip, vip_expired_time, music_vip_expired_time = -1 } = profile;
  if (is_vip) return running(vip_expired_time);
  if (is_music_vip) return running(music_vip_expired_time);
  const end = Math.max(vip_expired_time, music_vip_expired_time);
  return end > -1 ? ({ state: 'expired', end } as const) : ({ state: 'none' } as const);
}

const MEMBERS_PLAN = 'Corvala_VIP_for_one_month';

export interface PlanChoice {
  itemId: number;
  /** The listener's memberships as a text. When it changes, the page chooses a plan anew. */
  rights: string;
}

export const rightsOf = ({ is_vip, is_music_vip }: Memberships) =>
  `${Boolean(is_vip)} ${Boolean(is_music_vip)}`;

/**
 * The plan that is chosen: what the listener has pressed, else the one that the page was opened for,
 * members being offered another month. Without any of these it is the first. A plan that isn't
 * offered any more leaves nothing chosen.
 */
export function chosenPlan(
  plans: readonly VipPlanRecord[],
  { askedKey, choice, profile }: { askedKey: string; choice?: PlanChoice; profile: Memberships },
): VipPlanRecord | undefined {
  const key = askedKey || (profile.is_vip ? MEMBERS_PLAN : '');
  const asked = key
    ? plans.find(({ purchasable_item }) => purchasable_item.purchasable_item_key === key)
    : undefined;
  if (asked && choice?.rights !== rightsOf(profile)) return asked;
  if (!choice) return plans[0];
  return plans.find(
    ({ purchasable_item }) => purchasable_item.purchasable_item_id === choice.itemId,
  );
}
