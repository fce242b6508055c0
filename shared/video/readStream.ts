import { encrypted } from '@/core/device/encrypted';
import { assignVariants, readVariants } from './tracks';

/**
 * The streams in a master playlist, one for each clarity; '' for a missing one. A playlist that
 * can't be read may still play.
 */
export async function readStream(address: string, signal: AbortSignal): Promise<string[]> {
  const variants = await fetch(encrypted(address), { signal })
    .then((reply) => (reply.ok ? reply.text() : ''))
    .then((playlist) => readVariants(playlist, address))
    .catch((error: Error) => {
      if (!signal.aborted) console.warn('stream:', error.name);
      return [];
    });
  return assignVariants(variants, address);
}
