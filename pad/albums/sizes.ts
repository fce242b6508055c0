import { Dimensions } from 'react-native';
import type { RelatedSizes } from '@/shared/albums/Related';

const { width, height } = Dimensions.get('window');
/** Width of a row of products, by the window's shorter side. */
const productsWidth = Math.min(width, height) - 100;

export function getRelatedSizes(columnWidth: number): RelatedSizes {
  const comp = Math.min(columnWidth * 0.62, 260);
  const score = Math.min(columnWidth * 0.22, 120);
  return {
    comp: { width: comp, height: comp * 0.56, lines: 2 },
    product: { width: productsWidth * 0.26, picture: productsWidth * 0.2 },
    score: { width: score, pictureWidth: score, pictureHeight: score * 1.4 },
  };
}
