import { given } from '@/core/kit/given';

/** Of the cinema's hall, where its picture ends. */
export const hallGround = given('rgb(22, 12, 10)');
