import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';

import { openLayer } from './overlay';

type LayerProps = {
  children: ReactNode;
  /** Higher levels lie in front; on the same level, the later one does. */
  level?: number;
};

/**
 * Draws its children over the whole window, in front of every screen and bar. They are outside
 * the screen's navigation context, so pass them what they need of the route.
 */
export function Layer({ children, level = 0 }: LayerProps) {
  const [layer] = useState(() => openLayer(level));
  useLayoutEffect(() => layer.draw(children));
  useEffect(() => () => layer.close(), [layer]);
  return null;
}
