import { useEffect, useState } from 'react';
import { useList } from '@/core/loading';
import { number } from '@/core/loading/read';
import { usePageParams } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { useAppState } from '@/core/state';
import { readPlan, type VipPlanRecord } from './records';
import { plansRequest } from './requests';
import { chosenPlan, rightsOf, type PlanChoice } from './rules';

export const idOf = ({ purchasable_item }: VipPlanRecord) => purchasable_item.purchasable_item_id;

const toDays = number(0);

/** The memberships for sale, one of them chosen. */
export function usePlans() {
  const { defaultSelectItemKey: askedKey = '' } = usePageParams();
  const profile = useAppState((state) => state.my_profile);
  const [choice, setChoice] = useState<PlanChoice>();
  // The listener may have become a member on another device.
  useEffect(() => {
    if (isSignedIn()) void refreshProfile();
  }, []);
  const { items, meta, ...load } = useList({
    request: plansRequest,
    read: readPlan,
    idOf,
    needs: ['is_vip', 'is_music_vip'],
  });
  return {
    load,
    plans: items,
    chosen: chosenPlan(items, { askedKey, choice, profile }),
    choose: (plan: VipPlanRecord) => setChoice({ itemId: idOf(plan), rights: rightsOf(profile) }),
    /** How many days of the full membership the rest of a music membership is worth. */
    upgradeDays: toDays(meta.music_vip_upgrade_convert_days),
  };
}

export interface PlanChooserProps {
  plans: readonly VipPlanRecord[];
  chosen: VipPlanRecord | undefined;
  choose: (plan: VipPlanRecord) => void;
}
