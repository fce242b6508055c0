import { useState } from 'react';
import PortraitMusicVideoMenu from '@/phone/sharing/PortraitMusicVideoMenu';
import type { MusicVideoRecord } from '@/shared/musicVideos/records';

/** The menu that shares the present video. */
export function useShare() {
  const [shared, setShared] = useState<MusicVideoRecord>();
  const menu = (
    <PortraitMusicVideoMenu
      short_video={shared}
      visible={shared !== undefined}
      onHide={() => setShared(undefined)}
    />
  );
  return { share: setShared, menu };
}
