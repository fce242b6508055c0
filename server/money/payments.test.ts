import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { alipay } from '@/core/device/alipay';
import { appState } from '@/core/device/appState';
import { keyValue } from '@/core/device/keyValue';
import { network } from '@/core/device/network';
import { wechat } from '@/core/device/wechat';
import { getOverlay } from '@/core/kit/overlay';
import { storeProfile } from '@/core/session/profile';
import { getState, openState } from '@/core/state';
import { payByBill, payByCoins } from '@/shared/membership/buying/requests';
import type { VipPlanRecord } from '@/shared/membership/plans/records';
import { keepBill } from '@/shared/payments/bills';
import { buyItem } from '@/shared/payments/buyItem';
import { payBill } from '@/shared/payments/payBill';
import { buyCoins } from '@/shared/payments/recharge/buyCoins';
import { useServer, type Json } from '../testing';
import { sell } from './purchases';

const { url, develop, signedIn } = useServer();
const realFetch = globalThis.fetch;

const cup = { purchasable_item_id: 9601, product_id: 960 };
sell({
  itemId: cup.purchasable_item_id,
  productId: cup.product_id,
  name: ['茶杯', '茶杯', 'Cup'],
  price: 1000,
  vipPrice: 900,
  deliver() {},
});

const device = new Map<string, string>();

/**
 * Where the line breaks next: before the request has arrived, or after the server has acted. What is
 * `late` arrives when `deliver` is called, long after the app has given up.
 */
let cut: { at: string; when: 'before' | 'after' | 'late'; staysCut?: boolean } | undefined;
let deliver = async () => {};
let isCut = false;
/** Happens while the next trade is opened. */
let meanwhile: (() => unknown) | undefined;

/** Requests go to the server with the session's cookie, as long as there is a line. */
async function signIn(username: string) {
  let cookie = '';
  vi.stubGlobal('fetch', async (address: string, options: RequestInit = {}) => {
    // The test itself always has a line.
    if (address.startsWith(url())) return realFetch(address, options);
    const path = address.slice(address.indexOf('/api/'));
    if (isCut) throw new TypeError('Failed to fetch');
    const isHere = cut !== undefined && path.includes(cut.at);
    if (isHere && cut!.staysCut) isCut = true;
    const headers = { ...(options.headers as object), cookie };
    const send = () => realFetch(url() + path, { ...options, headers, signal: undefined });
    if (isHere && cut!.when === 'late') deliver = async () => void (await send());
    const reply = isHere && cut!.when !== 'after' ? undefined : await send();
    if (isHere) cut = undefined;
    if (path.includes('_trade/')) await meanwhile?.();
    if (isHere || !reply) throw new TypeError('Failed to fetch');
    cookie = reply.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    return reply;
  });
  const body = JSON.stringify({ username_or_email: username, password: 'corvala-dev' });
  await fetch('/api/v1/user/login/', { method: 'POST', body });
  const reply = await fetch(`/api/v1/profile/?username=${username}`);
  storeProfile((await reply.json()).objects[0], username);
}

/** The outside app says that it was paid; `hasMoney` is false while the money is on its way. */
let hasMoney = true;
let orders: unknown[] = [];
async function payOutside(order: unknown) {
  orders.push(order);
  if (hasMoney) await develop('POST', 'payments', { order });
  return { resultStatus: '9000', errCode: 0 };
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  device.clear();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => device.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, text) => void device.set(key, text));
  vi.spyOn(keyValue, 'remove').mockImplementation(async (key) => void device.delete(key));
  vi.spyOn(appState, 'listen').mockReturnValue(() => {});
  vi.spyOn(network, 'type').mockResolvedValue('wifi');
  vi.spyOn(alipay, 'pay').mockImplementation(payOutside);
  vi.spyOn(wechat, 'pay').mockImplementation(payOutside);
  vi.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  [cut, isCut, hasMoney, orders] = [undefined, false, true, []];
  await openState('phone');
  await develop('PATCH', 'users/listener', { coin_balance: 100_000 });
  await signIn('listener');
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const isWanted = () => true;

async function billed() {
  const details = [{ ...cup, quantity: 1 }];
  const reply = await fetch('/api/v1/purchase/prepay/', {
    method: 'POST',
    body: JSON.stringify({ details }),
  });
  return (await keepBill(getState().my_profile.id, await reply.json(), details))!;
}

const plan = {
  product_id: 2,
  purchasable_item: { purchasable_item_id: 2001, price: 1500 },
} as VipPlanRecord;

/** Pays the same thing in one way or another. */
type Pay = (method: 'coins' | 'alipay') => Promise<{ outcome: string }>;
const payPlan: Pay = (method) =>
  method === 'coins' ? payByCoins({ plan, isWanted }) : payByBill({ plan, isWanted }, method);
async function payOrder(): Promise<Pay> {
  const bill = await billed();
  return (method) => payBill(bill, method, isWanted);
}

/** All that is sold. `request` is the one whose answer tells that it was paid. */
const sellers = {
  unlock: {
    request: 'purchase/submit',
    pay: () => buyItem({ ...cup, loading: '', isWanted }),
  },
  'membership for coins': {
    request: 'subscribe/submit',
    pay: () => payByCoins({ plan, isWanted }),
  },
  'order for coins': {
    request: 'purchase/coin_pay',
    pay: async () => payBill(await billed(), 'coins', isWanted),
  },
  'order by WeChat': {
    request: 'purchase/app_wechat_pay_query',
    pay: async () => payBill(await billed(), 'wechat', isWanted),
  },
  'membership by Alipay': {
    request: 'subscribe/app_alipay_pay_query',
    pay: () => payByBill({ plan, isWanted }, 'alipay'),
  },
  'coins by Alipay': {
    request: 'alipay/query_coin_trade',
    pay: () =>
      buyCoins({ pack: { product_id: 802, need_address: false }, channel: 'alipay', isWanted }),
  },
} satisfies Record<string, { request: string; pay: () => Promise<{ outcome: string }> }>;

type Seller = keyof typeof sellers;
const all = Object.keys(sellers) as Seller[];
const byCoins = all.filter((name) => !/ by /.test(name));
const byTrade = all.filter((name) => /by /.test(name));

/** How often the server has sold it: by its paid purchases, and for coins by the balance. */
async function sold() {
  const me = await signedIn('listener');
  const { objects } = await me('GET', 'purchase_record/');
  const { coin_balance } = (await me('GET', 'profile/?username=listener')).objects[0];
  const paid = objects.filter(({ status }: Json) => status !== 3);
  return paid.length + (coin_balance > 100_000 ? (coin_balance - 100_000) / 1200 : 0);
}

/** Presses a button of the question that is asked. */
async function answerQuestion(index: number) {
  await vi.waitFor(() => expect(getOverlay().questions).toHaveLength(1));
  getOverlay().questions[0]!.answer(index);
}

it.each(all)('%s: what is paid is paid once, and again when it is wanted again', async (name) => {
  const { pay } = sellers[name];
  expect((await pay()).outcome).toBe('paid');
  expect((await pay()).outcome).toBe('paid');
  expect(await sold()).toBe(2);
  expect([...device.keys()].filter((key) => key.includes('open'))).toEqual([]);
});

it.each(all)('%s: when the line breaks after the server has acted, it is asked', async (name) => {
  const { pay, request } = sellers[name];
  cut = { at: request, when: 'after' };
  const { outcome } = await pay();
  if (byTrade.includes(name)) {
    expect(outcome).toBe('unanswered');
    expect((await pay()).outcome).toBe('paidBefore');
  } else expect(outcome).toBe('paid');
  expect(await sold()).toBe(1);
});

it.each(all)(
  '%s: a payment that stays open outlives a restart, and isn’t made twice',
  async (name) => {
    const { pay, request } = sellers[name];
    cut = { at: request, when: 'after', staysCut: true };
    expect((await pay()).outcome).toBe('unanswered');
    isCut = false;
    // All that is known of it stands on the device.
    await openState('phone');
    await signIn('listener');
    expect((await pay()).outcome).toBe('paidBefore');
    expect(await sold()).toBe(1);
    expect((await pay()).outcome).toBe('paid');
    expect(await sold()).toBe(2);
  },
);

it.each(all)('%s: what stayed open ten days ago doesn’t stand in for another', async (name) => {
  const { pay, request } = sellers[name];
  cut = { at: request, when: 'after', staysCut: true };
  expect((await pay()).outcome).toBe('unanswered');
  isCut = false;
  vi.stubGlobal('corvalaDevice', { now: () => Date.now() + 10 * 24 * 3600_000 });
  expect((await pay()).outcome).toBe('paid');
  expect(await sold()).toBe(2);
});

it.each(byCoins)('%s: a request that never arrived costs nothing', async (name) => {
  const { pay, request } = sellers[name];
  cut = { at: request, when: 'before', staysCut: true };
  expect((await pay()).outcome).toBe('unanswered');
  isCut = false;
  expect(await sold()).toBe(0);
  // It might still arrive, so the buyer is asked before another one is sent.
  const insisted = pay();
  await answerQuestion(1);
  expect((await insisted).outcome).toBe('paid');
  expect(await sold()).toBe(1);
});

it.each(byCoins)(
  '%s: a request that arrives late is found before another is sent',
  async (name) => {
    const { pay, request } = sellers[name];
    cut = { at: request, when: 'late', staysCut: true };
    expect((await pay()).outcome).toBe('unanswered');
    isCut = false;
    await deliver();
    expect((await pay()).outcome).toBe('paidBefore');
    expect(await sold()).toBe(1);
  },
);

describe.each([
  ['a membership', 'subscribe/submit', 'paid', async () => payPlan, false],
  ['an order', 'purchase/coin_pay', 'alreadyPaid', payOrder, true],
] as const)('%s for which coins never arrived', (_, request, again, begin, isListed) => {
  const loseCoins = () => (cut = { at: request, when: 'before', staysCut: true });
  const loseAnswer = () => (cut = { at: 'app_alipay_pay_query', when: 'after' });

  it('is told of once when Alipay has paid it', async () => {
    const pay = await begin();
    loseCoins();
    expect((await pay('coins')).outcome).toBe('unanswered');
    isCut = false;
    vi.stubGlobal('corvalaDevice', { now: () => Date.now() + 3 * 60_000 });
    // Neither the payment nor the look for it gets an answer.
    for (let tries = 0; tries < 2; tries++) {
      loseAnswer();
      const insisted = pay('alipay');
      // The list has the order, and doesn't tell whether its coins are on their way.
      if (isListed && tries === 0) await answerQuestion(1);
      expect((await insisted).outcome).toBe('unanswered');
    }
    expect((await pay('alipay')).outcome).toBe('paidBefore');
    expect(await sold()).toBe(1);
    expect((await pay('alipay')).outcome).toBe(again);
  });

  it('isn’t offered once more while nobody knows whether Alipay has paid it', async () => {
    const pay = await begin();
    hasMoney = false;
    expect((await pay('alipay')).outcome).toBe('onItsWay');
    loseCoins();
    const insisted = pay('coins');
    await answerQuestion(1);
    expect((await insisted).outcome).toBe('unanswered');
    isCut = false;
    await develop('POST', 'payments', { order: orders[0] });
    loseAnswer();
    expect((await pay('alipay')).outcome).toBe('unanswered');
    expect((await pay('alipay')).outcome).toBe('paidBefore');
  });
});

it.each(byTrade)('%s: while money is on its way, no more is paid unasked', async (name) => {
  const { pay } = sellers[name];
  hasMoney = false;
  expect((await pay()).outcome).toBe('onItsWay');
  const second = pay();
  await answerQuestion(0);
  expect((await second).outcome).toBe('declined');
  expect(orders).toHaveLength(1);

  await develop('POST', 'payments', { order: orders[0] });
  expect((await pay()).outcome).toBe('paidBefore');
  expect(await sold()).toBe(1);

  expect((await pay()).outcome).toBe('onItsWay');
  hasMoney = true;
  const insisted = pay();
  await answerQuestion(1);
  expect((await insisted).outcome).toBe('paid');
  expect(await sold()).toBe(2);
});

it.each(byTrade)('%s: what was given up leaves nothing open', async (name) => {
  const { pay } = sellers[name];
  vi.mocked(alipay.pay).mockResolvedValueOnce({ resultStatus: '6001' });
  vi.mocked(wechat.pay).mockResolvedValueOnce({ errCode: -2 });
  expect((await pay()).outcome).toMatch(/cancelled|notPaid/);
  expect((await pay()).outcome).toBe('paid');
  expect(await sold()).toBe(1);
});

it.each(byTrade)('%s: no outside app opens for another user', async (name) => {
  meanwhile = () => {
    meanwhile = undefined;
    return signIn('vip');
  };
  expect((await sellers[name].pay()).outcome).toBe('left');
  expect(orders).toEqual([]);
});

it('an app that was ended while the outside app was in front finds the payment again', async () => {
  const { pay } = sellers['coins by Alipay'];
  vi.mocked(alipay.pay).mockImplementationOnce((order) => {
    void payOutside(order);
    return new Promise(() => {});
  });
  void pay();
  await vi.waitFor(async () => expect(await sold()).toBe(1));
  expect((await pay()).outcome).toBe('paidBefore');
  expect(await sold()).toBe(1);
});

it('nothing is paid that can’t be noted or looked up', async () => {
  vi.mocked(keyValue.set).mockRejectedValue(new Error('full'));
  expect((await sellers.unlock.pay()).outcome).toBe('notStarted');
  expect((await sellers['coins by Alipay'].pay()).outcome).toBe('notStarted');
  expect(orders).toEqual([]);
  vi.mocked(keyValue.set).mockResolvedValue();
  cut = { at: 'purchase_record', when: 'before' };
  expect((await sellers.unlock.pay()).outcome).toBe('notStarted');
  expect(await sold()).toBe(0);
});
