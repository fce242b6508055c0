import { act } from '@/core/acting/act';
import { settings } from '@/core/device/settings';
import { openSocket, type Socket } from '@/core/device/socket';
import { cutText } from '@/core/cutText';
import { emit } from '@/core/events';
import { isRecord } from '@/core/isRecord';
import { text } from '@/core/loading/read';
import { getState } from '@/core/state';
import { readFrame, refusalOf, type Refusal } from './frames';
import { instructionsIn } from './instructions';
import { LONGEST, type Message } from './messages';
import { chosenModel } from './models';

/** `stopped`: the listener ended the reply; `content` is what had come until then. */
export type Reply = { outcome: 'answered' | 'stopped'; content: string } | Refusal;

interface Options {
  /** Ends the reply. */
  signal: AbortSignal;
  /** Called with the whole text so far, whenever more has come. */
  onContent(content: string): void;
}

/** How long the other end may be silent, and how long a reply may take, in ms. */
const PATIENCE = { silence: 45_000, reply: 180_000 };

/** How many of the latest messages are sent. */
const MOST_SENT = 14;

type Sent = Pick<Message, 'role' | 'content'>;

/** The latest messages, beginning with one of the listener's. */
function latest(messages: readonly Message[]): Sent[] {
  const last = messages.slice(-MOST_SENT).map(({ role, content }) => ({ role, content }));
  return last.slice(last.findIndex(({ role }) => role === 'user'));
}

interface Line {
  address: string;
  /** What is sent once the line stands. */
  request: object;
  isOutside: boolean;
}

function ownLine(model: string, messages: Sent[], instructions: string): Line {
  const said = messages.at(-1)!;
  const content = `${instructions}\n\n--- 听友本次消息 ---\n${said.content}`;
  return {
    address: `${getState().host.replace(/^http/i, 'ws').replace(/\/+$/, '')}/ws/chat_yinyin_${model}/`,
    request: { messages: [...messages.slice(0, -1), { ...said, content }] },
    isOutside: false,
  };
}

/** The server lends the address of the outside service. It is a key to it, so it is never kept. */
async function outsideLine(
  messages: Sent[],
  instructions: string,
  signal: AbortSignal,
): Promise<Line | Refusal> {
  const asked = await act(
    {
      path: ['chat_ai', 'auth'],
      method: 'GET',
      success: 'code',
      patience: PATIENCE.silence,
      signal,
    },
    { success: 'lent' },
  );
  const { code, data } = asked.reply;
  if (asked.outcome !== 'lent' || !isRecord(data)) return refusalOf(code, data);
  const { id, user } = getState().my_profile;
  const system = [text()(data.role_init), instructions].filter(Boolean).join('\n\n');
  return {
    address: text()(data.url),
    isOutside: true,
    request: {
      header: { app_id: settings.chatAppId, uid: cutText(user.username || String(id), 200) },
      parameter: {
        chat: {
          domain: 'spark-x',
          temperature: 0.5,
          max_tokens: 2048,
          thinking: { type: 'disabled' },
        },
      },
      payload: { message: { text: [{ role: 'system', content: system }, ...messages] } },
    },
  };
}

/** Has the chosen model answer a conversation, whose last message is the listener's. */
export async function startYinyinReply(
  messages: readonly Message[],
  { signal, onContent }: Options,
): Promise<Reply> {
  const { current_language, chat_yinyin_selected_model_id: chosen, my_profile } = getState();
  if (my_profile.id < 0) return { outcome: 'notLogin' };
  const { id: model } = chosenModel(chosen);
  const instructions = instructionsIn(current_language || 'CHS');
  const sent = latest(messages);
  const line =
    model === 'spark'
      ? await outsideLine(sent, instructions, signal)
      : ownLine(model, sent, instructions);
  if (signal.aborted) return { outcome: 'stopped', content: '' };
  const reply = 'outcome' in line ? line : await listen(line, { signal, onContent });
  if (reply.outcome === 'notLogin') emit('sessionDoubted');
  return reply;
}

function listen(line: Line, { signal, onContent }: Options): Promise<Reply> {
  return new Promise((resolve) => {
    let content = '';
    let socket: Socket | undefined;
    let silence: ReturnType<typeof setTimeout>;

    function end(reply: Reply) {
      clearTimeout(silence);
      clearTimeout(whole);
      signal.removeEventListener('abort', stop);
      socket?.close();
      resolve(reply);
    }
    const fail = () => end({ outcome: 'failed' });
    const stop = () => end({ outcome: 'stopped', content });
    const finish = () => (content.trim() ? end({ outcome: 'answered', content }) : fail());
    const wait = () => {
      clearTimeout(silence);
      silence = setTimeout(fail, PATIENCE.silence);
    };

    const whole = setTimeout(fail, PATIENCE.reply);
    signal.addEventListener('abort', stop);
    wait();
    try {
      socket = openSocket(line.address, {
        onOpen() {
          wait();
          socket?.send(JSON.stringify(line.request));
        },
        onText(received) {
          wait();
          const { content: more, isLast, refusal } = readFrame(received, line.isOutside);
          if (refusal) return end(refusal);
          if (more) {
            if (content.length + more.length > LONGEST.chat) return fail();
            content += more;
            onContent(content);
          }
          if (isLast) finish();
        },
        onClose: (code = 1000) => (code === 1000 || code === 1005 ? finish() : fail()),
        onError: fail,
      });
    } catch {
      // The address that the server named isn't valid.
      fail();
    }
  });
}
