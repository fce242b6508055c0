import { PortraitPage } from '@/shared/musicVideos/portrait/PortraitPage';
import { showCode } from '@/shared/sharing/share';

export default function PortraitMusicVideo() {
  return <PortraitPage onShare={(video) => showCode('portraitMusicVideo', video)} />;
}
