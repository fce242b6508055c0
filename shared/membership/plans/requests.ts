import type { Request } from '@/core/server/request';

/** The memberships for sale. */
export const plansRequest: Request = { path: ['product', 'vip'] };
