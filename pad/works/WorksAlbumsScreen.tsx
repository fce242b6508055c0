import { usePageParams } from '@/core/navigation';
import { Albums } from '@/pad/albums/Albums';
import { CategoryShell } from './CategoryShell';

export default function WorksAlbumsScreen() {
  const { albumType = 0 } = usePageParams<{ albumType: number }>();
  return (
    <CategoryShell>
      {/* From an address the type comes as a text. */}
      <Albums albumType={Number(albumType)} />
    </CategoryShell>
  );
}
