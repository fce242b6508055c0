import { usePageParams } from '@/core/navigation';
import { HeaderButtons } from '@/shared/favorites/HeaderButtons';
import { showCode } from '@/shared/sharing/share';

export function BookButtons({ fades }: { fades?: boolean }) {
  const { id } = usePageParams('Book');
  return <HeaderButtons fades={fades} onShare={() => showCode('book', { book_id: id })} />;
}

export default function BookHeaderRightButton() {
  return <BookButtons />;
}
