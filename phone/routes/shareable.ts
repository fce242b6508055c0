import type { InnerRow, PageLook } from '@/core/navigation/table';
import type { ContentKind } from '@/shared/sharing/kinds';

/** What the rows of content that is shared from its header have in common. */
export const shareable = (kind: ContentKind) =>
  ({
    extras: { kind },
    headerRight: () => import('@/phone/sharing/ShareHeaderRight'),
  }) satisfies PageLook & InnerRow;
