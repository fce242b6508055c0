const neighbours: Record<string, 'nextSibling' | 'previousSibling'> = {
  ArrowDown: 'nextSibling',
  ArrowRight: 'nextSibling',
  ArrowUp: 'previousSibling',
  ArrowLeft: 'previousSibling',
};

interface KeyPress {
  key: string;
  target: Partial<Record<'nextSibling' | 'previousSibling', { focus?: () => void } | null>>;
  preventDefault: () => void;
}

/** The arrow keys of a browser walk through the entries of a menu. */
export const menuKeys = {
  onKeyDown(event: KeyPress) {
    const neighbour = neighbours[event.key];
    if (!neighbour) return;
    event.preventDefault();
    event.target[neighbour]?.focus?.();
  },
} as object;
