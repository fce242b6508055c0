import cover from '@/assets/pictures/cover.svg';
import { ReloadableImage, type ReloadableImageProps } from './ReloadableImage';

/** The cover of some music; the app's own when that can't be loaded. */
export const Artwork = (image: ReloadableImageProps) => (
  <ReloadableImage fallback={cover} {...image} />
);
