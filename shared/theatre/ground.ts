import { given } from '@/core/kit/given';

/** Colour of the page around the hall's picture. */
export const hallGround = given('rgb(22, 12, 10)');
