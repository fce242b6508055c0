import { isRecord } from '@/core/isRecord';
import { list, number, record, text } from '@/core/loading/read';

/** How many replies a day everybody and members have, as far as the server says so. */
const readQuota = record({
  normal_max_times_per_date: number(),
  vip_max_times_per_date: number(),
});

/** Why there is no reply. After `failed` it can be tried again. */
export type Refusal =
  | { outcome: 'notLogin' | 'noService' | 'failed' }
  | { outcome: 'usedUp'; quota?: { normal: number; vip: number } };

export function refusalOf(code: unknown, data?: unknown): Refusal {
  if (Number(code) === 10001) return { outcome: 'notLogin' };
  if (Number(code) === 40001) return { outcome: 'noService' };
  if (Number(code) !== 10002) return { outcome: 'failed' };
  const { normal_max_times_per_date: normal, vip_max_times_per_date: vip } = readQuota(data) ?? {};
  const isKnown = normal !== undefined && vip !== undefined;
  return { outcome: 'usedUp', ...(isKnown && { quota: { normal, vip } }) };
}

/** What a frame of a reply brings. */
export interface Frame {
  content?: string;
  isLast?: boolean;
  refusal?: Refusal;
}

const broken: Frame = { refusal: { outcome: 'failed' } };

function parse(frame: string): unknown {
  try {
    return JSON.parse(frame);
  } catch {
    return undefined;
  }
}

/** Reads a frame of our own server, or of the outside service that it names for one model. */
export function readFrame(received: string, isOutside: boolean): Frame {
  const frame = parse(received);
  if (!isRecord(frame)) return broken;
  if (frame.type === 'error') return { refusal: refusalOf(frame.code, frame.data) };
  return isOutside ? readOutside(frame) : readOwn(frame);
}

function readOwn({ type, content }: Record<string, unknown>): Frame {
  if (type === 'done' || type === 'complete') return { isLast: true };
  if (type !== 'content' || content === undefined || content === null) return {};
  return typeof content === 'string' ? { content } : broken;
}

function readOutside({ header, payload, data }: Record<string, unknown>): Frame {
  const { code, status } = isRecord(header) ? header : {};
  if (Number(code)) return { refusal: refusalOf(code, data) };
  const choices = isRecord(payload) && isRecord(payload.choices) ? payload.choices : {};
  if (!Array.isArray(choices.text)) return broken;
  return {
    content: list(record({ content: text() }))(choices.text)
      .map((piece) => piece.content)
      .join(''),
    isLast: choices.status === 2 || status === 2,
  };
}
