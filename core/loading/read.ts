import { isRecord } from '@/core/isRecord';

/** A record as it came from outside. */
export type Fields = Record<string, unknown>;

/** Mends a value from outside, or answers undefined when it can't be used at all. */
export type Reader<Value> = (value: unknown) => Value | undefined;

interface Needed<Value> {
  (value: unknown): Value | undefined;
  isNeeded: true;
}

type Shape = Record<string, Reader<unknown> | Needed<unknown>>;

type Sound<Field> =
  Field extends Needed<infer Value>
    ? Value
    : Field extends (value: unknown) => infer Value
      ? Value
      : never;

type MayLack<Fields extends Shape> = {
  [Name in keyof Fields]: undefined extends Sound<Fields[Name]> ? Name : never;
}[keyof Fields];

type Tidy<Value> = { [Name in keyof Value]: Value[Name] };

/** The record that a reader with these fields gives. */
export type RecordOf<Fields extends Shape> = Tidy<
  { [Name in Exclude<keyof Fields, MayLack<Fields>>]: Sound<Fields[Name]> } & {
    [Name in MayLack<Fields>]?: Sound<Fields[Name]>;
  }
>;

/** What a reader answers: `type AlbumRecord = Read<typeof readAlbum>`. */
export type Read<Of extends Reader<unknown>> = NonNullable<ReturnType<Of>>;

const isMissing = (value: unknown) => value === undefined || value === null;

/** Reads a text; "" when there is none. */
export const text =
  () =>
  (value: unknown): string =>
    typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

function toNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** Reads a number, also one sent as a text; without one it is `otherwise`, or stays missing. */
export function number(): (value: unknown) => number | undefined;
export function number(otherwise: number): (value: unknown) => number;
export function number(otherwise?: number) {
  return (value: unknown) => toNumber(value) ?? otherwise;
}

export const flag =
  () =>
  (value: unknown): boolean =>
    value === true;

/** Keeps a missing value missing, instead of turning it into "", false or an empty list. */
export const maybe =
  <Value>(read: Reader<Value>): Reader<Value> =>
  (value) =>
    isMissing(value) ? undefined : read(value);

type Translated<Name extends string, Value> = { [Key in Name]: (value: unknown) => Value } & {
  [Key in `${Name}_${'cht' | 'eng'}`]: Reader<string>;
};

/** The fields of a text with its translations: `title`, `title_cht` and `title_eng`. */
export function inLanguages<Name extends string>(name: Name): Translated<Name, string>;
export function inLanguages<Name extends string, Value>(
  name: Name,
  read: (value: unknown) => Value,
): Translated<Name, Value>;
export function inLanguages(name: string, read: Reader<string> = text()) {
  return { [name]: read, [`${name}_cht`]: maybe(text()), [`${name}_eng`]: maybe(text()) };
}

/** Without this field the record is of no use, and is left out. */
export const needed = <Value>(read: Reader<Value>): Needed<NonNullable<Value>> =>
  Object.assign((value: unknown) => read(value) ?? undefined, {
    isNeeded: true as const,
  });

/** The number by which the server knows a record. */
export const id = () => needed(number());

/** Reads a list and leaves out broken items; an empty list when there is none. */
export const list =
  <Item>(read: Reader<Item>) =>
  (value: unknown): Item[] =>
    (Array.isArray(value) ? value : []).map(read).filter((item) => item !== undefined);

/** Reads a table of named values and leaves out broken ones. */
export const table =
  <Value>(read: Reader<Value>) =>
  (value: unknown): Record<string, Value> =>
    Object.fromEntries(
      Object.entries(isRecord(value) ? value : {}).flatMap(([name, one]) => {
        const sound = read(one);
        return sound === undefined ? [] : [[name, sound]];
      }),
    );

/**
 * Reads a record with these fields. They keep the server's names, so that a kept record can be read
 * again; fields that aren't named here stay as they came.
 */
export const record =
  <Fields extends Shape>(fields: Fields): Reader<RecordOf<Fields>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const sound: Record<string, unknown> = { ...value };
    for (const [name, read] of Object.entries(fields)) {
      const field = read(value[name]);
      if (field !== undefined) sound[name] = field;
      else if ('isNeeded' in read) return undefined;
      else delete sound[name];
    }
    return sound as RecordOf<Fields>;
  };
