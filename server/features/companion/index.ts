import { setTimeout as pause } from 'node:timers/promises';
import { isRecord } from '@/core/isRecord';
import { dateTime } from '../../dates';
import { forUser, route, talk, typed, type Call } from '../../http/router';
import { keep, type User } from '../../state';
import { pick } from './picks';
import { answerTo } from './talk';

/** How many answers a day everybody and members get. */
const QUOTA = { normal: 10, vip: 100 };

const used = keep((_: User) => ({ day: '', times: 0 }));

/** Counts an answer, unless today's are used up. */
function takeAnswer(user: User): boolean {
  const count = used(user);
  const today = dateTime().slice(0, 10);
  if (count.day !== today) Object.assign(count, { day: today, times: 0 });
  if (count.times >= (user.is_vip ? QUOTA.vip : QUOTA.normal)) return false;
  count.times += 1;
  return true;
}

const usedUp = {
  code: 10002,
  data: { normal_max_times_per_date: QUOTA.normal, vip_max_times_per_date: QUOTA.vip },
};

/** The app asks for a language in what it tells the model before the listener's words. */
function columnOf(instructions: string) {
  if (instructions.includes('请用繁體中文')) return 1;
  return instructions.includes('请用English') ? 2 : 0;
}

/** The answer to a conversation as a language model would give it, in small pieces. */
async function* piecesFor(messages: unknown, think: number) {
  const all = (Array.isArray(messages) ? messages : [])
    .filter(isRecord)
    .map(({ content }) => String(content));
  const said = all.at(-1) ?? '';
  const words = said.split('--- 听友本次消息 ---\n').at(-1)!;
  const answer = answerTo(words, Math.floor(all.length / 2))[columnOf(all.join('\n'))];
  await pause(think);
  for (const piece of answer.match(/[\s\S]{1,3}/gu) ?? []) {
    yield piece;
    await pause(50);
  }
}

const model = (name: string, think: number) =>
  talk(`/ws/chat_yinyin_${name}`, async function* ({ user, body }) {
    if (!user) return yield { type: 'error', code: 10001 };
    if (!takeAnswer(user)) return yield { type: 'error', ...usedUp };
    for await (const content of piecesFor(body.messages, think)) yield { type: 'content', content };
    yield { type: 'done' };
  });

/** An outside service has frames of its own. */
const outsideModel = talk('/ws/outside_model', async function* ({ body }) {
  const { message } = (body.payload ?? {}) as { message?: { text?: unknown } };
  const frame = (content: string, status: number) => ({
    header: { code: 0, status },
    payload: { choices: { status, text: [{ content }] } },
  });
  for await (const piece of piecesFor(message?.text, 500)) yield frame(piece, 1);
  yield frame('', 2);
});

const textsIn = (value: unknown) => (Array.isArray(value) ? value.map(String) : []);

function recommend(call: Call) {
  const { previousPrompts, previousWorkIds, limit, language } = call.body;
  const prompt = typed(call, 'prompt').trim();
  if (prompt === '') return { code: 400 };
  const wish = {
    prompt,
    before: textsIn(previousPrompts),
    heard: textsIn(previousWorkIds),
    limit: Math.min(Number(limit) || 6, 6),
    column: language === 'CHT' ? 1 : language === 'ENG' ? 2 : 0,
  } as const;
  return { code: 200, data: pick(wish, call) };
}

/** Yinyin, who talks with listeners and picks music for them. */
export const companionRoutes = [
  model('deepseek_v3', 500),
  model('deepseek_r1', 1500),
  outsideModel,
  route(
    'GET',
    'chat_ai/auth',
    forUser({ code: 10001 }, ({ user, origin }) => {
      if (!takeAnswer(user)) return usedUp;
      const url = `${origin.replace(/^http/, 'ws')}/ws/outside_model/`;
      return { code: 200, data: { url, role_init: '你是一只温暖的小狗。' } };
    }),
  ),
  route('POST', 'chat_ai/recommend_music', forUser({ code: 10001 }, recommend)),
];
