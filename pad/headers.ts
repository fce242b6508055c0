import { given } from '@/core/kit/given';
import type { HeaderLook } from '@/core/navigation/table';

/** The ground of usual pages, which their headers share. */
const paper = given('rgb(255, 253, 248)');

/** The looks that a tablet page's header can have. */
export const headers = given({
  /** Usual header within a section, which sets the height. */
  plain: { background: paper, tint: 'black', height: 48, hasLine: true },
  paper: { background: paper, tint: 'black', height: 48, hasLine: false },
  film: { background: 'rgb(0, 0, 0)', tint: 'white', height: 48, hasLine: false },
  clear: { background: 'transparent', tint: 'black', height: 44, hasLine: false },
} satisfies Record<string, HeaderLook>);
