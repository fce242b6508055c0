import { expect, test } from 'vitest';
import { sell } from '../money/purchases';
import { useServer, type Json } from '../testing';

const { client, signedIn, develop } = useServer();

const cup = { purchasable_item_id: 9101, product_id: 910, quantity: 1 };
sell({
  itemId: cup.purchasable_item_id,
  productId: cup.product_id,
  name: ['茶杯', '茶杯', 'Cup'],
  price: 1000,
  vipPrice: 900,
  stock: 3,
  takesCoupons: true,
  deliver() {},
});

type Ask = ReturnType<typeof client>;

const bill = (ask: Ask, quantity = 1, coupon = -1) =>
  ask('POST', 'purchase/prepay/', { details: [{ ...cup, quantity, price: 1 }], coupon });

const payByCoins = (ask: Ask, { purchase_record_id }: Json) =>
  ask('POST', 'purchase/coin_pay/', { purchase_record_id });

const trade = (ask: Ask, { purchase_record_id }: Json, channel = 'alipay') =>
  ask('POST', `purchase/app_${channel}_pay_trade/`, { purchase_record_id });

const query = (ask: Ask, { data }: Json, channel = 'alipay') =>
  ask('GET', `purchase/app_${channel}_pay_query/?out_trade_no=${data.out_trade_no}`);

const orderOf = ({ data: { out_trade_no: _, pay_info, ...order } }: Json) => pay_info ?? order;
const pay = async (opened: Json) =>
  (await develop('POST', 'payments', { order: orderOf(opened) })).received;

test('a bill is priced by the server, and paid by coins once', async () => {
  const listener = await signedIn('listener');
  const opened = await bill(listener);
  expect(opened).toMatchObject({ code: 200, total_fee: 1000, discount: 0 });
  expect(await payByCoins(await signedIn('vip'), opened)).toMatchObject({ code: 84202 });
  expect(await payByCoins(listener, opened)).toMatchObject({ code: 200, coin_balance: 250 });
  expect(await payByCoins(listener, opened)).toMatchObject({ code: 84203 });
  expect(await payByCoins(listener, await bill(listener))).toMatchObject({ code: 84010 });
  expect(await payByCoins(client(), opened)).toMatchObject({ code: 62104 });
});

test.each(['wechat', 'alipay'])('%s alone says that something is paid', async (channel) => {
  const listener = await signedIn('listener');
  const opened = await bill(listener);
  const first = await trade(listener, opened, channel);
  expect(await query(listener, first, channel)).toMatchObject({ code: 62503 });
  const second = await trade(listener, opened, channel);
  expect(await pay(first)).toBe(false);
  expect(await pay({ data: { pay_info: 'made up' } })).toBe(false);
  expect(await pay(second)).toBe(true);
  expect(await pay(second)).toBe(false);
  const { purchase_record_id } = opened;
  expect(await query(listener, second, channel)).toMatchObject({ code: 200, purchase_record_id });
  expect(await query(await signedIn('vip'), second, channel)).toMatchObject({ code: 62501 });
  expect(await trade(listener, opened, channel)).toMatchObject({ code: 84203 });
});

test('a bill that coins have paid takes no more money', async () => {
  const listener = await signedIn('listener');
  const opened = await bill(listener);
  const late = await trade(listener, opened);
  await payByCoins(listener, opened);
  expect(await pay(late)).toBe(false);
});

test('goods run out, and a coupon is used once', async () => {
  const vip = await signedIn('vip');
  const [rate] = (await vip('GET', 'coupon_record/')).objects as Json[];
  const id = rate!.coupon_record_id as number;
  const two = await bill(vip, 2, id);
  const again = await bill(vip, 1, id);
  const other = await bill(vip, 2);
  expect(two).toMatchObject({ total_fee: 1530, discount: 470 });
  expect(await payByCoins(vip, two)).toMatchObject({ code: 200, coin_balance: 8800 - 1530 });
  expect(await payByCoins(vip, again)).toMatchObject({ code: 84202 });
  expect(await bill(vip, 1, id)).toMatchObject({ code: 83002 });
  const names = { purchasable_item_name: '茶杯', purchasable_item_name_eng: 'Cup' };
  expect(await payByCoins(vip, other)).toMatchObject({ code: 84204, data: [names] });
});
