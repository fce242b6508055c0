import { openRoute } from '@/core/navigation';
import { MusicVideos } from '@/shared/musicVideos/MusicVideos';
import { screeningRoom } from '@/shared/musicVideos/requests';

export default function Videos() {
  return (
    <MusicVideos
      musicVideoClasses={screeningRoom}
      open={({ music_video_id: id }) => openRoute('MusicVideo', { id })}
    />
  );
}
