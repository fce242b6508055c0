import { expect, test } from 'vitest';
import { DAY } from '../../dates';
import { useServer } from '../../testing';

const { client, signedIn } = useServer();

const express = { receiver: '听雨', phone: '13800000000', address: '庭院' };

async function buy(who: ReturnType<typeof client>, item: number, product: number, quantity = 1) {
  const details = [{ purchasable_item_id: item, product_id: product, quantity }];
  const { purchase_record_id: id } = await who('POST', 'purchase/prepay/', { details, express });
  return id as number;
}
const pay = (who: ReturnType<typeof client>, purchase_record_id: number) =>
  who('POST', 'purchase/coin_pay/', { purchase_record_id });

test('an order waits for its money, and only its buyer sees and confirms it', async () => {
  const vip = await signedIn('vip');
  const id = await buy(vip, 301, 30);
  const receive = async (who: ReturnType<typeof client>, which = id) =>
    (await who('PATCH', `purchase_record/${which}/confirm_receive/`)).code;
  const newest = async () => (await vip('GET', 'purchase_record/')).objects[0];
  expect(await newest()).toMatchObject({
    purchase_record_id: id,
    status: 3,
    paid_way: 0,
    has_after_sale_service: false,
  });
  expect(await receive(vip)).toBe(84022);
  await pay(vip, id);
  expect(await newest()).toMatchObject({
    purchase_record_id: id,
    status: 0,
    paid_way: 0,
    total_fee: 3200,
    receiver: '听雨',
    express_no: '',
    details: [{ product_name_eng: 'Postcards of Plants', price: 3200 }],
  });

  const listener = await signedIn('listener');
  expect((await listener('GET', `purchase_record/${id}/`)).status).toBe(404);
  expect(await receive(client())).toBe(62104);
  expect(await receive(listener)).toBe(84021);
  expect(await receive(vip, 9)).toBe(84020);
  expect(await receive(vip)).toBe(200);
  expect(await receive(vip)).toBe(84022);
});

test('an after-sale application is open until it is settled or taken back', async () => {
  const vip = await signedIn('vip');
  const id = await buy(vip, 301, 30);
  await pay(vip, id);
  const { details } = await vip('GET', `purchase_record/${id}/`);
  const line = details[0].purchase_detail_id;
  const apply = async (who = vip, more = {}) =>
    (
      await who('POST', 'after_sale_apply/', {
        after_sale_type: 1,
        reason_type: 3,
        purchase_detail_id: line,
        ...more,
      })
    ).code;
  const current = async () =>
    (await vip('GET', `after_sale_apply/?purchase_detail=${line}`)).objects[0];

  expect(await apply(vip, { after_sale_type: 9 })).toBe(84030);
  expect(await apply(vip, { reason_type: null })).toBe(84031);
  expect(await apply(await signedIn('listener'))).toBe(84034);
  expect(await apply()).toBe(200);
  expect(await apply()).toBe(84037);
  const { after_sale_apply_record_id, apply_status } = await current();
  expect(apply_status).toBe(1);
  await vip('DELETE', `after_sale_apply/${after_sale_apply_record_id}/`);
  expect((await current()).apply_status).toBe(6);
  expect(await apply()).toBe(200);
  // There can be no application for goods that haven't arrived yet.
  expect(await apply(vip, { purchase_detail_id: 40860 })).toBe(84036);
});

test('a souvenir card is exchanged early, once, by its buyer', async () => {
  const vip = await signedIn('vip');
  const exchange = async (who: ReturnType<typeof client>, purchase_detail_id?: number) =>
    who('POST', 'gift_card_record/exchange_early/', { purchase_detail_id });
  const endOfMembership = async () =>
    (await vip('GET', 'profile/?username=vip')).objects[0].vip_expired_time;
  const end = await endOfMembership();
  await vip('GET', 'purchase_record/');
  expect((await exchange(await signedIn('listener'), 40930)).code).toBe(40004);
  expect((await exchange(vip)).code).toBe(40001);
  expect((await exchange(vip, 40650)).code).toBe(40006);
  expect(await exchange(vip, 40930)).toMatchObject({
    code: 200,
    data: { description_eng: '30 days of Music and Discover VIP' },
  });
  expect(await endOfMembership()).toBe(end + 30 * DAY);
  expect((await exchange(vip, 40930)).code).toBe(40008);
  const { details } = await vip('GET', 'purchase_record/4093/');
  expect(details[0].gift_card_records).toEqual([{ is_exchanged: true }]);
});
