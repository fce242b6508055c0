import { showToast } from '@/core/kit/overlay';
import { textsNow } from '@/core/state/language';
import { accountTexts } from './texts';

/** Tells that a press came to nothing, after what it had changed on the page was turned back. */
export const showFailure = (outcome: 'refused' | 'neverSent' | 'unknown') =>
  showToast(textsNow(accountTexts)[outcome], 2500);
