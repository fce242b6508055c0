import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { alipay } from '@/core/device/alipay';
import { appState } from '@/core/device/appState';
import { keyValue } from '@/core/device/keyValue';
import { network } from '@/core/device/network';
import { showAlert, showLoading } from '@/core/kit/overlay';
import { endSession, mergeProfile, storeProfile } from '@/core/session';
import { openState } from '@/core/state';
import type { Bill } from '../bills';
import { payBill } from '../payBill';
import { buyCoins } from '../recharge/buyCoins';
import { payOnce } from './payOnce';
import { payWithCoins } from './payWithCoins';

vi.mock('@/core/kit/overlay');
vi.mock('@/core/device/network', () => ({ network: { type: async () => 'wifi' } }));

const stored = new Map<string, string>();
type Answer = object | 'lost';
/** What the server answers, by the end of the path; 'lost' for a line that breaks. */
const answers = new Map<string, Answer>();
/** Answers that come once, before those. */
const firstAnswers = new Map<string, Answer>();
let asked: string[] = [];
/** Whether the server knows the buyer; if not, it answers as to a guest. */
const setSession = (isOpen: boolean) =>
  answers.set('user/login_status', isOpen ? { code: 12201, username: 'user7' } : { code: 12202 });
const signIn = () => {
  setSession(true);
  storeProfile({ id: 7, nickname: '', user: { username: 'user7' } }, 'user7');
};
/** What the server lists as bought, the latest first. */
const setPurchases = (...objects: object[]) => answers.set('purchase_record', { objects });
const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
/** Answers the question whether to pay again. */
const insist = (yes: boolean) => vi.mocked(showAlert).mockResolvedValueOnce(yes ? 1 : 0);

beforeEach(async () => {
  stored.clear();
  answers.clear();
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => stored.get(key) ?? null);
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, value) => void stored.set(key, value));
  vi.spyOn(keyValue, 'remove').mockImplementation(async (key) => void stored.delete(key));
  vi.mocked(showAlert).mockReset();
  vi.mocked(showLoading).mockReturnValue(Object.assign(() => {}, { setText() {} }));
  vi.stubGlobal('fetch', async (url: string) => {
    const path = new URL(url).pathname.replace('/api/v1/', '').replace(/\/$/, '');
    asked.push(path);
    const answer = firstAnswers.get(path) ?? answers.get(path) ?? 'lost';
    firstAnswers.delete(path);
    if (answer === 'lost') throw new TypeError();
    return new Response(JSON.stringify(answer));
  });
  await openState('phone');
  signIn();
  mergeProfile(7, { coin_balance: 9000 });
  asked = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const isWanted = () => true;

it('a payment that breaks off counts as open once it is noted, and before that as not begun', async () => {
  const witness = { is: 'bill', billId: 5, sent: Date.now() } as const;
  const breakOff = (isNoted: boolean) =>
    payOnce({
      thing: 'cup',
      isWanted,
      async pay({ remember }) {
        if (isNoted) await remember(witness);
        throw new Error();
      },
    });
  expect(await breakOff(false)).toMatchObject({ outcome: 'notStarted' });
  expect(await breakOff(true)).toMatchObject({ outcome: 'unanswered', isOpen: true });
});

describe('coins whose payment got no answer', () => {
  const order = { path: ['subscribe', 'submit'], body: {} };
  const refusals = { notLogin: 62104 };
  const buy = () => payWithCoins({ productId: 3, order, refusals, loading: '', isWanted });

  it('may still be taken for a while, so more are paid only on request', async () => {
    setPurchases();
    expect(await buy()).toMatchObject({ outcome: 'unanswered', isOpen: true });
    answers.set('subscribe/submit', { code: 200 });
    asked = [];
    insist(false);
    expect((await buy()).outcome).toBe('declined');
    expect(asked).not.toContain('subscribe/submit');

    pass(3);
    expect((await buy()).outcome).toBe('paid');
    expect(showAlert).toHaveBeenCalledTimes(1);
  });

  const details = [{ product_id: 3 }];
  const old = { purchase_record_id: 8, status: 2, total_fee: 1000, details };
  const bought = { purchase_record_id: 9, status: 0, total_fee: 1800, details };
  const bill: Bill = { purchase_record_id: 5, total_fee: 1000, discount: 0, goods: '1x1' };
  /** Pays the same goods, ordered anew in another number or for the first time. */
  const payGoods = (purchase_record_id: number) =>
    payBill({ ...bill, purchase_record_id, goods: '1x2' }, 'coins', isWanted);

  it('have paid a new purchase of the product, whatever it came to with its postage', async () => {
    firstAnswers.set('purchase_record', { objects: [old] });
    setPurchases(bought, old);
    expect(await buy()).toMatchObject({ outcome: 'paid', reply: { purchase_record_id: 9 } });
  });

  it('have paid no purchase that was there before', async () => {
    setPurchases(old);
    expect((await buy()).outcome).toBe('unanswered');
  });

  describe('are found in a list that begins with the oldest', () => {
    const older = { ...old, purchase_record_id: 7 };
    const next = '/api/v1/purchase_record/later/';
    const setLater = (...objects: object[]) =>
      answers.set('purchase_record/later', { objects, meta: { next } });
    beforeEach(() => answers.set('purchase_record', { objects: [older, old], meta: { next } }));

    it('on a later page, though its server names that again and again', async () => {
      setLater();
      expect((await buy()).outcome).toBe('unanswered');
      // Two more were bought since, so the list has another end.
      setLater(
        bought,
        { ...bought, purchase_record_id: 10 },
        { ...bought, purchase_record_id: 11 },
      );
      expect(await buy()).toMatchObject({
        outcome: 'paidBefore',
        reply: { purchase_record_id: 9 },
      });
    });

    it('and while its end can’t be had, nothing is paid', async () => {
      expect((await buy()).outcome).toBe('notStarted');
      expect(asked).not.toContain('subscribe/submit');
    });
  });

  it('are found on the first page of a list that begins with the latest', async () => {
    answers.set('purchase_record', { objects: [bought, old], meta: { next: '/older/' } });
    answers.set('subscribe/submit', { code: 200 });
    expect((await buy()).outcome).toBe('paid');
    expect(asked).toEqual(['purchase_record', 'subscribe/submit']);
  });

  it.each([0, 1, 2, 4])('have paid a new purchase in state %i', async (status) => {
    firstAnswers.set('purchase_record', { objects: [old] });
    setPurchases({ ...bought, status }, old);
    expect((await buy()).outcome).toBe('paid');
  });

  it.each([3, 7, undefined])('may have paid one in state %s, or not', async (status) => {
    firstAnswers.set('purchase_record', { objects: [old] });
    setPurchases({ ...bought, status }, old);
    expect((await buy()).outcome).toBe('unanswered');
    pass(60);
    asked = [];
    insist(false);
    expect((await buy()).outcome).toBe('declined');
    expect(asked).toEqual(['purchase_record']);
  });

  it('are looked for once more by who says late that they pay again', async () => {
    setPurchases(old);
    await buy();
    asked = [];
    vi.mocked(showAlert).mockImplementationOnce(async () => {
      pass(1.5);
      return 1;
    });
    expect((await buy()).outcome).toBe('left');
    expect(asked).toEqual(['purchase_record']);
    setPurchases(bought, old);
    expect((await buy()).outcome).toBe('paidBefore');
  });

  describe.each([
    ['a membership', buy],
    ['goods', payGoods],
  ])('for %s', (_, pay) => {
    it('are looked for after the session has ended, too', async () => {
      setPurchases();
      expect((await pay(9)).outcome).toBe('unanswered');
      pass(3);
      setSession(false);
      asked = [];
      expect((await pay(10)).outcome).toBe('notLogin');
      signIn();
      setPurchases(bought);
      expect((await pay(10)).outcome).toBe('paidBefore');
      expect(asked.filter((path) => /submit|coin_pay/.test(path))).toEqual([]);
    });

    it('may still be taken a second time once the first time was found', async () => {
      setPurchases(old);
      await pay(9);
      insist(true);
      expect((await pay(10)).outcome).toBe('unanswered');
      setPurchases(bought, old);
      expect((await pay(11)).outcome).toBe('paidBefore');
      insist(false);
      expect((await pay(11)).outcome).toBe('declined');
      setPurchases({ ...bought, purchase_record_id: 10 }, bought, old);
      expect((await pay(11)).outcome).toBe('paidBefore');
    });
  });

  /** Tries twice without an answer, long ago. */
  async function buyInVain() {
    setPurchases(old);
    for (let tries = 0; tries < 2; tries++) {
      await buy();
      pass(3);
    }
  }

  it('are looked for at once after any number of tries, as a dead line answers slowly', async () => {
    await buyInVain();
    answers.set('purchase_record', 'lost');
    asked = [];
    expect((await buy()).outcome).toBe('unanswered');
    expect(asked).toEqual(['purchase_record']);
  });

  it('aren’t taken for those of last month because a guest has no purchases', async () => {
    setPurchases();
    setSession(false);
    expect((await buy()).outcome).toBe('notLogin');
    signIn();
    setPurchases(old);
    answers.set('subscribe/submit', { code: 200 });
    expect((await buy()).outcome).toBe('paid');
  });

  it('are paid by nobody while it is unknown whether no purchases means a guest', async () => {
    setPurchases();
    answers.set('user/login_status', 'lost');
    expect((await buy()).outcome).toBe('notStarted');
    expect(asked).not.toContain('subscribe/submit');
  });

  it('are found late, after more tries that failed, and told of once', async () => {
    await buyInVain();
    answers.set('subscribe/submit', { code: 84010 });
    expect((await buy()).outcome).toBe('refused');
    setPurchases(bought, old);
    expect((await buy()).outcome).toBe('paidBefore');
    answers.set('subscribe/submit', { code: 200 });
    expect((await buy()).outcome).toBe('paid');
  });

  it.each([
    ['for want of coins', 84010, 2, 'paid'],
    ['for want of coins', 84010, 3, 'tooFewCoins'],
    ['as the bill was paid', 84203, 2, 'paid'],
    ['as the bill has run out', 84203, 3, 'alreadyPaid'],
  ])('whose repeated request is refused %s: %i, state %i', async (_, code, status, outcome) => {
    firstAnswers.set('purchase/coin_pay', 'lost');
    answers.set('purchase/coin_pay', { code });
    setPurchases({ purchase_record_id: 5, status });
    expect((await payBill(bill, 'coins', isWanted)).outcome).toBe(outcome);
    expect(stored.has('@payments:open_7')).toBe(outcome !== 'paid');
  });

  it.each([
    ['isn’t listed', []],
    ['is listed as waiting', [{ purchase_record_id: 5, status: 3 }]],
  ])('are offered again for the same bill that %s, as it can’t be paid twice', async (_, bills) => {
    setPurchases(...bills);
    expect((await payBill(bill, 'coins', isWanted)).outcome).toBe('unanswered');
    // Ordered anew, the same goods have another bill.
    insist(false);
    expect((await payGoods(6)).outcome).toBe('declined');
    answers.set('purchase/coin_pay', { code: 200 });
    expect((await payBill(bill, 'coins', isWanted)).outcome).toBe('paid');
  });
});

describe('an outside app', () => {
  const recharge = () =>
    buyCoins({ pack: { product_id: 1, need_address: false }, channel: 'alipay', isWanted });
  const query = 'alipay/query_coin_trade';
  const [paid, waiting] = [{ code: 62502, coin_balance: 9600 }, { code: 62503 }];

  /** Tells that this app goes to the background, or comes back. */
  let tell: Parameters<typeof appState.listen>[0];

  beforeEach(() => {
    vi.spyOn(appState, 'listen').mockImplementation((listener) => {
      tell = listener;
      return () => {};
    });
    answers.set('alipay/coin_trade', { code: 200, data: { out_trade_no: '1', pay_info: 'x' } });
  });

  it.each([
    ['6002', paid, 'paid', false],
    ['6002', waiting, 'notPaid', false],
    ['6002', 'lost', 'notPaid', true],
    ['9000', waiting, 'onItsWay', true],
    ['6001', 'lost', 'cancelled', false],
  ] as const)('says %s, and the server %j: %s', async (resultStatus, answer, outcome, isAsked) => {
    vi.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus });
    answers.set(query, answer);
    expect((await recharge()).outcome).toBe(outcome);
    expect(stored.has('@payments:open_7')).toBe(isAsked);
  });

  it('has its buyer sign in if the session was found to have ended meanwhile', async () => {
    vi.spyOn(alipay, 'pay').mockImplementation(async () => {
      endSession(7);
      return { resultStatus: '9000' };
    });
    expect((await recharge()).outcome).toBe('notLogin');
    expect(stored.has('@payments:open_7')).toBe(true);
  });

  it('isn’t paid once more while an earlier payment can’t be looked up offline', async () => {
    vi.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus: '9000' });
    answers.set(query, waiting);
    await recharge();
    insist(true);
    await recharge();
    vi.mocked(showAlert).mockReset();
    firstAnswers.set(query, 'lost');
    vi.spyOn(network, 'type').mockResolvedValueOnce('none').mockResolvedValueOnce('none');
    expect((await recharge()).outcome).toBe('offline');
    expect(showAlert).not.toHaveBeenCalled();
  });

  it('that isn’t there ends a payment with its usual words, and leaves nothing open', async () => {
    expect(await recharge()).toMatchObject({ outcome: 'notPaid', code: 'no Alipay' });
    expect(stored.has('@payments:open_7')).toBe(false);
  });

  it('that never answers is given up some time after the return', async () => {
    vi.spyOn(alipay, 'pay').mockReturnValue(new Promise(() => {}));
    answers.set(query, waiting);
    const end = recharge();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(asked).not.toContain(query);
    tell('background');
    tell('active');
    await vi.advanceTimersByTimeAsync(31_000);
    expect(await end).toMatchObject({ outcome: 'unanswered', isOpen: true });
  });
});
