import { useState } from 'react';
import { useAct } from '@/core/acting';
import { useRecord } from '@/core/loading';
import { refreshProfile } from '@/core/session';
import { useAppState } from '@/core/state';
import { readFound, type OwnFields } from '../records';
import { saveChanges, type SaveOutcome } from '../requests';

interface Draft {
  userId: number;
  /** Only what was changed here. */
  fields: Partial<OwnFields>;
  isSent: boolean;
}

/** A user's profile. The listener's own follows the app's state, and can be edited. */
export function useProfile(username: string) {
  const mine = useAppState((state) => state.my_profile);
  const loaded = useRecord({
    request: { path: ['profile'], query: { username } },
    read: readFound,
    // Another device may have changed one's own profile.
    onReply(profile, userId) {
      if (profile.id === userId) void refreshProfile();
    },
  });
  const { run } = useAct();
  const [draft, setDraft] = useState<Draft>();

  const isOwn = mine.id >= 0 && loaded.record?.id === mine.id;
  const current = isOwn && draft?.userId === mine.id ? draft : undefined;
  const record = loaded.record && {
    ...loaded.record,
    ...(isOwn && mine),
    // Changes that are being sent show already.
    ...current?.fields,
  };

  return {
    ...loaded,
    record,
    isOwn,
    isEditing: current !== undefined && !current.isSent,
    edit: () => setDraft({ userId: mine.id, fields: {}, isSent: false }),
    setField(name: keyof OwnFields, value: string) {
      setDraft((before) => before && { ...before, fields: { ...before.fields, [name]: value } });
    },
    /** Saves the changes. Returns the reason if the server refuses; what was typed then stays. */
    async save(): Promise<Exclude<SaveOutcome, 'saved'> | undefined> {
      if (!current || current.isSent) return undefined;
      const sent = { ...current, isSent: true };
      setDraft(sent);
      const outcome = await run(() => saveChanges(current.fields));
      setDraft((now) => (now !== sent ? now : outcome === 'saved' ? undefined : current));
      return outcome === 'saved' ? undefined : outcome;
    },
    async refresh() {
      setDraft(undefined);
      await loaded.refresh();
    },
  };
}

export type ProfileModel = ReturnType<typeof useProfile>;
