import type { InnerRow } from '@/core/navigation/table';
import type { ContentKind } from '@/shared/sharing/kinds';

/** What the rows of content whose page holds the header's menu have in common. */
export const withMenu = (kind: ContentKind) =>
  ({
    extras: { kind },
    screen: () => import('@/pad/sharing/AddressedPage'),
  }) satisfies InnerRow;
