import { keyValue } from '@/core/device/keyValue';
import { dispatch } from '@/core/state';
import { setHasNewUpdates } from '@/core/state/actions';

const newestSeen = '@read:last_update_creation_time';
const hasRead = '@read:has_read_last_update';

/** Marks the updates feed as new until its newest update, created at `time`, has been read. */
export async function noteNewestUpdate(time: number | undefined) {
  const seen = parseInt((await keyValue.get(newestSeen)) || '-1', 10);
  if (typeof time === 'number' && !(seen >= time)) {
    dispatch(setHasNewUpdates(true));
    await keyValue.set(newestSeen, String(time));
    await keyValue.set(hasRead, 'false');
  } else if ((await keyValue.get(hasRead)) !== 'true') {
    dispatch(setHasNewUpdates(true));
  }
}
