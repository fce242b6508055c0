import { openRoute } from '@/core/navigation';

/** Shows the plans, with a month of membership chosen. */
export const offerMembership = () =>
  openRoute('SubscribeVip', { defaultSelectItemKey: 'Corvala_VIP_for_one_month' });
