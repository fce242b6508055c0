import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

interface Form {
  page: string;
  /** The field that one writes in last, by its label. */
  field: string;
  /** Sends the form; the keyboard's return key does where there is none. */
  button?: string;
  /** What tells the error, and closes it. */
  error: string;
  close?: string;
}

const forms: Form[] = [
  {
    page: 'FullScreenLogin',
    field: '密码',
    button: '登录',
    error: '邮箱/岚栖号或密码错误，请检查',
    close: '好的',
  },
  {
    page: 'ChangeNickname',
    field: '新昵称（不超过15个字）',
    button: '确定修改',
    error: '网络有误，请稍后重试',
    close: '好的',
  },
  {
    page: 'FullAddressAdd',
    field: '收件人姓名',
    button: '确定',
    error: '请输入联系电话',
    close: '好的',
  },
  { page: 'album/15', field: '记录下您的心情、感悟', error: '发送失败，请稍后重试' },
];

onBothSystems(({ os, open }) => {
  // Scroll views on iOS keep clear of the keyboard by themselves.
  test.runIf(os === 'android')('the keyboard covers nothing of a form under a header', async () => {
    const { tap, size, visible } = await open({ path: 'FullScreenLogin' });
    await tap('密码');
    const room = ({ props }: { props: { paddingBottom?: number } }) =>
      props.paddingBottom === size.height / 2;
    await expect.poll(() => visible(room)).toHaveLength(1);
  });

  test.each([
    { path: 'PortraitMusicVideosFlat', before: ['留言 1'], field: '记录下您的心情、感悟' },
    { path: 'Agent', before: [], field: '发消息' },
    { path: 'MyWorld', before: ['家园小事'], field: '给小院起个名字' },
  ])('the keyboard covers nothing of the field at the foot of $path', async (page) => {
    const { tap, see, keyboard, places } = await open({ path: page.path });
    for (const name of [...page.before, page.field]) await tap(name);
    await expect.poll(() => keyboard.isOpen).toBe(true);
    const field = await see(page.field);
    await expect.poll(() => keyboard.covers(places.placeOf(field))).toBe(false);
  });

  test('a high panel of the garden fits between status bar and keyboard', async () => {
    const { tap, see, keyboard, places, insets } = await open({ path: 'MyWorld' });
    for (const name of ['祈祈福', '愿…']) await tap(name);
    const field = await see('愿…');
    const isCovered = () => !keyboard.isOpen || keyboard.covers(places.placeOf(field));
    await expect.poll(isCovered).toBe(false);
    expect(places.placeOf(await see('收起')).y).toBeGreaterThanOrEqual(insets.top);
  });

  // Others don't count the letters of which a word is composed.
  test.runIf(os === 'ios')('the last word of the longest name can be composed', async () => {
    const { see, tap, keyboard } = await open({ path: 'ChangeNickname' });
    const label = '新昵称（不超过15个字）';
    const written = async () => (await see(label)).props.text;
    const name = '灯'.repeat(14);
    keyboard.write(await see(label), `${name}ni hao`);
    await expect.poll(written).toBe(`${name}ni hao`);
    keyboard.write(await see(label), `${name}你好`);
    await expect.poll(written).toBe(`${name}你好`);
    await tap('确定修改');
    const sent = () => server.read<unknown[]>('/__dev/requests');
    const body = { nickname: `${name}你` };
    await expect.poll(sent).toContainEqual(expect.objectContaining({ method: 'PATCH', body }));
  });

  test.each([
    { path: 'WorkSearch', before: [] },
    { path: 'WorkTopTabs', before: ['搜索'] },
  ])('the keyboard leaves when a search word is pressed in $path', async ({ path, before }) => {
    const { tap, says, keyboard } = await open({ path });
    for (const name of before) await tap(name);
    await says('热门搜索');
    await tap('搜索');
    await expect.poll(() => keyboard.isOpen).toBe(true);
    await tap('三幕庭院');
    await says('搜索结果：');
    await expect.poll(() => keyboard.isOpen).toBe(false);
  });

  test('the keyboard’s return key only closes it after the number of a gift card', async () => {
    const { tap, see, keyboard } = await open({ path: 'CardOrCouponExchange' });
    const field = '请输入兑换号码';
    await tap(field);
    await expect.poll(() => keyboard.isOpen).toBe(true);
    keyboard.write(await see(field), '10004000');
    keyboard.send();
    await expect.poll(() => keyboard.isOpen).toBe(false);
    const sent = await server.read<{ path: string }[]>('/__dev/requests');
    expect(sent.filter(({ path }) => path.includes('gift_card_record'))).toEqual([]);
  });

  test('the keyboard hides no error of a form on a tablet that lies', async () => {
    const { follow, tap, see, find, keyboard, places } = await open({ layout: 'tablet' });
    await see('首页');
    await server.rule({ path: '/api/v1/profile/*', method: 'PATCH', status: 500 });
    await server.rule({ path: '/api/v1/message/', method: 'POST', drop: true });
    for (const { page, field, button, error, close } of forms) {
      follow(`corvala://app/${page}`);
      await tap(field);
      await expect.poll(() => keyboard.isOpen).toBe(true);
      keyboard.write(await see(field), '灯');
      if (button) await tap(button);
      else keyboard.send();
      await see(error);
      const isCovered = () => keyboard.covers(places.placeOf(find(close ?? error)!));
      await expect.poll(isCovered, { message: page }).toBe(false);
      if (close) await tap(close);
    }
  });
});
