import { expect, test } from 'vitest';
import { grantMembership, sell } from '../money/purchases';
import { keep, type User } from '../state';
import { useServer } from '../testing';

const { client, signedIn, develop } = useServer();

const seasons = keep((_: User) => new Set<string>());
sell({
  itemId: 9001,
  productId: 900,
  name: ['第一季', '第一季', 'Season One'],
  price: 1000,
  vipPrice: 800,
  isOwned: (user) => seasons(user).has('first'),
  deliver: (user) => seasons(user).add('first'),
});
sell({
  itemId: 9003,
  productId: 902,
  name: ['茶碗', '茶碗', 'Bowl'],
  price: 100,
  vipPrice: 100,
  stock: 3,
  deliver() {},
});
sell({
  itemId: 9002,
  productId: 901,
  name: ['会员', '會員', 'Membership'],
  price: 100,
  vipPrice: 100,
  isShipped: true,
  deliver: (user) => grantMembership(user, 'music_vip', 30),
});

const order = (purchasable_item_id: number, product_id: number, more = {}) => ({
  details: [{ purchasable_item_id, product_id, quantity: 1 }],
  ...more,
});

test('coins buy a thing once, and only with enough of them', async () => {
  const buy = async (who: ReturnType<typeof client>, body = order(9001, 900)) =>
    who('POST', 'purchase/submit/', body);
  const listener = await signedIn('listener');
  expect((await buy(client())).code).toBe(62104);
  expect((await buy(listener, order(1, 900))).code).toBe(84005);
  expect((await buy(listener, order(9001, 901))).code).toBe(84002);
  expect(await buy(listener)).toMatchObject({ code: 200, coin_balance: 250 });
  expect((await buy(listener)).code).toBe(84011);
  expect(await buy(await signedIn('vip'))).toMatchObject({ code: 200, coin_balance: 8000 });
  expect((await buy(await signedIn('musician'))).code).toBe(84010);

  const express = { receiver: '听雨', phone: '1', address: '庭院' };
  expect((await buy(listener, order(9002, 901))).code).toBe(84009);
  const odd = { receiver: {}, phone: ['1'], address: ' ' };
  expect((await buy(listener, order(9002, 901, { express: odd }))).code).toBe(84009);
  expect((await buy(listener, order(9002, 901, { express }))).code).toBe(200);
  const path = 'profile/?username=listener';
  expect((await listener('GET', path)).objects[0]).toMatchObject({
    is_music_vip: true,
    coin_balance: 150,
  });

  await develop('POST', 'reset');
  expect((await buy(await signedIn('listener'))).code).toBe(200);
});

test('what can be had once is not paid twice, and lines don’t add up to more than there is', async () => {
  const vip = await signedIn('vip');
  const [season, bowls] = [order(9001, 900).details[0]!, order(9003, 902).details[0]!];
  const buy = async (...details: object[]) =>
    (await vip('POST', 'purchase/submit/', { details })).code;
  const bill = async () =>
    (await vip('POST', 'purchase/prepay/', { details: [season] })).purchase_record_id;
  expect(await buy({ ...season, quantity: 2 })).toBe(84008);
  expect(await buy(season, season)).toBe(84008);
  expect(await buy({ ...bowls, quantity: 2 }, { ...bowls, quantity: 2 })).toBe(84007);

  const [first, second] = [await bill(), await bill()];
  const pay = async (purchase_record_id: number) =>
    vip('POST', 'purchase/coin_pay/', { purchase_record_id });
  expect(await pay(first)).toMatchObject({ code: 200, coin_balance: 8000 });
  expect((await pay(second)).code).toBe(84202);
});
