import { dispatch } from '@/core/state';
import { setHasNewUpdates } from '@/core/state/actions';
import { keep } from '@/core/state/keep';

/** When the newest update that this device knows of was created; -1 before the first. */
const newestSeen = keep('@read:last_update_creation_time', {
  read: (text) => parseInt(String(text), 10),
  first: -1,
  isText: true,
});
/** Whether the newest update was read, as "true" or "false". */
const hasRead = keep('@read:has_read_last_update', { read: String, first: '', isText: true });

/** Marks the updates feed as new until its newest update, created at `time`, has been read. */
export async function noteNewestUpdate(time: number | undefined) {
  const seen = await newestSeen.get();
  if (typeof time === 'number' && !(seen >= time)) {
    dispatch(setHasNewUpdates(true));
    await newestSeen.set(time);
    await hasRead.set('false');
  } else if ((await hasRead.get()) !== 'true') {
    dispatch(setHasNewUpdates(true));
  }
}

/** Notes that the feed has been read up to its newest update. */
export async function noteUpdatesRead(time: number) {
  dispatch(setHasNewUpdates(false));
  await newestSeen.set(time);
  await hasRead.set('true');
}
