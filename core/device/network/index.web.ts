import type { NetworkService } from './types';

export type * from './types';

/** Only browsers on phones tell the kind of the connection. */
const connection = () =>
  (navigator as Navigator & { connection?: EventTarget & { type?: string } }).connection;

const read = () => (navigator.onLine ? (connection()?.type ?? 'unknown') : 'none');

export const network: NetworkService = {
  type: async () => read(),
  listen(listener) {
    const tell = () => listener(read());
    const sources = [
      [window, 'online'],
      [window, 'offline'],
      [connection(), 'change'],
    ] as const;
    for (const [source, name] of sources) source?.addEventListener(name, tell);
    return () => {
      for (const [source, name] of sources) source?.removeEventListener(name, tell);
    };
  },
};
