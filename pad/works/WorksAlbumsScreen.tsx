import { usePageParams } from '@/core/navigation';
import { Albums } from '@/pad/albums/Albums';
import { CategoryShell } from './CategoryShell';

export default function WorksAlbumsScreen() {
  const { albumType } = usePageParams<{ albumType: number }>();
  return (
    <CategoryShell>
      {/* From an address the type comes as a text, or as anything. */}
      <Albums albumType={Number(albumType) || 0} />
    </CategoryShell>
  );
}
