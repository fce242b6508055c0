import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import type { AnimationRecord } from './records';

export function openSoundtrack({ album_id, album_type }: NonNullable<AnimationRecord['ost']>) {
  const params = { id: album_id, albumType: album_type };
  openRoute('Album', getLayout() === 'phone' ? params : { ...params, immersiveTopBar: true });
}
