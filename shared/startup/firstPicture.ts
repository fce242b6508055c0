let announce: () => void;

/** What isn't seen at once waits for this, so that the first page comes before all else. */
export const firstPicture = new Promise<void>((resolve) => (announce = resolve));

/** Called when the first page is built; the picture of it follows. */
export const awaitPicture = () => requestAnimationFrame(() => setTimeout(() => announce()));
