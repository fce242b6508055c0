const switches = ['radio', 'checkbox', 'switch', 'tab'].map((role) => `div[role=${role}]`).join();
const links = '[role="link"]:not(a)';

/**
 * Presses what has the focus; browsers do so for elements of their own only. A key that is held down
 * presses nothing that comes up meanwhile. `onOtherKey` hears of each key that isn't the last one
 * again.
 */
export function servePressingKeys(onOtherKey: () => void) {
  /** What had the focus when the key went down. */
  let first: EventTarget | null;
  let lastKey = '';
  const serve = (event: KeyboardEvent) => {
    const { target, key, repeat } = event;
    if (!repeat) first = target;
    if (key !== lastKey) onOtherKey();
    lastKey = key;
    if (!['Enter', ' ', 'Escape'].includes(key) || !(target instanceof HTMLElement)) return;
    const isLate = repeat && (key === 'Escape' || target !== first);
    const served = { Enter: links, ' ': switches }[key];
    if (!isLate && !(served && target.matches(served))) return;
    // Also keeps the space key from scrolling the page.
    event.preventDefault();
    event.stopPropagation();
    if (!repeat) target.click();
  };
  document.addEventListener('keydown', serve, true);
}
