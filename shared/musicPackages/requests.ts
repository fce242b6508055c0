import { requestRecord } from '@/core/server/request';
import type { MusicPackageRecord } from './records';

export async function loadMusicPackage(id: string | number) {
  const path = ['music_package', id];
  const record = await requestRecord<MusicPackageRecord>({ path }, 'music_package_id');
  return record && { ...record, audios: record.audios ?? [] };
}
