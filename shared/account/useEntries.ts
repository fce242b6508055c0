import { useState } from 'react';

/** The texts typed into a form, with the fault of each. */
export function useEntries<Entries extends Record<keyof Entries, string>>(empty: Entries) {
  const [entries, setEntries] = useState(empty);
  const [errors, setErrors] = useState<Partial<Entries>>({});

  const entry = <Name extends keyof Entries & string>(name: Name) => ({
    name,
    value: entries[name],
    onChangeText: (text: string) => setEntries((before) => ({ ...before, [name]: text })),
    error: errors[name],
  });
  return { entries, entry, setErrors };
}
