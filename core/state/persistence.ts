import { keyValue } from '@/core/device/keyValue';
import { isRecord } from '../isRecord';
import { persistedFields } from './initial';
import type { AppState, Layout } from './records';
import { soundProfile } from './soundProfile';

const entry = 'root';
const unreadableEntry = 'root:unreadable';

type Stored = Record<string, unknown>;

/** A stored value, made sound; undefined if this app can't use it. */
function restore(field: keyof AppState, value: unknown, initial: AppState, layout: Layout) {
  if (field === 'my_profile') return soundProfile(value, layout);
  if (field === 'current_language') {
    const languages = layout === 'phone' ? ['CHS', 'CHT', 'ENG', ''] : ['CHS', 'CHT'];
    return languages.find((language) => language === value);
  }
  return typeof value === typeof initial[field] ? value : undefined;
}

/** The fields to restore from a stored entry; a broken one keeps its initial value. */
function restoredFields(stored: Stored, initial: AppState, layout: Layout) {
  return Object.fromEntries(
    persistedFields[layout]
      .map((field) => [field, restore(field, stored[field], initial, layout)])
      .filter(([, value]) => value !== undefined),
  ) as Partial<AppState>;
}

async function readEntry(): Promise<Stored> {
  const text = await keyValue.get(entry);
  if (!text) return {};
  try {
    const stored: unknown = JSON.parse(text);
    if (isRecord(stored)) return stored;
  } catch {
    // Texts that aren't JSON are set aside below, like all others that aren't a record.
  }
  console.warn('app state: the stored entry is unreadable and was set aside');
  await keyValue.set(unreadableEntry, text);
  return {};
}

/**
 * Reads the persisted fields and returns them with the writer that keeps them from then on. Only what
 * changes here is written: the rest of the entry is another window's, another version's, or that of
 * the layout in which a folding device starts next.
 */
export async function openPersistence(layout: Layout, initial: AppState) {
  let stored: Stored = {};
  try {
    stored = await readEntry();
  } catch (error) {
    console.warn('app state: reading failed', (error as Error).name);
  }
  /** Fields that have changed since they were last written. */
  const unwritten = new Set<keyof AppState>();
  let writing = false;
  let changed = false;

  /** One write at a time; the changes made meanwhile are in the next one. */
  async function write(getState: () => AppState) {
    if (writing) return;
    writing = true;
    while (changed) {
      await Promise.resolve();
      changed = false;
      const state = getState();
      const fields = [...unwritten];
      unwritten.clear();
      try {
        const latest = await readEntry();
        const changes = Object.fromEntries(fields.map((field) => [field, state[field]]));
        await keyValue.set(entry, JSON.stringify({ ...latest, ...changes }));
      } catch (error) {
        console.warn('app state: writing failed', (error as Error).name);
        for (const field of fields) unwritten.add(field);
      }
    }
    writing = false;
  }

  return {
    restored: restoredFields(stored, initial, layout),
    /** Call after every change. Changes that follow at once are written together. */
    save(previous: AppState, getState: () => AppState) {
      const next = getState();
      const fields = persistedFields[layout].filter((field) => previous[field] !== next[field]);
      if (fields.length === 0) return;
      for (const field of fields) unwritten.add(field);
      changed = true;
      void write(getState);
    },
  };
}
