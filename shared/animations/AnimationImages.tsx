import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { Gallery } from '@/shared/gallery/Gallery';
import { texts } from './texts';

/** The still frames of an animation. */
export default function AnimationImages() {
  const { id } = usePageParams('AnimationImages');
  return <Gallery request={{ path: ['animation', id, 'images'] }} name={useTexts(texts).stills} />;
}
