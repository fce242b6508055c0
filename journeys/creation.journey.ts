import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import {
  answer,
  follow,
  gone,
  holdAnswers,
  keeps,
  pathOf,
  press,
  says,
  shown,
  swipeRow,
} from './walk';

const api = '/api/v1/';

test('a musician applies for a position, and staff decides on who applied', async () => {
  const musician = await openApp({ device: 'tablet', path: '/app/theme/1', user: 'musician' });
  await press(musician, '申请');
  await says(musician, '申请中');
  await server.rule({ path: `${api}application/apply_in/`, body: { code: 61301 }, times: 1 });
  await press(musician, '申请');
  await answer(musician, '您已申请过了');

  const staff = await openApp({ device: 'tablet', path: '/app/theme/1', user: 'staff' });
  await server.rule({ path: `${api}application/deny_in/`, body: { code: 63402 }, times: 1 });
  await press(staff, '拒绝 苏半夏');
  const question = staff.getByRole('dialog', { name: /您确定要拒绝/ });
  await question.getByRole('button', { name: '确定' }).click();
  await answer(staff, '该申请非申请状态，请重新打开再试一次');
  await question.getByRole('button', { name: '确定' }).click();
  await question.waitFor({ state: 'detached' });
  await gone(shown(staff, '批准 苏半夏'));
  await press(staff, '批准 沈未央');
  await staff.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await gone(shown(staff, /^批准/));

  await musician.reload();
  await says(musician, '为一座灯塔写首歌');
  await shown(musician, '申请').waitFor();
  await gone(musician.getByText('申请中'));
});

test('staff lets a theme through only when the server has, and the list follows', async () => {
  const page = await openApp({ path: '/app/Workhub', user: 'staff' });
  await says(page, '为一座灯塔写首歌');
  await page.getByRole('tab', { name: '待审核' }).click();
  await press(page, '会唱歌的路牌');
  await page.getByText(/^该需求还未通过审核/).waitFor();

  const approve = async () => {
    await press(page, '通过审核');
    await answer(page, '您是否要通过审核？', '确定');
  };
  await server.rule({ path: `${api}theme_status/*`, body: { code: 64102 }, times: 1 });
  await approve();
  await says(page, '发生错误，请稍后重试[64102]');
  await expect.poll(() => page.getByText(/^该需求还未通过审核/).count()).toBe(1);
  await approve();
  await says(page, '处理成功');
  await shown(page, '撤销通过审核').waitFor();
  await gone(page.getByText(/^该需求还未通过审核/));

  await server.clearRequests();
  await page.goBack();
  await gone(shown(page, '会唱歌的路牌'));
  expect(await server.requests(`${api}theme_to_be_approved_preview/`)).toHaveLength(1);
});

test('a tablet pages through themes and opens one, and keeps none that wait for staff', async () => {
  const themes = (type: number) => `/app/Themes?themeType=${type}`;
  const page = await openApp({ device: 'tablet', path: themes(6), user: 'staff' });
  await says(page, '大寒小曲');
  await page.mouse.move(500, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return shown(page, '听雨计划').count();
    })
    .toBe(1);
  await press(page, '听雨计划');
  await says(page, /已经录了二十三场/);
  expect(pathOf(page)).toBe('/app/theme/2?immersiveTopBar=true&in=Discover');

  await follow(page, themes(-1));
  await says(page, '会唱歌的路牌');
  await keeps(page, 'theme_approved_preview', /大寒小曲/);
  await server.rule({ path: `${api}theme_*`, status: 502 });
  await page.reload();
  await shown(page, '加载失败，点此重试').waitFor();
  await follow(page, themes(6));
  await says(page, '大寒小曲');
});

test('a theme that was restricted since staff last saw it stays so unless they pick otherwise', async () => {
  const page = await openApp({ path: '/app/Workhub', user: 'staff' });
  await press(page, /为一座灯塔写首歌/);
  await says(page, '目前可见范围为：全部人可见');
  await page.goBack();
  const patch = { only_visible_to_labourer: true };
  await page.context().request.patch('/api/v1/theme/1/', { data: patch });
  await press(page, /为一座灯塔写首歌/);
  await says(page, '目前可见范围为：仅制作组可见');
  await server.clearRequests();
  await press(page, '设置可见范围');
  await says(page, '处理成功');
  const [sent] = (await server.requests(`${api}theme/1/`)).filter(({ body }) => body);
  expect(sent?.body).toEqual(patch);
});

test('a piece is composed while the listener is elsewhere, plays, and is deleted', async () => {
  const page = await openApp({ path: '/app/NewComposition', user: 'vip' });
  const words = page.getByPlaceholder('描述您的灵感');
  await words.fill('雨后的第一班地铁');
  await press(page, '开始作曲');
  await answer(page, '请选择一个作曲片段库');
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /沈未央/ }).click();

  const tasks = `${api}zivramuse_task/`;
  await server.rule({ method: 'POST', path: tasks, body: { code: 49999 }, times: 1 });
  await press(page, '开始作曲');
  await answer(page, '发送未知错误，请稍后重试 [49999]');
  await expect.poll(() => words.inputValue()).toBe('雨后的第一班地铁');

  // The piece is under way, but neither that nor anything else is heard for a moment.
  await server.rule({ method: 'POST', path: tasks, drop: 'answer', times: 1 });
  await page.route(`**${tasks}*`, async (route) => {
    if (route.request().method() === 'POST')
      await server.rule({ method: 'GET', path: tasks, status: 502, times: 1 });
    await route.fallback();
  });
  await press(page, '开始作曲');
  await answer(page, '发生错误，请检查网络并重试');
  await press(page, '开始作曲');
  await shown(page, '正在作曲，请稍候').waitFor();
  await expect.poll(() => words.inputValue()).toBe('');

  await page.getByRole('link', { name: '查看我的创作' }).click();
  await says(page, '正在创作');
  await press(page, /^播放 雨后的第一班地铁/);
  await shown(page, /^暂停 雨后的第一班地铁/).waitFor();

  const remove = async () => {
    await swipeRow(page, page.getByText('雨后的第一班地铁', { exact: true }).last());
    await press(page, /^删除 雨后的第一班地铁/);
    await answer(page, '您是否要删除“雨后的第一班地铁 · 小品”？', '确定');
  };
  await server.rule({ method: 'DELETE', path: `${tasks}*`, status: 500, times: 1 });
  await remove();
  await says(page, '发生错误，请检查网络并重试');
  await shown(page, /雨后的第一班地铁/)
    .first()
    .waitFor();
  await server.rule({ method: 'DELETE', path: `${tasks}*`, body: { code: 40001 }, times: 1 });
  await remove();
  await answer(page, '您尚未登录，请先登录/注册', '再看看');
  await shown(page, /雨后的第一班地铁/)
    .first()
    .waitFor();
  await remove();
  await page.getByText(/此处暂无任何作品/).waitFor();
});

test('a piece of one’s own is no favourite, and lights no track, that has its number', async () => {
  const album = await (await fetch(`${server.url}/api/v1/album/12/`)).json();
  const { audio_id, filename_without_suffix: name } = album.audios[0];
  const page = await openApp({ path: '/app/ZivraMuse', user: 'listener' });
  await page.route(`**${api}zivramuse_task/*`, async (route) => {
    const reply = await (await route.fetch()).json();
    const [first, ...others] = reply.objects;
    await route.fulfill({
      json: { ...reply, objects: [{ ...first, task_id: audio_id }, ...others] },
    });
  });
  await server.rule({
    path: `${api}favorite_music/favorite_status/`,
    body: { code: 200, favorited: true, favorite_music_id: 1 },
  });
  await page.getByRole('tab', { name: '我的创作' }).click();
  await press(page, /^播放 雨停了/);
  await shown(page, /^暂停 雨停了/).waitFor();
  await press(page, /^打开播放器/);
  await press(page, '收藏');
  await says(page, '仅支持收藏专辑和作品的音乐');
  await press(page, '关闭');
  await follow(page, '/app/album/12');
  const track = shown(page, `播放 ${name}`).first();
  await track.waitFor();
  expect(await track.getAttribute('aria-current')).toBe('false');
});

test('a new piece waits in the list of works as long as the server says so', async () => {
  const page = await openApp({ path: '/app/ZivraMuse', user: 'vip' });
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  await tab('我的创作');
  await page.getByText(/此处暂无任何作品/).waitFor();
  await tab('作曲工具');
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /沈未央/ }).click();
  await page.getByRole('textbox').fill('雨后的第一班地铁');
  const tasks = `${api}zivramuse_task/`;
  const body = { task_id: 3_000_001, task_status: 0, before_count: 0 };
  await server.rule({ path: `${tasks}*`, status: 502 });
  await server.rule({ method: 'POST', path: tasks, body });
  const release = await holdAnswers(page, tasks);
  await press(page, '开始作曲');
  await page.getByRole('textbox').fill('末班车');
  release();
  await says(page, '正在作曲，请稍候');
  await expect.poll(() => page.getByRole('textbox').inputValue()).toBe('末班车');
  await tab('我的创作');
  await says(page, '排队等候');

  // Only the server's word that there is no such piece takes it away.
  const question = `${tasks}query_status/`;
  await server.rule({ path: question, body: { code: 200, data: [] } });
  await server.clearRequests();
  await expect.poll(async () => (await server.requests(question)).length).toBeGreaterThan(1);
  await says(page, '排队等候');
  await server.rule({ path: `${tasks}${body.task_id}/`, status: 404 });
  await page.getByText(/此处暂无任何作品/).waitFor();
});

test('a finished piece that was deleted on another device leaves when it is to be played', async () => {
  const page = await openApp({ path: '/app/ZivraMuse', user: 'listener' });
  await page.getByRole('tab', { name: '我的创作' }).click();
  const [stays, leaves] = ['雨停了，屋檐还在数数', '凌晨两点，冰箱和我都醒着'];
  await says(page, leaves);
  await page.request.delete(`${api}zivramuse_task/1/`);
  expectProblem(/status of 404/);
  await press(page, /^播放 雨停了/);
  await shown(page, /^暂停 雨停了/).waitFor();
  await press(page, /^播放 凌晨两点/);
  await gone(page.getByText(leaves));
  await says(page, stays);
});

test('a piece that was never asked for isn’t taken for an older one with the same words', async () => {
  const page = await openApp({ path: '/app/NewComposition', user: 'listener' });
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /沈未央/ }).click();
  await page.getByPlaceholder('描述您的灵感').fill('雨停了，屋檐还在数数');
  await server.rule({ method: 'POST', path: `${api}zivramuse_task/`, status: 502 });
  await press(page, '开始作曲');
  await answer(page, '发生错误，请检查网络并重试');
});

test('a piece is composed once though its line was dead before, too', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/NewComposition', user: 'vip' });
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /苏半夏/ }).click();
  await page.getByPlaceholder('描述您的灵感').fill('雨后的第一班地铁');
  const tasks = `${api}zivramuse_task/`;
  await server.rule({ path: tasks, status: 502 });
  await server.rule({ method: 'POST', path: tasks, drop: 'answer' });
  await press(page, '开始作曲');
  await answer(page, '发生错误，请检查网络并重试');
  await server.clearRules();
  await press(page, '开始作曲');
  await shown(page, '等待作曲，预计1分钟').waitFor();
  const sent = await server.requests(tasks);
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('libraries that failed to load come when they are asked for', async () => {
  const storages = `${api}zivramuse_composition_clip_storage/`;
  await server.rule({ path: storages, status: 502 });
  const page = await openApp({ device: 'tablet', path: '/app/NewComposition' });
  await shown(page, '请选择作曲片段库 选择作曲片段库').waitFor();
  await server.clearRules();
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /沈未央/ }).waitFor();
});

test('a piece that was deleted elsewhere is followed no longer', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/NewComposition', user: 'vip' });
  await press(page, /^请选择作曲片段库/);
  await page.getByRole('radio', { name: /苏半夏/ }).click();
  await page.getByPlaceholder('描述您的灵感').fill('……');
  await press(page, '开始作曲');
  await shown(page, '等待作曲，预计1分钟').waitFor();
  await server.rule({ path: `/api/v1/zivramuse_task/*`, status: 404, body: {} });
  await shown(page, '开始作曲').waitFor();
});
