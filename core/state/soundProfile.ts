import { isRecord } from '../isRecord';
import { signedOutProfile } from './initial';
import type { Layout, ProfileRecord } from './records';

/** The given fields, with those that are missing or of another kind as in `blank`. */
const mend = (given: Record<string, unknown>, blank: object) => ({
  ...given,
  ...Object.fromEntries(
    Object.entries(blank).filter(([name, value]) => typeof given[name] !== typeof value),
  ),
});

/**
 * A profile that every page can show, or nothing if the value is none. The profile outlives the
 * launch: a broken field would break every start after it.
 */
export function soundProfile(value: unknown, layout: Layout): ProfileRecord | undefined {
  if (!isRecord(value) || typeof value.id !== 'number' || !isRecord(value.user)) return undefined;
  const { user, ...blank } = signedOutProfile(layout);
  return { ...mend(value, blank), user: mend(value.user, user) } as unknown as ProfileRecord;
}
