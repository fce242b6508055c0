import { useState } from 'react';

/**
 * The texts typed into a form, with the fault of each. They stay as they are while the form is being
 * sent, so that nobody takes a later password for the one that was set.
 */
export function useEntries<Entries extends Record<keyof Entries, string>>(
  empty: Entries,
  isBeingSent: boolean,
) {
  const [entries, setEntries] = useState(empty);
  const [errors, setErrors] = useState<Partial<Entries>>({});

  const entry = <Name extends keyof Entries & string>(name: Name) => ({
    name,
    value: entries[name],
    onChangeText(text: string) {
      if (!isBeingSent) setEntries((before) => ({ ...before, [name]: text }));
    },
    error: errors[name],
  });
  return { entries, entry, setErrors };
}
