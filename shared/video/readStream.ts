import { encrypted } from '@/core/device/encrypted';
import { fileOf } from './playable';
import { assignVariants, readVariants } from './tracks';

/**
 * The streams in a master playlist, one for each clarity; '' for a missing one. A playlist that
 * can't be read may still play.
 */
export async function readStream(address: string, signal: AbortSignal): Promise<string[]> {
  try {
    const reply = await fetch(encrypted(address), { signal });
    if (reply.ok) {
      // A redirect may have led to another place, from which the playlist names its streams.
      const found = reply.url || address;
      const variants = readVariants(await reply.text(), found);
      // Players know a stream by its ending, which only one of the two places may have.
      return assignVariants(variants, /\.m3u8$/i.test(fileOf(address)) ? address : found);
    }
  } catch (error) {
    if (!signal.aborted) console.warn('stream:', (error as Error).name);
  }
  return assignVariants([], address);
}
