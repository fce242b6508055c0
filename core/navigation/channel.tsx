import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';

/**
 * What a page tells its header: its record, whether it is a favourite, how far it is scrolled.
 * It stays beside the route, so that addresses hold short values only and a page also opens from
 * a link or after a reload.
 */
export class PageChannel {
  private values: Record<string, unknown> = {};
  private listeners = new Set<() => void>();

  get = (name: string) => this.values[name];

  publish = (change: Record<string, unknown>) => {
    const isNew = Object.keys(change).some((name) => this.values[name] !== change[name]);
    if (!isNew) return;
    this.values = { ...this.values, ...change };
    for (const listener of [...this.listeners]) listener();
  };

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };
}

const Channel = createContext(new PageChannel());

export const PageChannelProvider = ({
  channel,
  children,
}: {
  channel: PageChannel;
  children: ReactNode;
}) => <Channel value={channel}>{children}</Channel>;

/** Gives the header something of the page: `publish({ album })`. */
export const usePublish = () => use(Channel).publish;

/** Reads what the page or its header published, and redraws when it changes. */
export function usePublished<Value>(name: string): Value | undefined {
  const channel = use(Channel);
  const read = () => channel.get(name);
  return useSyncExternalStore(channel.subscribe, read, read) as Value | undefined;
}
