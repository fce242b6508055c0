import { recordCall } from '../calls';
import type { Camera } from './types';

export type * from './types';

async function hasCamera(): Promise<boolean> {
  // Pages without encryption get no camera at all.
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  return devices.some(({ kind }) => kind === 'videoinput');
}

/** A computer without a camera reads codes from pictures, which needs no permission. */
export const camera: Camera = {
  hasBackCamera: () => recordCall('camera', 'hasBackCamera', [], true),
  async isAllowed() {
    if (!(await hasCamera())) return recordCall('camera', 'isAllowed', [], true);
    const name = 'camera' as PermissionName;
    const permission = await navigator.permissions.query({ name }).catch(() => undefined);
    return permission?.state === 'granted';
  },
  async request() {
    if (!(await hasCamera())) return recordCall('camera', 'request', [], true);
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
      return true;
    } catch (error) {
      return (error as DOMException).name !== 'NotAllowedError';
    }
  },
};
