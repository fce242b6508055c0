import type { Request } from '@/core/server/request';

export const filmRequest = (id: number): Request => ({ path: ['zivra_movie', id] });
