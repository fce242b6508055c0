import { given } from '@/core/kit/given';
import type { HeaderLook } from '@/core/navigation/table';

/** The ground of usual pages, which their headers share. */
const paper = given('rgb(255, 253, 248)');

/** The looks that a phone page's header can have; pages without one draw their own top. */
export const headers = given({
  plain: { background: paper, tint: 'black', height: 44, hasLine: true },
  cream: { background: paper, tint: 'black', height: 44, hasLine: false },
  dark: { background: 'black', tint: 'white', height: 44, hasLine: false },
  skins: { background: paper, tint: '#222222', height: 38, hasLine: false },
} satisfies Record<string, HeaderLook>);
