import { useBackKey } from '@/core/kit/useBackKey';
import { back } from '@/core/navigation/open';

/** Has Escape close the page that it lies in. */
export function BackKey() {
  useBackKey(true, back);
  return null;
}
