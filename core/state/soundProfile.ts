import { isRecord } from '../isRecord';
import { signedOutProfile } from './initial';
import type { Layout, ProfileRecord } from './records';

type Fields = Record<string, unknown>;

/** Replaces missing fields and those of a wrong kind, by the ones in `known` or else in `blank`. */
const mend = (given: Fields, blank: object, known?: object) => ({
  ...given,
  ...Object.fromEntries(
    Object.entries(blank)
      .filter(([name, value]) => typeof given[name] !== typeof value)
      .map(([name, value]) => [name, (known as Fields | undefined)?.[name] ?? value]),
  ),
});

/**
 * A profile that every page can show, or nothing if the value is none. The profile outlives the
 * launch: a broken field would break every start after it. What a reply lacks, such as a balance,
 * stays as it was if the `current` profile is the same user's.
 */
export function soundProfile(
  value: unknown,
  layout: Layout,
  current?: ProfileRecord,
): ProfileRecord | undefined {
  if (!isRecord(value) || typeof value.id !== 'number' || !isRecord(value.user)) return undefined;
  const { user, ...blank } = signedOutProfile(layout);
  const known = current?.id === value.id ? current : undefined;
  return {
    ...mend(value, blank, known),
    user: mend(value.user, user, known?.user),
  } as unknown as ProfileRecord;
}
