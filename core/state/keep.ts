import { keyValue } from '@/core/device/keyValue';
import { inTurn } from '../inTurn';

interface Manner<Value> {
  /**
   * Makes sound what was kept, and what is about to be. Without a result there is nothing worth
   * keeping: the entry goes. When it throws, the entry counts as unreadable and stays as it is.
   */
  read(value: unknown): Value | undefined;
  /** The value while nothing is kept, or nothing that can be used. */
  first: Value;
  /** Keeps the value as plain text, not as JSON; `read` gets that text. */
  isText?: boolean;
  /** Reading also mends the entry: writes it anew as it was read, or removes it. */
  mends?: boolean;
}

/** A value that stays on the device. Every promise fails when the device's store does. */
export interface Kept<Value> {
  get(): Promise<Value>;
  /** Fails rather than overwrite an entry that couldn't be read before. */
  set(value: Value): Promise<void>;
  /** Puts the next value in the place of the one that is kept; the same one writes nothing. */
  change(next: (value: Value) => Value): Promise<Value>;
  remove(): Promise<void>;
}

/** Entries that hold something which the app hasn't seen, as reading them failed. */
const unseen = new Set<string>();

const toText = (value: unknown, isText?: boolean) =>
  value === undefined ? undefined : isText ? String(value) : JSON.stringify(value);

/** What a text holds; nothing when it isn't JSON. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const write = (entry: string, text: string | undefined) =>
  text === undefined ? keyValue.remove(entry) : keyValue.set(entry, text);

/**
 * Keeps a value on the device under the name of its entry, whatever is asked of it one after
 * another. What belongs to a user has an entry of its own for each:
 *
 *     const draftOf = (userId: number) => keep(`@corvala/draft/v1/${userId}`, { read, first: '' });
 *     await draftOf(7).change((draft) => `${draft}!`);
 *
 * Without a name, as for guests who have no entry, nothing is ever kept.
 */
export function keep<Value>(name: string | undefined, manner: Manner<Value>): Kept<Value> {
  const { read, first, isText, mends } = manner;
  if (name === undefined) {
    return {
      get: async () => first,
      set: async () => {},
      change: async (next) => next(first),
      remove: async () => {},
    };
  }

  const look = async () => {
    unseen.add(name);
    const text = await keyValue.get(name);
    const value = text ? read(isText ? text : parse(text)) : undefined;
    unseen.delete(name);
    return { text, value };
  };

  return {
    get: () =>
      inTurn(name, async () => {
        const { text, value } = await look();
        const sound = toText(value, isText);
        if (mends && text && sound !== text) await write(name, sound);
        return value ?? first;
      }),
    async set(value) {
      const text = toText(read(value), isText);
      await inTurn(name, async () => {
        if (unseen.has(name) && (await keyValue.get(name))) throw new Error('unseen entry');
        await write(name, text);
        unseen.delete(name);
      });
    },
    change: (next) =>
      inTurn(name, async () => {
        const before = (await look()).value ?? first;
        const after = next(before);
        if (after === before) return before;
        const value = read(after);
        await write(name, toText(value, isText));
        return value ?? first;
      }),
    remove: () =>
      inTurn(name, async () => {
        await keyValue.remove(name);
        unseen.delete(name);
      }),
  };
}
