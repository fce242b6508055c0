import { ask, Missing } from '@/core/loading/ask';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { getState } from '@/core/state';
import type { AppState, PlaylistEntry } from '@/core/state/records';
import { isSameQueue, keyOf, toEntries } from './entries';
import { getReload, replacePlaylist, takeAddresses } from './play';
import type { ListedAudio } from './records';

/** The `reload` of a queue that was built from one record. */
export const reloadFrom =
  <Record>(request: Request, read: Reader<Record>, toList: (record: Record) => ListedAudio[]) =>
  async () => {
    try {
      return toList(await ask(request, read));
    } catch (error) {
      // Of what the server has no more, nothing is worth another question.
      return error instanceof Missing ? [] : undefined;
    }
  };

/** Whether previews are playing that a membership may turn into full tracks. */
export const hasVipPreviews = ({ playlist }: AppState) =>
  playlist.some((entry) => entry.is_vip_audio && entry.is_audition);

/**
 * Turns the previews of the running playlist into full tracks; call it after a membership began.
 * Several bars may do so at once; the first good answer counts.
 */
export async function updatePlaylistForVip(): Promise<void> {
  const before = getState();
  if (!hasVipPreviews(before)) return;
  const reload = getReload();
  if (!reload) {
    console.log('the music source not support update playlist:', before.music_source);
    return;
  }
  const list = await reload();
  // Another queue may have begun meanwhile, which may hold previews too.
  if (getReload() !== reload) return updatePlaylistForVip();
  const now = getState();
  const isSameUser = now.my_profile.id === before.my_profile.id;
  if (!isSameUser || now.music_source !== before.music_source || !hasVipPreviews(now)) return;
  const entries = list ? toEntries(list) : [];
  if (entries.length > 0 && !isSameQueue(entries, now.playlist)) await replacePlaylist(entries);
}

/** How long the latest answer holds, in ms. */
const NEW_MS = 10_000;
let renewal: { reload: unknown; at: number; list: Promise<ListedAudio[] | undefined> } | undefined;

/** Loads the addresses of the running playlist anew, as signed ones run out. */
export async function renewAddresses() {
  const reload = getReload();
  if (!reload) return;
  const now = performance.now();
  if (renewal?.reload !== reload || now - renewal.at > NEW_MS)
    renewal = { reload, at: now, list: reload() };
  const list = await renewal.list;
  // One lost answer would end the music, as the next tracks have run out too. So the player waits.
  if (!list) await new Promise(() => {});
  // Another queue may have begun meanwhile.
  if (!list || getReload() !== reload) return;
  const entries = toEntries(list);
  const previews = new Map(entries.map((entry) => [keyOf(entry), entry.is_audition]));
  const hasChanged = (entry: PlaylistEntry) => previews.get(keyOf(entry)) === !entry.is_audition;
  // Once a membership has ended, only previews have addresses.
  if (getState().playlist.some(hasChanged)) await replacePlaylist(entries);
  else takeAddresses(entries);
}
