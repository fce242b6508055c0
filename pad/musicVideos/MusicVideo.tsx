import { openRoute } from '@/core/navigation';
import { MusicVideoMenuComponent } from '@/pad/sharing/contentMenus';
import { MusicVideoPage } from '@/shared/musicVideos/MusicVideoPage';

export default function MusicVideo() {
  return (
    <MusicVideoPage
      openAlbum={({ album_id, album_type }) =>
        openRoute('Album', { id: album_id, albumType: album_type, immersiveTopBar: true })
      }
    >
      {(video, change) => (
        <MusicVideoMenuComponent
          music_video={video}
          favoriteCallback={() => change({ in_favorites: true })}
          cancelFavoriteCallback={() => change({ in_favorites: false })}
        />
      )}
    </MusicVideoPage>
  );
}
