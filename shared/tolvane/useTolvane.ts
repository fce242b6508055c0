import { info } from '@/core/device/info';
import { useMeasured } from '@/core/kit/AutoSizeImage';
import { useRecord } from '@/core/loading';
import { useAppState } from '@/core/state';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { useKeyedProduct } from '@/shared/products/useKeyedProduct';
import { readProgressList } from './records';

const KEY = 'tolvane';
const isPhone = info.layout === 'phone';

/** The Tolvane's page: the product, its development, and the listeners' messages. */
export function useTolvane() {
  const product = useKeyedProduct(KEY, {
    isCached: true,
    lastQuery: isPhone ? undefined : { is_pad: true },
  });
  const isKnown = product.record !== undefined && !product.isOutdated;
  const progress = useRecord({
    request: isKnown
      ? {
          path: ['product_progress'],
          query: { product__product_key: KEY },
          lastQuery: isPhone ? { order_by: '-creation_time' } : undefined,
          isAnonymous: isPhone,
        }
      : undefined,
    read: readProgressList,
    isCached: true,
  });
  const entries = progress.record?.objects ?? [];
  const isMeasured = useMeasured(entries.flatMap(({ photos }) => photos));
  const hasBoard = useAppState((state) => state.message_part_visible);
  const asksForMessages = isKnown && (!isPhone || hasBoard);
  const board = useMessageBoard(boards.product, asksForMessages ? KEY : undefined);
  // When the server fails, the kept product of the last visit isn't shown any longer.
  const failed = { record: undefined, status: 'failed' as const };
  return {
    load: {
      ...product,
      ...(product.isOutdated && failed),
      refresh: async () => void (await Promise.all([product.refresh(), progress.refresh()])),
    },
    change: product.change,
    /** Undefined until all of it can be drawn, as the messages stand below it. */
    progress: progress.status !== 'loading' && isMeasured ? entries : undefined,
    board,
  };
}

export type TolvaneModel = ReturnType<typeof useTolvane>;
