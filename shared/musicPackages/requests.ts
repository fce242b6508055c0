/*
 * Names the request for one music package, and pairs it with the reader and the lister that a
 * reload takes.
 */
import type { Request } from '@/core/server/request';
import { reloadFrom } from '@/shared/playback/rebuild';
import { readMusicPackage } from './records';
import { listMusicPackage } from './rules';

export const musicPackageRequest = (id: string | number): Request => ({
  path: ['music_package', id],
});

export const reloadMusicPackage = (id: number) =>
  reloadFrom(musicPackageRequest(id), readMusicPackage, listMusicPackage);
