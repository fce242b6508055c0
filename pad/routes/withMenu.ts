import type { RouteRow } from '@/core/navigation/table';
import type { ContentKind } from '@/shared/sharing/kinds';

/** What the rows of content whose page holds the header's menu have in common. */
export const withMenu = (kind: ContentKind) =>
  ({
    params: { kind },
    screen: () => import('@/pad/sharing/AddressedPage'),
  }) satisfies RouteRow;
