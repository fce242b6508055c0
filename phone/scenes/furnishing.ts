import { useEffect, useEffectEvent } from 'react';
import { isRecord } from '@/core/isRecord';
import { announcer } from '@/core/kit/announcer';
import { useRecord } from '@/core/loading';
import { needed, number, record, table, text, type Reader } from '@/core/loading/read';
import type { Texts } from '@/core/state/language';
import type { Place } from '@/shared/scenes/pieces';

const alert = announcer({
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  failed: [
    '配置载入失败，请检查网络后重试',
    '配置載入失敗，請檢查網絡後重試',
    'Configuration loading failed. Please check your network and try again.',
  ],
} satisfies Texts);

/** Something that stands in the listener's room. */
export interface Furnishing extends Place {
  key: string;
  picture: string;
}

interface Room {
  furnishings: Furnishing[];
  /** True when the server wouldn't tell. */
  isRefused: boolean;
}

const readWebAddress = (value: unknown) =>
  /^https?:\/\//i.test(text()(value)) ? text()(value) : undefined;

const readItems = table(
  record({
    top: needed(number()),
    left: needed(number()),
    width: needed(number()),
    height: needed(number()),
    url: needed(readWebAddress),
  }),
);

/** The server's code for a room in which nothing stands yet. */
const EMPTY = 40001;

export const readRoom: Reader<Room> = (reply) => {
  if (!isRecord(reply)) return undefined;
  const { code, data } = reply;
  const items = code === 200 && isRecord(data) ? readItems(data.items) : {};
  return {
    furnishings: Object.entries(items).map(([key, { top, left, width, height, url }]) => ({
      key,
      picture: url,
      at: [left, top],
      size: [width, height],
    })),
    isRefused: code !== 200 && code !== EMPTY,
  };
};

/** A room opens without its furnishings when they take longer than this. */
const PATIENCE_MS = 5000;

/** What the listener has put into their room; says so when that can't be told. */
export function useFurnishings() {
  const {
    record: room,
    status,
    isOutdated,
  } = useRecord({
    request: { path: ['my_room_config', 'my_config'], patience: PATIENCE_MS },
    read: readRoom,
    isAnew: true,
  });
  const isLoading = status === 'loading';
  const isUnheard = !isLoading && (room === undefined || isOutdated);
  const fault = isUnheard ? '[-1]' : room?.isRefused ? '[0]' : '';
  const complain = useEffectEvent(() => alert.say(alert.words().failed + fault));
  useEffect(() => {
    if (fault) void complain();
  }, [fault]);
  return { furnishings: room?.furnishings ?? [], isLoading };
}
