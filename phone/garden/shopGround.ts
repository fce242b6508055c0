import { given } from '@/core/kit/given';

/** The sky above the garden's shop. */
export const shopGround = given('#fdf3dd');
