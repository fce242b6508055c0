import { expect, test } from 'vitest';
import type { VipPlanRecord } from './records';
import { chosenPlan, membershipOf, offerOf, rightsOf } from './rules';

const guest = { is_vip: false, vip_expired_time: -1 };
const music = { ...guest, is_music_vip: true, music_vip_expired_time: 50 };
const vip = { is_vip: true, vip_expired_time: 90 };
const formerVip = { ...guest, vip_expired_time: 20, music_vip_expired_time: 30 };

test.each([
  ['guest', guest, 'subscribe', 'subscribe'],
  ['music member', music, 'upgrade', 'subscribe'],
  ['member', vip, 'renew', 'noDowngrade'],
  ['former member', formerVip, 'renew', 'renew'],
])('a %s is offered the right thing', (_, profile, full, forMusic) => {
  expect(offerOf({ can_buy: true, product_key: 'VIP' }, profile)).toBe(full);
  expect(offerOf({ can_buy: true, product_key: 'Music_VIP' }, profile)).toBe(forMusic);
  expect(offerOf({ can_buy: false, product_key: 'VIP' }, profile)).toBe('notForSale');
});

test.each([
  [guest, { state: 'none' }],
  [music, { state: 'member', end: 50 }],
  [
    { ...music, ...vip },
    { state: 'member', end: 90 },
  ],
  [{ ...vip, vip_expired_time: -1 }, { state: 'endless' }],
  [formerVip, { state: 'expired', end: 30 }],
])('%j stands as %j', (profile, expected) => {
  expect(membershipOf(profile)).toEqual(expected);
});

const plan = (id: number, key: string) =>
  ({ purchasable_item: { purchasable_item_id: id, purchasable_item_key: key } }) as VipPlanRecord;
const plans = [plan(1, 'year'), plan(2, 'Corvala_VIP_for_one_month'), plan(3, 'music')];

test.each([
  ['the first', guest, '', undefined, 1],
  ['the one the page was opened for', guest, 'music', undefined, 3],
  ['the first for an unknown key', guest, 'gone', undefined, 1],
  ['another month for members', vip, '', undefined, 2],
  ['what was pressed', vip, 'music', { itemId: 1, rights: rightsOf(vip) }, 1],
  ['another month once a guest is a member', vip, '', { itemId: 3, rights: rightsOf(guest) }, 2],
  ['what was pressed before signing in', music, '', { itemId: 3, rights: rightsOf(guest) }, 3],
  ['nothing once that has gone', guest, '', { itemId: 9, rights: rightsOf(guest) }, undefined],
])('%s is chosen', (_, profile, askedKey, choice, id) => {
  const chosen = chosenPlan(plans, { askedKey, choice, profile });
  expect(chosen?.purchasable_item.purchasable_item_id).toBe(id);
});
