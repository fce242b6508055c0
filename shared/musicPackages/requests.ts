import type { Request } from '@/core/server/request';

export const musicPackageRequest = (id: string | number): Request => ({
  path: ['music_package', id],
});
