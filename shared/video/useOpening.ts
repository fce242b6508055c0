import { useState } from 'react';
import type { Store } from '@/core/store';
import { fileOf } from './playable';

/** What a video plays, and from where. */
interface Opening {
  /** Identifies it by the page's name for it and by its files. */
  film: string;
  addresses: readonly string[];
  /** Where it begins, in seconds. */
  startAt: number;
  /** How often it has been opened again. */
  attempt: number;
  /** Set while the record with its addresses is loaded anew, until the latest ones are taken. */
  renewal?: 'running' | 'over';
}

export interface OpeningOptions {
  /** Identifies the video, so that the next one starts anew. */
  subject: string | number;
  /** Its latest address; one for each language if it comes in several. */
  addresses: readonly string[];
  /** Loads the record anew that has the addresses. */
  renew: () => Promise<unknown>;
}

/** How long a video waits for its latest addresses before it tries those it knows, in ms. */
const PATIENCE = 5000;

/**
 * Servers may sign addresses anew in each answer, and let the old ones run out. So a video stays as it
 * is while only the signatures change, and takes the latest ones after a failure. It then goes on
 * where it broke off.
 */
export function useOpening(
  { subject, addresses, renew }: OpeningOptions,
  hasFailed: boolean,
  position: Store<number>,
) {
  const film = [subject, ...addresses.map(fileOf)].join('\n');
  const [held, hold] = useState<Opening>({ film, addresses, startAt: 0, attempt: 0 });
  const isOutdated = held.addresses.join('\n') !== addresses.join('\n');
  const again = (now: Opening) => ({
    ...now,
    startAt: position.get(),
    attempt: now.attempt + 1,
  });
  let opening = held;
  if (held.film !== film) opening = { film, addresses, startAt: 0, attempt: held.attempt };
  else if (held.renewal === 'over') opening = { ...held, addresses, renewal: undefined };
  else if (hasFailed && isOutdated) opening = { ...again(held), addresses };
  if (opening !== held) hold(opening);

  /** Opens the video again with its latest addresses. */
  async function reopen() {
    hold((now) => ({ ...again(now), renewal: 'running' }));
    await Promise.race([renew(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    hold((now) => (now.renewal ? { ...now, renewal: 'over' } : now));
  }
  return { ...opening, reopen };
}
