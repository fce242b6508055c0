import { keep } from '@/core/state/keep';

export type MarkedKind =
  'Album' | 'AudioDramaComp' | 'Article' | 'MusicVideo' | 'Score' | 'ShortVideo' | 'Animation';
export type Id = number | string;

/** Any text counts as a marker. */
const markerOf = (kind: string, id: Id) =>
  keep(`@read:${kind}_${id}`, { read: String, first: '', isText: true });

/** Whether an item was opened on this device. */
export async function isRead(kind: string, id: Id): Promise<boolean> {
  return Boolean(
    await markerOf(kind, id)
      .get()
      .catch(() => ''),
  );
}

/** Remembers that an item was opened, so that it is never called new again. */
export async function markRead(kind: MarkedKind, id: Id) {
  await markerOf(kind, id)
    .change((marker) => marker || 'true')
    .catch((error: Error) => console.warn('read marker:', error.name));
}

/** Takes the server's new mark off the records that were opened on this device. */
export async function clearReadMarks<Item extends { is_new?: boolean }>(
  kind: string,
  idOf: (item: Item) => Id,
  items: Item[],
): Promise<Item[]> {
  return Promise.all(
    items.map(async (item) =>
      item.is_new && (await isRead(kind, idOf(item))) ? { ...item, is_new: false } : item,
    ),
  );
}
