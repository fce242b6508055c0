import { info } from '@/core/device/info';
import { load } from '@/core/server/request';
import { getState } from '@/core/state';
import { readVersionCheck, type VersionCheckReply } from './records';

/** Asks for the newest version and the switched features; undefined when there was no answer. */
export async function requestVersionCheck(): Promise<VersionCheckReply | undefined> {
  const current_version = getState().version;
  const device_brand = info.brand.toLowerCase();
  const { status, data } = await load({
    base: '/api/app/',
    path: ['has_new_version'],
    ...(info.layout === 'phone'
      ? { lastQuery: { system_type: info.os, current_version, device_type: 'phone', device_brand } }
      : {
          query: {
            system_type: info.os,
            is_pad: true,
            device_type: 'pad',
            device_brand,
            current_version,
          },
        }),
  });
  return status >= 500 ? undefined : readVersionCheck(data);
}
