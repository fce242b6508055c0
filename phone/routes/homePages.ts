import type { InnerRow } from '@/core/navigation/table';

export const homePages = {
  Home: { title: ['体验', '體驗', 'Experience'] },
  Tolvane: {
    title: ['实体', '實體', 'Physical'],
    extras: { inTopBar: true },
    screen: () => import('@/phone/shop/Tolvane'),
  },
} satisfies Record<string, InnerRow>;
