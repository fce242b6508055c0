import { info } from '@/core/device/info';

/** Letters of one width, for code. */
export const codeFont = { fontFamily: info.os === 'ios' ? 'ui-monospace' : 'monospace' };
