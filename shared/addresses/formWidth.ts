import { given } from '@/core/kit/given';

/** How much of a tablet's window the forms take. */
export const formWidth = given({ PORTRAIT: '60%', LANDSCAPE: '60%' } as const);
