import { openRoute } from '@/core/navigation';
import { MusicVideoPage } from '@/shared/musicVideos/MusicVideoPage';

export default function MusicVideo() {
  return (
    <MusicVideoPage
      openAlbum={({ album_id, album_type }) =>
        openRoute('Album', { id: album_id, albumType: album_type })
      }
    />
  );
}
