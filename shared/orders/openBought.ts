import { info } from '@/core/device/info';
import { showAlert } from '@/core/kit/overlay';
import { openRoute, pushOverAll } from '@/core/navigation';
import { textsNow } from '@/core/state/language';
import type { OrderDetailRecord } from './records';
import { detailTexts } from './texts';

/** Opens the page of something that was bought. */
export function openBought({ product_key, product_id }: OrderDetailRecord) {
  const isPhone = info.layout === 'phone';
  if (product_key === 'blindbox') openRoute('BlindBox');
  else if (product_key === 'VIP') openRoute('SubscribeVip');
  else if (product_key === 'tolvane') {
    if (isPhone) openRoute('Tolvane');
    else pushOverAll('FullScreenTolvane', { showFloatingBack: true });
  } else if (isPhone) openRoute('Product', { id: product_id });
  else void showAlert({ message: textsNow(detailTexts).noPage });
}
