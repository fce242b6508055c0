import { expect, test } from 'vitest';
import { DAY } from '../dates';
import { useServer, type Json } from '../testing';

const { client, signedIn, develop } = useServer();

type Ask = ReturnType<typeof client>;
const vipMonth = { purchasable_item_id: 2001, product_id: 2 };
const musicMonth = { purchasable_item_id: 4001, product_id: 4 };

const profile = async (ask: Ask, name: string): Promise<Json> =>
  (await ask('GET', `profile/?username=${name}`)).objects[0];
const daysLeft = (end: number) => Math.round((end - Date.now()) / DAY);

test('coins pay what a plan costs, whatever the app claims', async () => {
  const listener = await signedIn('listener');
  const buy = (body: object, ask = listener) => ask('POST', 'subscribe/submit/', body);
  expect((await buy(musicMonth, client())).code).toBe(62104);
  expect((await buy({ ...vipMonth, price: 1 })).code).toBe(84010);
  expect((await buy({ ...vipMonth, product_id: 4 })).code).toBe(84002);
  expect((await buy({ purchasable_item_id: 31, product_id: 3 })).code).toBe(84101);
  expect((await buy(musicMonth, await signedIn('vip'))).code).toBe(84013);
  const details = [{ ...musicMonth, quantity: 1 }];
  expect((await listener('POST', 'purchase/submit/', { details })).code).toBe(84003);
  expect(await buy(musicMonth)).toMatchObject({ code: 200, coin_balance: 250 });
  const { is_music_vip, music_vip_expired_time } = await profile(listener, 'listener');
  expect([is_music_vip, daysLeft(music_vip_expired_time)]).toEqual([true, 30]);
});

test('a bill makes a member only once it is paid, and an upgrade keeps the days that are left', async () => {
  const member = await signedIn('musicvip');
  const { meta } = await member('GET', 'product/vip/');
  expect(meta.music_vip_upgrade_convert_days).toBeGreaterThan(200);
  const { purchase_record_id } = await member('POST', 'subscribe/prepay/', vipMonth);
  const { data } = await member('POST', 'subscribe/app_alipay_pay_trade/', { purchase_record_id });
  const query = `subscribe/app_alipay_pay_query/?out_trade_no=${data.out_trade_no}`;
  expect((await member('GET', query)).code).toBe(62503);
  expect(await profile(member, 'musicvip')).toMatchObject({ is_vip: false, is_music_vip: true });

  await develop('POST', 'payments', { order: data.pay_info });
  expect((await member('GET', query)).code).toBe(200);
  const after = await profile(member, 'musicvip');
  expect(after).toMatchObject({ is_vip: true, is_music_vip: false });
  expect(daysLeft(after.vip_expired_time)).toBe(30 + meta.music_vip_upgrade_convert_days);
});
