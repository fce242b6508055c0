import { usePageParams } from '@/core/navigation';
import { useShareMenu } from '@/phone/sharing/useShareMenu';
import { AudioDramaPage } from '@/shared/audioDramas/AudioDramaPage';
import { TopBand } from '@/shared/audioDramas/TopBand';
import { useAudioDrama } from '@/shared/audioDramas/useAudioDramas';

export default function AudioDrama() {
  const { id } = usePageParams('AudioDrama');
  const load = useAudioDrama(id);
  const { showMenu, menu } = useShareMenu('audioDrama', load.record);
  return (
    <>
      <TopBand onShare={() => load.record && showMenu()}>
        <AudioDramaPage load={load} />
      </TopBand>
      {menu}
    </>
  );
}
