import { useRef, useState } from 'react';

/**
 * The star of a page: it changes at the press and turns back if the server doesn't follow.
 * A load of the page calls `show` with what the server says.
 */
export function useFavorite() {
  const [isFavorite, show] = useState(false);
  const presses = useRef(0);

  async function change(on: boolean, send: () => Promise<boolean>) {
    const press = ++presses.current;
    show(on);
    const isDone = await send();
    if (!isDone && press === presses.current) show(!on);
    return isDone;
  }

  return { isFavorite, show, change };
}
