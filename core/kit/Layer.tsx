import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';

import { useOwnPageShows, usePageAlong } from '@/core/navigation/belonging';

import { openLayer } from './overlay';

type LayerProps = {
  children: ReactNode;
  /** Higher levels lie in front; on the same level, the later one does. */
  level?: number;
};

/**
 * Draws its children over the whole window, in front of every screen and bar, as long as the page
 * shows that they belong to.
 */
export function Layer({ children, level = 0 }: LayerProps) {
  const [layer] = useState(() => openLayer(level));
  const isShown = useOwnPageShows();
  const withPage = usePageAlong();
  useLayoutEffect(() => (isShown ? layer.draw(withPage(children)) : layer.close()));
  useEffect(() => () => layer.close(), [layer]);
  return null;
}
