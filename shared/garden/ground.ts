import { given } from '@/core/kit/given';

/** The meadow around the garden's map. */
export const gardenGround = given('#b4cc97');
