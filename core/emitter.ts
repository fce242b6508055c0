/** Events of one kind, by name. What they carry is named by `Payloads`. */
export function createEmitter<Payloads extends object>(kind: string) {
  type Name = keyof Payloads & string;
  type Listener<Of extends Name> = (payload: Payloads[Of]) => void;
  const listeners: { [Of in Name]?: Set<{ call: Listener<Of> }> } = {};

  return {
    /** Calls `listener` at each event of that name until the returned function is called. */
    listen<Of extends Name>(name: Of, listener: Listener<Of>): () => void {
      const registered = (listeners[name] ??= new Set());
      const entry = { call: listener };
      registered.add(entry);
      return () => {
        registered.delete(entry);
      };
    },
    /**
     * Returns after every listener registered at that moment has been called, in order. One that
     * fails silences neither the others nor who tells them.
     */
    emit<Of extends Name>(name: Of, payload: Payloads[Of]) {
      const registered = listeners[name];
      for (const entry of [...(registered ?? [])]) {
        if (!registered?.has(entry)) continue;
        try {
          entry.call(payload);
        } catch (error) {
          console.warn(`${kind} ${name}:`, (error as Error).name);
        }
      }
    },
  };
}
