import { keyValue } from '@/core/device/keyValue';
import { keep } from '@/core/state/keep';

/**
 * Removes what a user has left on this device: the talks with Yinyin, the garden, an unfinished card.
 * Payments stay, as one whose end isn't known may still count.
 */
export async function forgetUser(userId: number) {
  if (userId < 0) return;
  try {
    const names = await keyValue.keys();
    const own = names.filter((name) => name.startsWith('@corvala/') && name.endsWith(`/${userId}`));
    await Promise.all(own.map((name) => keep(name, { read: String, first: '' }).remove()));
  } catch (error) {
    console.warn('removed account:', (error as Error).name);
  }
}
