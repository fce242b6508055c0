import { forUser, route } from '../http/router';
import { openTrade, queryTrade, type Channel } from '../money/payments';
import { expressOf } from '../money/purchases';

type Pack = {
  id: number;
  /** Amount in hundredths of a coin; one coin costs one yuan. */
  coins: number;
  /** In simplified Chinese only, as the platform sends it. */
  slogan: string;
  /** True when something is sent by post with the pack. */
  isShipped?: boolean;
};

const packs: Pack[] = [
  { id: 801, coins: 600, slogan: '一首歌的时间' },
  { id: 802, coins: 1200, slogan: '一季听雨' },
  { id: 803, coins: 3000, slogan: '' },
  { id: 804, coins: 6800, slogan: '够开半年听曲会员' },
  { id: 805, coins: 12800, slogan: '' },
  {
    id: 806,
    coins: 32800,
    isShipped: true,
    slogan: '附手绘书签一套',
  },
];

const packRecord = ({ id, coins, slogan, isShipped = false }: Pack) => ({
  product_id: id,
  coin_count: coins,
  price: coins,
  slogan,
  need_address: isShipped,
});

const trade = (channel: Channel) =>
  forUser({ code: 62104 }, (call) => {
    const { state, user, body } = call;
    const pack = packs.find(({ id }) => id === body.product_id);
    if (!pack) return { code: 62501 };
    if (pack.isShipped && !expressOf(call)) return { code: 62508 };
    return openTrade(state, user, {
      channel,
      amount: pack.coins,
      subject: user,
      onPaid() {
        user.coin_balance += pack.coins;
        return true;
      },
      receipt: () => ({ code: 62502, coin_balance: user.coin_balance }),
    });
  });

export const coinRoutes = [
  route('GET', 'coin_item', () => ({
    can_buy: true,
    status_text: '',
    objects: packs.map(packRecord),
  })),
  route('POST', 'wechat/app/coin_trade', trade('wechat')),
  route('GET', 'wechat/app/query_coin_trade', queryTrade('wechat')),
  route('POST', 'alipay/coin_trade', trade('alipay')),
  route('GET', 'alipay/query_coin_trade', queryTrade('alipay')),
];
