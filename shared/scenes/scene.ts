import { createContext, useState } from 'react';
import { createStore, type Store } from '@/core/store';
import type { Piece, Pieces } from './pieces';

/** The pieces of a place that is open. Each is drawn again only when it has changed itself. */
export type Scene<Name extends string = string> = ReturnType<typeof createScene<Name>>;

export function createScene<Name extends string>(pieces: Pieces<Name>) {
  const stores = Object.fromEntries(
    Object.entries<Piece>(pieces).map(([name, piece]) => [name, createStore(piece)]),
  ) as Record<Name, Store<Piece>>;
  const awaited = new Set<object>();
  const isReady = createStore(false);

  return {
    names: Object.keys(pieces) as Name[],
    pieces: stores as Readonly<typeof stores>,
    get(name: Name) {
      return stores[name].get();
    },
    change(name: Name, changes: Partial<Piece>) {
      stores[name].set({ ...stores[name].get(), ...changes });
    },
    /** Changes several pieces: `{ host: { isHidden: true }, chair: { at: [0.2, 1] } }`. */
    changeEach(changes: Partial<Record<Name, Partial<Piece>>>) {
      for (const name in changes) this.change(name, changes[name]!);
    },

    /** True once all pictures of the first drawing have come, or failed; it stays so. */
    isReady,
    /** Counts a picture as being on its way until the returned function is called. */
    awaitPicture() {
      const picture = {};
      awaited.add(picture);
      return () => {
        if (awaited.delete(picture) && awaited.size === 0) isReady.set(true);
      };
    },
    /** Call for a scene that has no pictures of its own: it counts as ready then. */
    settle() {
      if (awaited.size === 0) isReady.set(true);
    },
  };
}

/**
 * Makes the scene of a table, for as long as its page is open. Later changes of the table have no
 * effect.
 */
export function useScene<Name extends string>(pieces: Pieces<Name>): Scene<Name> {
  const [scene] = useState(() => createScene(pieces));
  return scene;
}

/** Gives pictures the function by which they report that they are loading. */
export const AwaitContext = createContext<Scene['awaitPicture']>(() => () => {});
