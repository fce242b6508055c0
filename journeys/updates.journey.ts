import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { answer, comeBack, gone, holdAnswers, keeps, press, says, shown } from './walk';

test('the feed is liked, heard and answered, and stays when the server is gone', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates', user: 'listener' });
  await press(page, '赞 999');
  await shown(page, '赞 999+').first().waitFor();
  const likes = async () =>
    (await server.requests('/api/v1/favorite/update/')).map(({ method, path }) => method + path);
  await expect.poll(likes).toEqual(['POST/api/v1/favorite/update/24/']);
  await press(page, '赞 412');
  await press(page, '赞 413');
  await shown(page, '赞 412').waitFor();
  await expect
    .poll(async () => (await likes()).map((one) => one.split('/')[0]))
    .toEqual(['POST', 'POST', 'DELETE']);

  // The second track plays, also when it is pressed while the first one is still loading.
  await press(page, '播放 邮戳');
  await press(page, '播放 渡口，天亮以前');
  await shown(page, '暂停 渡口，天亮以前').waitFor();

  await shown(page, '留言板').first().click();
  const field = page.getByRole('textbox').filter({ visible: true });
  await field.fill('猫下船了吗？');
  await field.press('Enter');
  await says(page, '猫下船了吗？');

  // The feed may have been loaded again since it was liked.
  await keeps(page, 'update', /"favorite_count":(999|1000)/);
  await server.rule({ path: '/api/v1/update/', status: 502 });
  await page.reload();
  await shown(page, '赞 999+').first().waitFor();
});

test('its tracks are whole for whoever has become a member meanwhile', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates', user: 'listener' });
  await press(page, '播放 邮戳');
  await says(page, '邮戳 (试听)');
  await server.clearRequests();
  await server.changeUser('listener', { is_vip: true });
  await comeBack(page);
  // The feed and the running queue ask for it.
  await expect.poll(async () => (await server.requests('/api/v1/update/')).length).toBe(2);
  await press(page, '暂停 邮戳');
  await press(page, '播放 邮戳');
  await gone(page.getByText('邮戳 (试听)'));
});

test('a like that the server refuses turns back', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates', user: 'listener' });
  await server.rule({ path: '/api/v1/favorite/update/24/', status: 403, body: {} });
  let release = await holdAnswers(page, '/api/v1/favorite/update/24/');
  await press(page, '赞 999');
  await gone(shown(page, '赞 999'));
  release();
  await shown(page, '赞 999').waitFor();

  // One that was taken back meanwhile doesn't come back, though that is refused too.
  release = await holdAnswers(page, '/api/v1/favorite/update/24/');
  await press(page, '赞 999');
  await shown(page, '赞 999+').first().click();
  const refusal = page.waitForResponse((response) => response.request().method() === 'DELETE');
  release();
  await refusal;
  await press(page, '赞 999');
});

test('a like asks for a sign-in when the session has ended', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates', user: 'listener' });
  await shown(page, '赞 999').waitFor();
  await page.context().clearCookies();
  expectProblem(/status of 401/);
  await press(page, '赞 999');
  await press(page, '前往登录/注册');
  await expect.poll(() => page.url()).toContain('FullScreenLogin');
});

test('the album of an audio opens with its title, before anything has come', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates' });
  const release = await holdAnswers(page, '/api/v1/album/15/');
  await page.getByRole('link', { name: /邮戳/ }).click();
  await page.getByRole('heading', { name: '晚风邮局' }).waitFor();
  release();
  await says(page, '寄往旧居');
});

test('what was typed under one update waits there, and isn’t sent under another', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Updates', user: 'listener' });
  const field = page.getByRole('textbox').filter({ visible: true });
  for (const [place, text] of [
    [0, ''],
    [1, ''],
    [0, '猫下船了吗？'],
  ] as const) {
    await shown(page, '留言板').nth(place).click();
    await field.waitFor();
    await expect.poll(() => field.inputValue()).toBe(text);
    if (place === 0) await field.fill('猫下船了吗？');
    await press(page, '关闭');
    await gone(field);
  }
});

test('an update leads to the radio play whose season it names, also by a track', async () => {
  const play = await (await fetch(`${server.url}/api/v1/audio_drama_comp/3/`)).json();
  const [season] = play.audio_dramas;
  const { objects } = await (await fetch(`${server.url}/api/v1/update/?limit=1`)).json();
  const source = { ...season, source_type: 'AudioDrama', source_id: season.audio_drama_id };
  const audios = [{ ...season.audios[0], source }];
  const profile = { ...objects[0].profile, nickname: 'قمر' };
  const update = { ...objects[0], profile, audio_dramas: [season], audios };
  await server.rule({ path: '/api/v1/update/', body: { objects: [update], meta: {} } });
  const page = await openApp({ device: 'phone', path: '/app/Updates' });
  // A name that runs from right to left doesn't turn the app's words behind it.
  const isInOrder = (name: Element) => {
    const words = document.createRange();
    words.selectNodeContents(name.nextSibling!);
    return words.getBoundingClientRect().left >= name.getBoundingClientRect().right;
  };
  expect(await page.getByRole('link', { name: 'قمر' }).evaluate(isInOrder)).toBe(true);
  const opensPlay = async () => {
    await expect.poll(() => page.url()).toContain('/audio_drama_comp/3');
    await says(page, /潮汐有声/);
  };
  await server.rule({ path: '/api/v1/audio_drama_comp/', status: 503, times: 1 });
  await press(page, /^灯塔值班日记/);
  await says(page, '网络有误，请稍后重试');
  expect(page.url()).toContain('/Updates');
  await press(page, /^灯塔值班日记/);
  await opensPlay();
  await page.goBack();
  await page.getByRole('link', { name: /灯塔值班日记/ }).click();
  await opensPlay();
  await page.goBack();
  await press(page, /^播放 /);
  await press(page, /^打开播放器/);
  await press(page, /^灯塔值班日记/);
  await opensPlay();
});

test('today’s edition opens what it tells of, and says what this app can’t open', async () => {
  const card = { cover: '', inside_title: '', sub_items: [] };
  await server.rule({
    path: '/api/v1/today_edition/newest/',
    times: 1,
    body: {
      cards: [
        { ...card, text: '没有的', cover: '/media/empty-cover.png', content_type: 'AppThemes' },
        {
          ...card,
          text: '慢船',
          cover: '/media/empty-cover.png',
          content_type: 'Album',
          open_content_params: { id: 17 },
        },
        {
          ...card,
          text: '听雨茶杯',
          cover: '/media/empty-cover.png',
          content_type: 'Product',
          open_content_params: { id: 14, showFloatingBack: false },
        },
      ],
    },
  });
  const page = await openApp({ device: 'tablet', path: '/app/TodayNewest' });
  await press(page, '没有的');
  await answer(page, '当前App版本不支持打开，请更新App', '好');
  await gone(page.getByText('NaN'));
  await press(page, '慢船');
  await expect.poll(() => page.url()).toContain('/17');
  await page.goBack();
  await press(page, '听雨茶杯');
  await expect.poll(() => page.url()).toContain('showFloatingBack=false');
});
