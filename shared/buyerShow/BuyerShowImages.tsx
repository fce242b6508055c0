import { usePageParams } from '@/core/navigation';
import { useTexts, type Texts } from '@/core/state/language';
import { Gallery } from '@/shared/gallery/Gallery';

const texts = { photo: ['买家秀', '買家秀', 'Buyer Show'] } satisfies Texts;

/** Photos of a product that its buyers have sent in. */
export default function BuyerShowImages() {
  const { id } = usePageParams('BuyerShowImages');
  const request = { path: ['product', id, 'buyer_show_images'] };
  return <Gallery request={request} name={useTexts(texts).photo} />;
}
