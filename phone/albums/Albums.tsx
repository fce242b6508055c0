import { usePageExtras } from '@/core/navigation';
import { AlbumList } from '@/shared/albums/AlbumList';

export default function Albums() {
  const { albumType } = usePageExtras<{ albumType: number }>();
  return <AlbumList albumType={albumType} />;
}
