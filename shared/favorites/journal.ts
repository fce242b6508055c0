import { isRecord } from '@/core/isRecord';
import { keep } from '@/core/state/keep';
import { kinds, type FavoriteKind } from './kinds';

/** What is kept of an item: its id and a few fields to show it by. */
export type JournalRecord = Record<string, unknown>;

interface FavoriteJournal {
  add: JournalRecord[];
  remove: JournalRecord[];
}

/** Fails on anything but a journal, which then stays as it is. */
function read(value: unknown): FavoriteJournal {
  const { add, remove } = isRecord(value) ? value : {};
  if (!Array.isArray(add) || !Array.isArray(remove)) throw new Error('no journal');
  return { add, remove };
}

/** Notes a change. If the opposite one was noted before, that entry is removed instead. */
async function note(kind: FavoriteKind, record: JournalRecord, list: keyof FavoriteJournal) {
  const { journal: name, idField } = kinds[kind];
  const journal = keep(`@favorite:${name}`, { read, first: { add: [], remove: [] } });
  const opposite = list === 'add' ? 'remove' : 'add';
  try {
    await journal.change((changes) => {
      const earlier = changes[opposite].findIndex((one) => one[idField] === record[idField]);
      return earlier >= 0
        ? { ...changes, [opposite]: changes[opposite].filter((_, index) => index !== earlier) }
        : { ...changes, [list]: [...changes[list], record] };
    });
  } catch (error) {
    console.warn('favorite journal:', (error as Error).name);
  }
}

export const addFavoriteLocalRecord = (kind: FavoriteKind, record: JournalRecord) =>
  note(kind, record, 'add');

export const removeFavoriteLocalRecord = (kind: FavoriteKind, record: JournalRecord) =>
  note(kind, record, 'remove');
