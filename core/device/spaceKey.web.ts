const chosen = ['radio', 'checkbox', 'switch', 'tab'].map((role) => `div[role=${role}]`).join();

/** Browsers give the space key to their own buttons and check boxes only, not to drawn ones. */
export function serveSpaceKey() {
  document.addEventListener('keydown', (event) => {
    const { target, key, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(chosen)) return;
    // The page would scroll.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
