import { afterAll, afterEach, beforeAll, describe, expect } from 'vitest';
import { createServer } from '@/server';
import type { Rule } from '@/server/dev/rules';
import { openDevice } from './device.mjs';

type Platform = Awaited<ReturnType<typeof createServer>>;
type Device = Awaited<ReturnType<typeof openDevice>>;

interface Start {
  layout?: 'phone' | 'tablet';
  /** The window's size in points, where it isn't the layout's usual one. */
  size?: { width: number; height: number };
  /** The page to open, such as `album/15`. */
  path?: string;
  /** One of the server's known users, who is signed in. */
  user?: string;
  /** The language that the user has chosen. */
  language?: 'CHT' | 'ENG';
  /** How much larger the system's letters are than usual. */
  fontScale?: number;
}

let platform: Platform | undefined;
let device: Device | undefined;

beforeAll(async () => {
  platform = await createServer({ port: 0, hasPlainSound: true });
});
afterEach(async () => {
  const problems = [...(device?.problems ?? [])];
  device?.close();
  device = undefined;
  await develop('reset');
  expect(problems).toEqual([]);
});
afterAll(() => platform?.close());

async function develop(order: string, body?: unknown) {
  const address = `${platform!.url}/__dev/${order}`;
  const reply = await fetch(address, { method: 'POST', body: JSON.stringify(body) });
  expect(reply.status, await reply.text()).toBe(200);
}

/** The stand-in platform server of this file's walks. Each walk starts with its first content. */
export const server = {
  read: async <T>(path: string) => (await (await fetch(platform!.url + path)).json()) as T,
  /** Answers differently from now on. */
  rule: (rule: Rule) => develop('rules', rule),
};

/** Starts the app on a pretend device. Whatever it reports as a problem fails the walk. */
async function open(os: 'android' | 'ios', { path, user = 'musicvip', ...system }: Start = {}) {
  const opened = await openDevice({
    bundle: process.env[`CORVALA_${os.toUpperCase()}_BUNDLE`]!,
    os,
    ...system,
    platform: platform!.url,
    user,
    link: path && `corvala://app/${path}`,
  });
  device = opened;
  const { find, press, pointOn, texts } = opened;

  /** Waits until the part with this label or text is there, and returns it. */
  async function see(name: string) {
    await expect.poll(() => find(name), { message: name }).toBeDefined();
    return find(name)!;
  }
  async function tap(name: string) {
    let before: string | undefined;
    /** Whether the part can be pressed, and has come to rest. */
    function rests() {
      const part = find(name);
      const point = part && JSON.stringify(pointOn(part));
      const isSame = point !== undefined && point === before;
      before = point;
      return isSame;
    }
    await expect.poll(rests, { message: `${name} can be pressed` }).toBe(true);
    const part = find(name)!;
    press(part);
    return pointOn(part);
  }
  return Object.assign(opened, {
    see,
    /** Presses the part with this label or text, once it is there. */
    tap,
    /**
     * Taps like an impatient finger: the second tap hits the same spot soon after the first, but
     * surely meets `upcoming`.
     */
    async tapTwice(name: string, upcoming: string) {
      const spot = await tap(name);
      const timestamp = Date.now() + 300;
      press(await see(upcoming), { ...spot, timestamp });
    },
    /** Waits until this text stands in the window. */
    says: (text: string) => expect.poll(texts).toContain(text),
    /** Presses what plays, and waits for the sound. */
    async play(name: string) {
      await tap(name);
      await expect.poll(() => opened.sound?.playing).toBe(true);
      return opened.sound!;
    },
  });
}

/** Describes walks once for Android and once for iOS. */
export function onBothSystems(
  walks: (system: {
    os: 'android' | 'ios';
    open: (start?: Start) => ReturnType<typeof open>;
  }) => void,
) {
  describe.each(['android', 'ios'] as const)('%s', (os) =>
    walks({ os, open: (start) => open(os, start) }),
  );
}
