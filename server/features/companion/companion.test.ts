import { expect, it } from 'vitest';
import WebSocket from 'ws';
import { audioById } from '../../content';
import { useServer } from '../../testing';
import { answerTo } from './talk';

const { url, signedIn, client, develop } = useServer();

const wish = (prompt: string, more = {}) => ({ prompt, language: 'CHS', limit: 6, ...more });

it('picks music that fits the words, and other music the next time', async () => {
  const ask = await signedIn('listener');
  const pick = async (body: object) =>
    (await ask('POST', 'chat_ai/recommend_music/', body)).data.works as { id: string }[];
  const characters = (works: { id: string }[]) =>
    new Set(works.map(({ id }) => audioById.get(Number(id))!.character));

  const run = await pick(wish('晨跑的时候听什么'));
  expect(run).toHaveLength(6);
  expect(characters(run)).toEqual(new Set(['sport']));
  expect(characters(await pick(wish('朋友来了，想热闹一点')))).toEqual(new Set(['lively']));
  const calmer = wish('再安静一点', {
    previousPrompts: ['晨跑的时候听什么'],
    previousWorkIds: run.map(({ id }) => id),
  });
  expect(characters(await pick(calmer))).toEqual(new Set(['lively']));
  const reading = wish('再安静一点', { previousPrompts: ['下雨天看书'] });
  expect(characters(await pick(reading))).toEqual(new Set(['sleep']));
  const again = await pick({ ...calmer, prompt: '晨跑的时候听什么' });
  expect(again.filter(({ id }) => run.some((one) => one.id === id))).toEqual([]);
  expect(await pick(wish('……'))).toEqual([]);
  expect(await client()('POST', 'chat_ai/recommend_music/', wish('雨'))).toMatchObject({
    code: 10001,
  });
});

it('answers so many times a day, and members more often', async () => {
  const login = await fetch(`${url()}/api/v1/user/login/`, {
    method: 'POST',
    body: JSON.stringify({ username_or_email: 'listener', password: 'corvala-dev' }),
  });
  const cookie = login.headers.get('set-cookie')!.split(';')[0]!;
  const auth = async () =>
    (await fetch(`${url()}/api/v1/chat_ai/auth/`, { headers: { cookie } })).json();
  for (let times = 0; times < 10; times++) expect(await auth()).toMatchObject({ code: 200 });

  const socket = new WebSocket(`${url().replace('http', 'ws')}/ws/chat_yinyin_deepseek_v3/`, {
    headers: { cookie },
  });
  const frame = new Promise((resolve) =>
    socket.on('message', (data) => resolve(JSON.parse(String(data)))),
  );
  socket.on('open', () => socket.send('{"messages":[{"role":"user","content":"早"}]}'));
  expect(await frame).toEqual({
    type: 'error',
    code: 10002,
    data: { normal_max_times_per_date: 10, vip_max_times_per_date: 100 },
  });
  socket.close();
  await develop('PATCH', 'users/listener', { is_vip: true });
  expect(await auth()).toMatchObject({ code: 200 });
});

it.each([
  ['最近一直在听《慢船》', /吉他、口琴/],
  ['我今天好累', /水/],
  ['推荐几首歌', /帮我选曲/],
  ['好的。', /不用急着/],
  ['好多事都没做完', /我在听/],
])('to %s it has something to say', (words, answer) => {
  expect(answerTo(words, 0)[0]).toMatch(answer);
});
