import type { WebSocketRoute } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectProblem, openApp, server, type AppOptions } from './harness';
import { answer, follow, gone, pathOf, press, says, shown } from './walk';

/** Opens the conversation once the server has said that there is one. */
async function meet(options: AppOptions = {}) {
  const page = await openApp({ path: '/app/Discover', ...options });
  await page.waitForFunction(() => JSON.parse(localStorage.root ?? '{}').chat_yinyin_visible);
  await follow(page, '/app/ChatYinyin');
  await page.getByTestId('yinyin-mode-music').waitFor();
  return page;
}

const words = '/ws/chat_yinyin_deepseek_v3/';

test('a question outlives a broken line and a reload, and no other user sees it', async () => {
  const page = await meet({ user: 'listener' });
  await page.getByTestId('yinyin-mode-chat').click();
  const frames = [{ type: 'content', content: '早上' }];
  await server.rule({ path: words, frames, close: 1006, times: 1 });
  await page.getByTestId('yinyin-input').fill('睡不着，怎么办？');
  await press(page, '发送');
  await says(page, '连接暂时断开了。你的话还在，可以再试一次。');
  // What had come can still be read, but doesn't count as an answer.
  await says(page, '早上');

  await page.reload();
  await page.getByTestId('yinyin-mode-chat').click();
  await says(page, '睡不着，怎么办？');
  await gone(page.getByText('早上'));
  await press(page, '重新回复');
  await says(page, '把手机屏幕调暗，放远一点');
  await shown(page, '发送').waitFor();
  const [first, second] = (await server.requests(words)).map(({ body }) => body);
  expect(second).toEqual(first);

  // It stays as soon as the listener goes on from there.
  const broken = [{ type: 'content', content: '慢慢来' }];
  await server.rule({ path: words, frames: broken, close: 1006, times: 1 });
  await page.getByTestId('yinyin-input').fill('还是醒着');
  await press(page, '发送');
  await says(page, '连接暂时断开了。你的话还在，可以再试一次。');
  await page.getByTestId('yinyin-input').fill('好，听你的');
  await press(page, '发送');
  await shown(page, '发送').waitFor();
  const [sent] = (await server.requests(words)).at(-1)!.body as string[];
  expect(JSON.parse(sent!).messages.slice(-3)).toEqual([
    { role: 'user', content: '还是醒着' },
    { role: 'assistant', content: '慢慢来' },
    { role: 'user', content: expect.stringMatching(/好，听你的$/) },
  ]);
  await page.reload();
  await page.getByTestId('yinyin-mode-chat').click();
  await says(page, '好，听你的');
  await expect.poll(() => page.getByText('慢慢来', { exact: true }).count()).toBe(1);

  await page.request.post('/api/v1/user/login/', {
    data: { username_or_email: 'vip', password: 'corvala-dev' },
  });
  await page.reload();
  await page.getByTestId('yinyin-mode-chat').click();
  await says(page, '今天发生的事、心里的小念头，都可以和我聊。');
  await gone(page.getByText('睡不着，怎么办？'));
});

test('what has come of a stopped answer stays, and the day’s answers run out', async () => {
  const page = await meet({ user: 'listener', device: 'tablet' });
  await page.getByTestId('yinyin-mode-chat').click();
  await page.getByTestId('yinyin-input').fill('睡不着');
  await press(page, '发送', 'twice');
  await page.getByText(/^夜里醒着/).waitFor();
  await page.getByTestId('yinyin-mode-music').click();
  await page.getByTestId('yinyin-mode-chat').click();
  await page.getByText(/^夜里醒着/).waitFor();
  await shown(page, '发送').waitFor();
  await gone(page.getByText('先让身体歇一会儿就好'));

  const data = { normal_max_times_per_date: 10, vip_max_times_per_date: 100 };
  await server.rule({ path: words, frames: [{ type: 'error', code: 10002, data }] });
  await page.getByTestId('yinyin-input').fill('再说说');
  await press(page, '发送');
  const quota = '今天的对话次数用完了。普通用户每天 10 次，会员每天 100 次。';
  await answer(page, quota, '完成');
  await says(page, quota);
  await gone(shown(page, '重新回复'));
  await page.getByTestId('yinyin-mode-music').click();
  await page.getByTestId('yinyin-mode-chat').click();
  await shown(page, '重新回复').waitFor();
});

test('an answer that was still coming stays out of a new conversation', async () => {
  const page = await meet({ user: 'listener' });
  await page.getByTestId('yinyin-mode-chat').click();
  const lines: WebSocketRoute[] = [];
  await page.routeWebSocket(new RegExp(words), (line) => {
    line.onMessage(() => line.send('{"type":"content","content":"早上"}'));
    lines.push(line);
  });
  await page.getByTestId('yinyin-input').fill('睡不着');
  await press(page, '发送');
  await says(page, '早上');
  await press(page, '聊天设置');
  await press(page, '重新聊聊');
  await answer(page, '开始一段新对话？', '清除并开始');
  lines[0]!.send('{"type":"content","content":"，慢慢来"}');
  lines[0]!.send('{"type":"done"}');

  await page.getByTestId('yinyin-input').fill('再说说');
  await press(page, '发送');
  await says(page, '早上');
  await says(page, '再说说');
  await gone(page.getByText(/睡不着|慢慢来/));
});

test('a moment in words becomes music, without what can’t be heard', async () => {
  const page = await meet();
  await page.getByTestId('yinyin-picks-input').fill('下雨的晚上，一个人看书');
  await press(page, '帮我选曲');
  await page.getByRole('dialog').getByRole('button', { name: '先逛逛' }).click();
  await expect.poll(() => page.getByTestId('yinyin-picks-input').inputValue()).toContain('下雨');

  await page.request.post('/api/v1/user/login/', {
    data: { username_or_email: 'listener', password: 'corvala-dev' },
  });
  await page.reload();
  await page.waitForFunction(() => JSON.parse(localStorage.root).my_profile?.id > 0);
  await page.getByTestId('yinyin-picks-input').fill('下雨的晚上，一个人看书');
  await press(page, '帮我选曲');
  const first = page.getByRole('link', { name: /^查看专辑/ }).first();
  await first.waitFor();
  const asked = await server.requests('/api/v1/chat_ai/recommend_music/');
  expect(asked.at(-1)!.body).toMatchObject({ previousPrompts: [], limit: 6 });

  await server.rule({ path: '/api/v1/album/*', status: 403, times: 1 });
  expectProblem(/403/);
  await press(page, '播放全部');
  await page.getByText(/^已跳过 \d 首暂时无法播放的曲子。/).waitFor();
  await press(page, '暂停歌单');
  await press(page, '继续播放');
  await shown(page, '暂停歌单').waitFor();

  await first.click();
  await expect.poll(() => pathOf(page)).toMatch(/album\/\d+/i);
  await page.goBack();
  await page.getByText(/^已跳过/).waitFor();
});

test('Yinyin rests as soon as the listener asks for less motion', async () => {
  const page = await meet();
  const moves = () =>
    page.evaluate(() =>
      document
        .getAnimations()
        .some(
          ({ playState, effect }) =>
            playState === 'running' && effect?.getTiming().iterations === Infinity,
        ),
    );
  await expect.poll(moves).toBe(true);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect.poll(moves).toBe(false);
});
