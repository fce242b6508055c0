import { PortraitPager } from '@/shared/musicVideos/portrait/PortraitPager';
import { showCode } from '@/shared/sharing/share';

export default function PortraitMusicVideosFlat() {
  return <PortraitPager onShare={(video) => showCode('portraitMusicVideo', video)} />;
}
