type Value = string | number | boolean;
/** A list of values is written as one entry for each value. */
export type Query = Record<string, Value | readonly Value[] | undefined>;
/**
 * What a request tells about the app: `app` is the usual form, a few endpoints want another one.
 */
export type Introduction = 'app' | 'app1' | 'version' | 'none';

export interface Address {
  /** The segments after `/api/v1/`, each encoded on its own. */
  path: readonly Value[];
  /** Query that stands before the introduction. */
  query?: Query;
  introduction?: Introduction;
  /** Query that stands after the introduction. */
  lastQuery?: Query;
  /** Where the path begins, for the few endpoints outside `/api/v1/`. */
  base?: string;
}

const introductions: Record<Introduction, (version: string) => Query> = {
  app: (version) => ({ from: 'app', version }),
  app1: (version) => ({ from: 'app1', version }),
  version: (version) => ({ version }),
  none: () => ({}),
};

/** Encodes a query value. Commas stay, as the server wants lists of ids written with them. */
const encodeValue = (value: Value) => encodeURIComponent(value).replaceAll('%2C', ',');

export function encodeQuery(...parts: (Query | undefined)[]): string {
  return parts
    .flatMap((part) => Object.entries(part ?? {}))
    .flatMap(([name, value]) => [value ?? []].flat().map((one): [string, Value] => [name, one]))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeValue(value)}`)
    .join('&');
}

function encodeSegment(segment: Value): string {
  const text = String(segment);
  if (text === '' || text === '.' || text === '..') throw new Error('unusable path segment');
  return encodeURIComponent(text);
}

/** A request's address below the host. */
export function buildPath(address: Address, version: string): string {
  const { path, query, introduction = 'app', lastQuery, base = '/api/v1/' } = address;
  const queryText = encodeQuery(query, introductions[introduction](version), lastQuery);
  return `${base}${path.map(encodeSegment).join('/')}/${queryText && `?${queryText}`}`;
}

/** The page that a list names as its next one, if it is a path on our own host. */
export function nextPath(next: unknown): string {
  return typeof next === 'string' && /^\/(?![/\\])/.test(next) ? next : '';
}
