import { Linking } from 'react-native';
import { settings } from '../settings';
import type { Links } from './types';

export type * from './types';

const pathOf = (url: string) => {
  const prefix = settings.linkPrefixes.find(
    (known) => url === known || url.startsWith(`${known}/`),
  );
  return prefix === undefined ? undefined : url.slice(prefix.length);
};

export const links: Links = {
  prefixes: settings.linkPrefixes,
  askFirst: () => Linking.getInitialURL(),
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      const path = pathOf(url);
      if (path !== undefined) listener(path);
    });
    return () => subscription.remove();
  },
};
