import { MusicVideoMenuComponent } from '@/pad/sharing/contentMenus';
import MusicVideoPage from '@/shared/musicVideos/MusicVideoPage';

export default function MusicVideo() {
  return (
    <MusicVideoPage>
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
