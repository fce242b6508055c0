import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alipay } from '@/core/device/alipay';
import { wechat } from '@/core/device/wechat';
import { buyWithCoins } from './coinPurchase';
import { billTill, payByChannel, type Channel } from './payChannels';

const opened = {
  code: 200,
  data: {
    out_trade_no: 'T 1',
    pay_info: 'order',
    partnerId: 'p',
    prepayId: 'i',
    nonceStr: 'n',
    timeStamp: '1',
    package: 'k',
    sign: 's',
  },
};

const asked: string[] = [];

function serve(...replies: unknown[]) {
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(address.replace(/.*\/v1\/|&?from=.*/g, ''));
    const reply = replies.shift();
    if (reply === 'lost') throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify(reply));
  });
}

beforeEach(() => {
  asked.length = 0;
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const pay = (channel: Channel) =>
  payByChannel({ channel, till: billTill('purchase'), body: { purchase_record_id: 7 } });

const paid = { code: 200, purchase_record_id: 7 };

it.each<[Channel, unknown, unknown[], string, (string | number)?]>([
  ['alipay', '9000', [opened, paid], 'paid', 200],
  ['wechat', 0, [opened, paid], 'paid', 200],
  ['wechat', 0, [opened, { code: 62503 }], 'notYet', 62503],
  ['alipay', '9000', [opened, { code: 5 }], 'unclear', 5],
  ['alipay', '9000', [opened, 'lost'], 'unanswered'],
  ['alipay', '6001', [opened], 'cancelled'],
  ['alipay', '4000', [opened], 'busy'],
  ['alipay', '8000', [opened], 'notPaid', '8000'],
  ['wechat', -2, [opened], 'notPaid', -2],
  ['alipay', '9000', [{ code: 84203 }], 'alreadyPaid', 84203],
  ['alipay', '9000', [{ code: 5 }], 'refused', 5],
  ['alipay', '9000', [{ code: 200, data: {} }], 'notOpened'],
  ['wechat', 0, [{ code: 200, data: { out_trade_no: '1', sign: 's' } }], 'notOpened'],
  ['alipay', '9000', ['lost'], 'notOpened'],
])('%s says %s, the server %j: %s', async (channel, said, replies, outcome, code = 0) => {
  vi.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus: said as string });
  vi.spyOn(wechat, 'pay').mockResolvedValue({ errCode: said as number });
  const steps = replies.length;
  serve(...replies, paid, paid);
  expect(await pay(channel)).toMatchObject({ outcome, code });
  const [trade, query] = [
    `purchase/app_${channel}_pay_trade/?`,
    `purchase/app_${channel}_pay_query/?out_trade_no=T%201`,
  ];
  expect(asked).toEqual([trade, query].slice(0, steps));
});

it('asks for nothing without WeChat, and keeps the signed order out of the log', async () => {
  vi.mocked(wechat.isInstalled).mockResolvedValueOnce(false);
  serve(opened, paid);
  expect((await pay('wechat')).outcome).toBe('notInstalled');
  expect(asked).toEqual([]);

  vi.spyOn(alipay, 'pay').mockResolvedValue({ resultStatus: '9000', result: 'order' } as never);
  await pay('alipay');
  expect(JSON.stringify(vi.mocked(console.info).mock.calls)).not.toContain('order');
});

it.each([
  [{ code: 200, coin_balance: 5 }, 'bought'],
  [{ code: 62104 }, 'signedOut'],
  [{ code: 84002 }, 'noSuchItem'],
  [{ code: 84010 }, 'tooFewCoins'],
  [{ code: 84011 }, 'owned'],
  [{ success: true }, 'refused'],
  ['lost', 'unknown'],
])('coins buy one thing in one request: %j is %s', async (reply, outcome) => {
  serve(reply);
  const bought = await buyWithCoins({ purchasable_item_id: 3, product_id: 4 });
  expect(bought.outcome).toBe(outcome);
  expect(asked).toEqual(['purchase/submit/?']);
});
