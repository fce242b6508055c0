import { given } from '@/core/kit/given';

/** The colour of the ground before the temple, which surrounds its picture. */
export const templeGround = given('rgb(204, 179, 165)');
