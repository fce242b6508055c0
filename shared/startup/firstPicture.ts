import { afterFrame } from '@/core/afterFrame';

let announce: () => void;

/** Resolves when the first page is on the screen. Work that can wait starts only then. */
export const firstPicture = new Promise<void>((resolve) => (announce = resolve));

/** Call when the first page is built; it is drawn on the screen right after. */
export const awaitPicture = () => afterFrame(() => announce());
