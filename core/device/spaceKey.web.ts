const chosen = ['radio', 'checkbox', 'switch', 'tab'].map((role) => `div[role=${role}]`).join();

/** Presses the focused button with the space key; browsers do so for their own buttons only. */
export function serveSpaceKey() {
  document.addEventListener('keydown', (event) => {
    const { target, key, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(chosen)) return;
    // Keeps the space key from scrolling the page.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
