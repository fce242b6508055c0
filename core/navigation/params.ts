interface Values {
  /** A whole number from zero, such as an id. */
  digits: number;
  /** A whole number, which may lie below zero. */
  whole: number;
  /** An index in a list; a link that writes it oddly means the first. */
  place: number;
  text: string;
  flag: boolean;
}

type Kind = keyof Values;

/** The parameters of a page by their names; those with a question mark may be left out. */
export type ParamKinds = Readonly<Record<string, Kind | `${Kind}?`>>;

export type Params = Record<string, string | number | boolean | undefined>;

/** The parameters that a page of these kinds is opened with, and finds when it asks for them. */
export type ParamsOf<Kinds> = {
  [Name in keyof Kinds as Kinds[Name] extends Kind ? Name : never]: Values[Kinds[Name] & Kind];
} & {
  [
    Name in keyof Kinds as Kinds[Name] extends Kind ? never : Name
  ]?: Kinds[Name] extends `${infer Found extends Kind}?` ? Values[Found] : never;
};

const readers: { [Name in Kind]: (value: unknown) => Values[Name] | undefined } = {
  // An address has all of them as texts.
  digits: (value) => (/^\d{1,15}$/.test(`${value}`) ? Number(value) : undefined),
  whole: (value) => (/^-?\d{1,9}$/.test(`${value}`) ? Number(value) : undefined),
  place: (value) => Number(/^\d{1,9}/.exec(`${value}`)?.[0] ?? 0),
  text: (value) =>
    ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : undefined,
  flag: (value) => (`${value}` === 'true' ? true : `${value}` === 'false' ? false : undefined),
};

const read = (kind: string, value: unknown) =>
  value === null || value === undefined ? undefined : readers[kind.replace('?', '') as Kind](value);

/** The parameters that a page knows, as it wants them: the same from a press and from an address. */
export const readParams = (kinds: ParamKinds = {}, given: object = {}): Params =>
  Object.fromEntries(
    Object.entries(kinds).flatMap(([name, kind]) => {
      const value = read(kind, (given as Params)[name]);
      return value === undefined ? [] : [[name, value]];
    }),
  );

/** Whether a page can be opened so: with all that it needs, and nothing that it can't read. */
export const areSound = (kinds: ParamKinds = {}, given: object = {}): boolean =>
  Object.entries(kinds).every(([name, kind]) => {
    const value = (given as Params)[name];
    return value === undefined || value === null
      ? kind.endsWith('?')
      : read(kind, value) !== undefined;
  });
