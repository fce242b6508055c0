import type { HeaderLook } from '@/core/navigation/table';
import { scale } from '@/core/kit/scale';

const paper = 'rgb(255, 253, 248)';

/** The looks that a phone page's header can have. */
export const headers = {
  plain: { background: '#ffffff', tint: 'black', height: scale(44), hasLine: true },
  cream: { background: paper, tint: 'black', height: scale(44), hasLine: false },
  creamWithLine: { background: paper, tint: 'black', height: scale(44), hasLine: true },
  dark: { background: 'black', tint: 'white', height: scale(44), hasLine: false },
  skins: { background: '#ffffff', tint: '#222222', height: scale(38), hasLine: false },
} satisfies Record<string, HeaderLook>;
