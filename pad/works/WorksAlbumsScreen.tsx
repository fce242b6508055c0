import { usePageParams } from '@/core/navigation';
import { Albums } from '@/pad/albums/Albums';
import { CategoryShell } from './CategoryShell';

export default function WorksAlbumsScreen() {
  const { albumType = 0 } = usePageParams('WorksAlbums');
  return (
    <CategoryShell>
      <Albums albumType={albumType} />
    </CategoryShell>
  );
}
