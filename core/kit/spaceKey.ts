/** For a drawn check box: browsers give the space key to their own ones only. */
export const onSpaceKey = (press: () => void) => ({
  onKeyDownCapture(event: { key?: string; preventDefault: () => void }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});
