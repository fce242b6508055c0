import { keyValue } from '@/core/device/keyValue';
import { inTurn } from '@/core/inTurn';
import { kinds, type FavoriteKind } from './kinds';

/** What is kept of an item: its id and a few fields to show it by. */
export type JournalRecord = Record<string, unknown>;

interface FavoriteJournal {
  add: JournalRecord[];
  remove: JournalRecord[];
}

function parse(text: string | null): FavoriteJournal {
  const journal = (text ? JSON.parse(text) : { add: [], remove: [] }) as FavoriteJournal;
  if (!Array.isArray(journal?.add) || !Array.isArray(journal.remove)) throw new Error('no journal');
  return journal;
}

/** Notes a change. If the opposite one was noted before, that entry is removed instead. */
async function note(kind: FavoriteKind, record: JournalRecord, list: keyof FavoriteJournal) {
  const { journal: name, idField } = kinds[kind];
  const key = `@favorite:${name}`;
  const opposite = list === 'add' ? 'remove' : 'add';
  try {
    await inTurn(key, async () => {
      const journal = parse(await keyValue.get(key));
      const earlier = journal[opposite].findIndex((one) => one[idField] === record[idField]);
      if (earlier >= 0) journal[opposite].splice(earlier, 1);
      else journal[list].push(record);
      await keyValue.set(key, JSON.stringify({ add: journal.add, remove: journal.remove }));
    });
  } catch (error) {
    console.warn('favorite journal:', (error as Error).name);
  }
}

export const addFavoriteLocalRecord = (kind: FavoriteKind, record: JournalRecord) =>
  note(kind, record, 'add');

export const removeFavoriteLocalRecord = (kind: FavoriteKind, record: JournalRecord) =>
  note(kind, record, 'remove');
