import { Fragment, useSyncExternalStore } from 'react';

const edges = ['top', 'right', 'bottom', 'left'] as const;
type Insets = Record<(typeof edges)[number], number>;

/**
 * Only styles may ask for the unsafe edges, so the page's own style sheet keeps them in variables.
 */
function measure(): Insets {
  const style = getComputedStyle(document.documentElement);
  return Object.fromEntries(
    edges.map((edge) => [edge, parseFloat(style.getPropertyValue(`--inset-${edge}`)) || 0]),
  ) as Insets;
}

let current: Insets | undefined;
const read = () => (current ??= measure());

function subscribe(listener: () => void) {
  const update = () => {
    const next = measure();
    if (edges.every((edge) => next[edge] === read()[edge])) return;
    current = next;
    listener();
  };
  addEventListener('resize', update);
  return () => removeEventListener('resize', update);
}

export const InsetsProvider = Fragment;

/** How far the window's edges are covered: by a notch, a rounded corner, a system bar. */
export const useInsets = () => useSyncExternalStore(subscribe, read, read);
