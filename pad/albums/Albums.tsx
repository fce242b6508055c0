import { openRoute } from '@/core/navigation';
import { AlbumList } from '@/shared/albums/AlbumList';

export const Albums = ({ albumType }: { albumType?: number }) => (
  <AlbumList
    albumType={albumType}
    openAlbum={({ album_id: id, album_type }) =>
      openRoute('Album', { id, albumType: album_type, immersiveTopBar: true })
    }
  />
);
