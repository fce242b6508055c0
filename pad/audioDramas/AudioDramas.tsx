import { openRoute } from '@/core/navigation';
import { AudioDramaList } from '@/shared/audioDramas/AudioDramaList';

const AudioDramas = () => (
  <AudioDramaList openDrama={(id) => openRoute('AudioDrama', { id, immersiveTopBar: true })} />
);

export default AudioDramas;
