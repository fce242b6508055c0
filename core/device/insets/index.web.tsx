import { Fragment, useSyncExternalStore } from 'react';

const edges = ['top', 'right', 'bottom', 'left'] as const;
type Insets = Record<(typeof edges)[number], number>;

/** The browser tells its unsafe edges to styles only, so an unseen element reads them. */
function measure(): Insets {
  const probe = document.createElement('div');
  probe.style.cssText = `position:fixed;visibility:hidden;${edges
    .map((edge) => `padding-${edge}:env(safe-area-inset-${edge});`)
    .join('')}`;
  document.body.append(probe);
  const style = getComputedStyle(probe);
  const insets = Object.fromEntries(
    edges.map((edge) => [edge, parseFloat(style.getPropertyValue(`padding-${edge}`)) || 0]),
  ) as Insets;
  probe.remove();
  return insets;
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
