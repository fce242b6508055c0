import { expect, it } from 'vitest';
import { keptPages, pagesToEnlarge, pagesToTurn } from './scoreRules';

const pages = [1, 2, 3, 4, 5];
const guest = { id: -1, is_vip: false };
const listener = { id: 1, is_vip: false };
const vip = { id: 3, is_vip: true };

it.each([
  // reader, unlock_mode, free, then: dots, pages to turn, is there a page to sign in, pages in full
  // size
  ['a guest', guest, 0, true, 5, 1, true, 1],
  ['a guest', guest, 1, true, 1, 1, false, 1],
  ['a guest', guest, 2, true, 1, 1, false, 1],
  ['a listener', listener, 0, true, 5, 5, false, 5],
  ['a listener', listener, 0, false, 5, 5, false, 1],
  ['a listener', listener, 1, true, 1, 1, false, 1],
  ['a listener', listener, 2, true, 1, 1, false, 1],
  ['a VIP', vip, 0, false, 5, 5, false, 5],
  ['a VIP', vip, 1, true, 5, 5, false, 5],
  ['a VIP', vip, 2, true, 1, 1, false, 1],
])(
  '%s has of a score (%o, lock %i, free %s)',
  (_, reader, unlock_mode, free, dots, turned, asksToSignIn, large) => {
    const locks = { unlock_mode, free };
    const kept = keptPages(pages, locks, reader);
    const turning = pagesToTurn(kept, reader);
    expect({
      dots: kept.length,
      turned: turning.pages.length,
      asksToSignIn: turning.asksToSignIn,
      large: pagesToEnlarge(kept, locks, reader).length,
    }).toEqual({ dots, turned, asksToSignIn, large });
  },
);
