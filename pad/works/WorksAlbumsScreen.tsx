import { usePageParams } from '@/core/navigation';
import { Albums } from '@/pad/albums/Albums';

export default function WorksAlbumsScreen() {
  const { albumType = 0 } = usePageParams('WorksAlbums');
  return <Albums albumType={albumType} />;
}
