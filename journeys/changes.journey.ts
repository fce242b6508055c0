import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import type { RouteTable } from '@/core/navigation/table';
import { table as padTable } from '@/pad/routes/table';
import { table as phoneTable } from '@/phone/routes/table';
import { openApp, server } from './harness';
import {
  addressOf,
  answer,
  follow,
  gone,
  holdAnswers,
  pathOf,
  press,
  says,
  showControls,
  shown,
  signIn,
} from './walk';

/*
 * What must stop, follow or stay away after a change: one journey for each such rule, on the page
 * where it is easiest to see.
 */

const film = '/app/short_video_comp/3/landscape/0';

const films = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')].map(({ paused, currentTime, readyState }) => ({
      paused,
      hasPlayed: currentTime > 0,
      isReady: readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
    })),
  );

const music = (page: Page) =>
  page.evaluate(() => {
    const { getState, getActiveIndex, getQueue } = globalThis.corvalaDevice!.player!;
    return { state: getState(), title: getQueue()[getActiveIndex() ?? -1]?.title };
  });

/** Opens a product from a film's page, which stays below it. */
async function openCup(page: Page) {
  await press(page, '听雨茶杯');
  await expect.poll(() => pathOf(page)).toMatch(/product/i);
}

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('a film stops when another page covers it, even one that was still loading', async () => {
    const page = await openApp({ device, path: film });
    await expect.poll(() => films(page)).toMatchObject([{ paused: false, hasPlayed: true }]);
    await openCup(page);
    await expect.poll(() => films(page)).toMatchObject([{ paused: true }]);
    await page.goBack();
    await shown(page, '全屏').waitFor();
    expect(await films(page)).toMatchObject([{ paused: true }]);

    const other = await openApp({ device });
    const release = await holdAnswers(other, '/media/videos/');
    await follow(other, film);
    await openCup(other);
    release();
    await expect.poll(() => films(other)).toMatchObject([{ isReady: true }]);
    expect(await films(other)).toMatchObject([{ paused: true, hasPlayed: false }]);
  });

  test('a locked page opens as soon as its reader has become a member', async () => {
    const page = await openApp({ device, path: '/app/article/7', user: 'listener' });
    await server.changeUser('listener', { coin_balance: 90_000 });
    await press(page, '解锁该文章');
    await press(page, '开通会员');
    await page.getByRole('radio', { name: /岚币支付/ }).click();
    await press(page, '立即支付');
    await answer(page, '开通成功', '好');
    await page.goBack();
    await page.getByText('听惯了').waitFor();
    await gone(shown(page, '解锁该文章'));
  });

  test('a member whose session has ended is asked to sign in, not to become a member', async () => {
    const page = await openApp({ device, path: '/app/album/14', user: 'vip' });
    await shown(page, '播放 云梯故障').waitFor();
    await page.context().clearCookies();
    await follow(page, '/app/album/15');
    await page.waitForFunction(() => JSON.parse(localStorage.root).my_profile.id === -1);
  });

  test('pages of one’s own only ask visitors to sign in', async () => {
    const tables: Record<string, RouteTable> = { phone: phoneTable, tablet: padTable };
    const { rows } = tables[device]!;
    const isOwn = (name: string) =>
      Object.values(tables).some((table) => table.rows[name]?.isOwn === true);
    const page = await openApp({ device });
    await shown(page, '播放').first().waitFor();
    await server.clearRequests();
    for (const name of Object.keys(rows).filter(isOwn)) {
      const row = rows[name]!;
      await follow(page, `/app/${addressOf(row, name, row.in[0]!)}`);
      await expect.poll(() => pathOf(page)).toContain(name);
      const ask = shown(page, '前往登录');
      await expect.poll(() => ask.count(), { message: name }).toBe(1);
      await gone(page.getByRole('textbox').filter({ visible: true }));
    }
    expect(await server.requests('/api/v1/profile')).toEqual([]);
  });
});

test('members’ music stops when its listener signs out, and what is free plays on', async () => {
  const page = await openApp({ path: '/app/music_package/1', user: 'vip' });
  const signOut = async () => {
    await follow(page, '/app/Settings');
    await press(page, '登出');
    await expect
      .poll(() => page.evaluate(() => JSON.parse(localStorage.root).my_profile.id))
      .toBe(-1);
  };
  await press(page, '播放 厨房，早上七点');
  await expect.poll(() => music(page)).toEqual({ state: 'playing', title: '厨房，早上七点' });
  await signOut();
  await page.getByText('这首音乐需要开通会员才能收听').waitFor();
  await expect.poll(() => music(page)).toEqual({ state: 'paused', title: '厨房，早上七点' });
  await press(page, '播下一首');
  await expect.poll(() => music(page)).toEqual({ state: 'playing', title: '门没有锁' });
});

test.each([
  [
    'to the companion',
    '/app/ChatYinyin',
    async (page: Page) => page.getByTestId('yinyin-picks-input'),
  ],
  [
    'on a music card',
    '/app/music_cards',
    async (page: Page) => {
      await page.getByRole('tab', { name: /写下祝福/ }).click();
      return page.getByRole('textbox', { name: '送给' });
    },
  ],
])('what one user typed %s isn’t there for the next', async (_, path, find) => {
  const page = await openApp({ path, user: 'listener' });
  await (await find(page)).fill('小满');
  await page.getByRole('tab', { name: '我的' }).click();
  await press(page, '设置');
  await press(page, '登出');
  await says(page, '欢迎回到岚栖');
  await signIn(page, 'vip');
  await expect
    .poll(() => page.evaluate(() => JSON.parse(localStorage.root).my_profile.user.username))
    .toBe('vip');
  await page.getByRole('tab', { name: '探索' }).click();
  await expect.poll(async () => (await find(page)).inputValue()).toBe('');
});

test('a coupon that was taken back is neither counted nor sent', async () => {
  const page = await openApp({ path: '/app/ShopCar', user: 'vip' });
  const total = () =>
    page
      .getByText(/^合计:/)
      .filter({ visible: true })
      .first()
      .innerText();
  await page.getByRole('checkbox', { name: '选择 听茶·雨前龙井' }).click();
  await press(page, '结算');
  await press(page, /选择收货地址|远航/);
  await press(page, /^选此地址/);
  const before = await total();
  await press(page, /选择优惠券/);
  await press(page, /满载而归/);
  await expect.poll(total).not.toBe(before);
  await press(page, /满载而归/);
  await press(page, '清除选择');
  await expect.poll(total).toBe(before);
  await press(page, '提交订单');
  await page.waitForURL('**/Pay?*');
  const [bill] = await server.requests('/api/v1/purchase/prepay/');
  expect(bill!.body).toMatchObject({ coupon: { coupon_record_id: -1 } });
});

test('a message that never arrived isn’t taken for an older one with the same words', async () => {
  const page = await openApp({ path: '/app/article/1', user: 'listener' });
  const words = '水刚好烧开。';
  const input = page.getByPlaceholder('请留下您的感悟、思考');
  const board = page.getByText(words, { exact: true }).and(page.locator(':not(textarea)'));
  const write = async () => {
    await press(page, '写留言');
    await input.fill(words);
    await press(page, '发布');
  };
  await write();
  await input.waitFor({ state: 'detached' });
  await board.waitFor();

  await server.rule({ method: 'POST', path: '/api/v1/article_message/', drop: true });
  await write();
  await says(page, '发送失败，请稍后重试');
  await expect.poll(() => input.inputValue()).toBe(words);
  await expect.poll(() => board.count()).toBe(1);
});

test('an order can be confirmed until its buyer has the goods, and never again', async () => {
  const page = await openApp({ user: 'vip', path: '/app/PurchaseRecords' });
  const path = '/api/v1/purchase_record/';
  const records = async () => {
    const reply = await page.request.get(`${path}?limit=20`);
    return ((await reply.json()) as { objects: { purchase_record_id: number; status: number }[] })
      .objects;
  };
  const arrived = (await records()).find(({ status }) => status === 4)!;
  const confirm = shown(page, new RegExp(`^确认收货.*${arrived.purchase_record_id}$`));
  await confirm.click();
  await answer(page, '您是否确认收货？', '确定');
  await answer(page, '确认收货成功', '好');
  await confirm.waitFor({ state: 'detached' });
  await page.reload();
  await shown(page, /^确认收货/)
    .first()
    .waitFor();
  await gone(confirm);
});

/**
 * Has media report their old place until a seek has arrived, as those of devices do, and counts
 * their reports.
 */
const holdSeeks = (page: Page) =>
  page.evaluateHandle(() => {
    const place = Object.getOwnPropertyDescriptor(HTMLMediaElement.prototype, 'currentTime')!;
    const waiting = new Map<HTMLMediaElement, number>();
    const seeks = {
      reports: 0,
      arrive() {
        Object.defineProperty(HTMLMediaElement.prototype, 'currentTime', place);
        for (const [media, seconds] of waiting) media.currentTime = seconds;
      },
    };
    Object.defineProperty(HTMLMediaElement.prototype, 'currentTime', {
      configurable: true,
      get: place.get,
      set(this: HTMLMediaElement, seconds: number) {
        if (!waiting.has(this)) this.addEventListener('timeupdate', () => (seeks.reports += 1));
        waiting.set(this, seconds);
      },
    });
    return seeks;
  });

const barOf = (page: Page) => page.getByRole('slider', { name: '播放进度' });

test.each([
  [
    'a track',
    '/app/album/12',
    async (page: Page) => {
      await press(page, '播放专辑');
      await press(page, /^打开播放器/);
    },
  ],
  [
    'a film',
    film,
    async (page: Page) => {
      await expect.poll(() => films(page)).toMatchObject([{ hasPlayed: true }]);
      await showControls(page);
    },
  ],
])('the progress bar of %s never goes back while a seek is on its way', async (_, path, start) => {
  const page = await openApp({ path });
  await start(page);
  const bar = barOf(page);
  await expect.poll(async () => Number(await bar.getAttribute('aria-valuenow'))).toBeGreaterThan(0);
  const seeks = await holdSeeks(page);
  const reports = () => seeks.evaluate((all) => all.reports);
  const places = await bar.evaluateHandle((element) => {
    const seen: number[] = [];
    const look = () => seen.push(Number(element.getAttribute('aria-valuenow')));
    new MutationObserver(look).observe(element, { attributeFilter: ['aria-valuenow'] });
    return seen;
  });
  for (let times = 0; times < 3; times += 1) await bar.press('ArrowRight');
  await expect.poll(reports).toBeGreaterThan(5);
  await seeks.evaluate((all) => all.arrive());
  const before = await reports();
  await expect.poll(async () => (await places.jsonValue()).at(-1)).toBeGreaterThan(15);
  await expect.poll(reports).toBeGreaterThan(before + 5);
  const seen = await places.jsonValue();
  expect(seen).toEqual(seen.toSorted((one, other) => one - other));
});
