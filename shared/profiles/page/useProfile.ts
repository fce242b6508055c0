import { useState } from 'react';
import { useAct } from '@/core/acting';
import { useRecord } from '@/core/loading';
import { refreshProfile } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { ownFields, readFound, type OwnFields } from '../records';
import { saveAllFields, type SaveOutcome } from '../requests';

interface Draft {
  userId: number;
  fields: OwnFields;
  isSent: boolean;
}

/** A user's profile. The listener's own follows the app's state, and can be edited. */
export function useProfile(username: string) {
  const mine = useAppState((state) => state.my_profile);
  const loaded = useRecord({
    request: { path: ['profile'], query: { username } },
    read: readFound,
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

  function edit() {
    const profile = getState().my_profile;
    const fields = Object.fromEntries(ownFields.map((name) => [name, profile[name]])) as OwnFields;
    setDraft({ userId: profile.id, fields, isSent: false });
  }

  return {
    ...loaded,
    record,
    isOwn,
    isEditing: current !== undefined && !current.isSent,
    edit,
    setField(name: keyof OwnFields, value: string) {
      setDraft((before) => before && { ...before, fields: { ...before.fields, [name]: value } });
    },
    /** Saves the changes. Returns the reason if the server refuses; what was typed then stays. */
    async save(): Promise<Exclude<SaveOutcome, 'saved'> | undefined> {
      if (!current || current.isSent) return undefined;
      const sent = { ...current, isSent: true };
      setDraft(sent);
      const outcome = await run(() => saveAllFields(current.fields));
      setDraft((now) => (now !== sent ? now : outcome === 'saved' ? undefined : current));
      return outcome === 'saved' ? undefined : outcome;
    },
    async refresh() {
      setDraft(undefined);
      await Promise.all([loaded.refresh(), isOwn && refreshProfile()]);
    },
  };
}

export type ProfileModel = ReturnType<typeof useProfile>;
