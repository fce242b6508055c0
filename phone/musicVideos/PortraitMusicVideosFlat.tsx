import { PortraitPager } from '@/shared/musicVideos/portrait/PortraitPager';
import { useShare } from './useShare';

export default function PortraitMusicVideosFlat() {
  const { share, menu } = useShare();
  return (
    <>
      <PortraitPager onShare={share} />
      {menu}
    </>
  );
}
