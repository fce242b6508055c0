import { PortraitPage } from '@/shared/musicVideos/portrait/PortraitPage';
import { useShare } from './useShare';

export default function PortraitMusicVideo() {
  const { share, menu } = useShare();
  return (
    <>
      <PortraitPage onShare={share} />
      {menu}
    </>
  );
}
