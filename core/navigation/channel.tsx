import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import { createStore } from '@/core/store';

/**
 * What a page tells its header: its record, whether it is a favourite, how far it is scrolled.
 * It stays beside the route, so that addresses hold short values only and a page also opens from
 * a link or after a reload.
 */
export class PageChannel {
  private values = createStore<Record<string, unknown>>({});

  subscribe = this.values.subscribe;
  get = (name: string) => this.values.get()[name];

  publish = (change: Record<string, unknown>) => {
    const isNew = Object.keys(change).some((name) => this.get(name) !== change[name]);
    if (isNew) this.values.set({ ...this.values.get(), ...change });
  };
}

export const ChannelContext = createContext(new PageChannel());

export const PageChannelProvider = ({
  channel,
  children,
}: {
  channel: PageChannel;
  children: ReactNode;
}) => <ChannelContext value={channel}>{children}</ChannelContext>;

/** Gives the header something of the page: `publish({ album })`. */
export const usePublish = () => use(ChannelContext).publish;

/** Reads what the page or its header published, and redraws when it changes. */
export function usePublished<Value>(name: string): Value | undefined {
  const channel = use(ChannelContext);
  const read = () => channel.get(name);
  return useSyncExternalStore(channel.subscribe, read, read) as Value | undefined;
}
