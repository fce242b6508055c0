import { usePageParams } from '@/core/navigation';
import { AlbumList } from '@/shared/albums/AlbumList';

export default function WorksAlbumsScreen() {
  const { albumType = 0 } = usePageParams('WorksAlbums');
  return <AlbumList albumType={albumType} endThreshold={0.5} />;
}
