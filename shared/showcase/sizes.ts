import { useWindowDimensions } from 'react-native';
import { info } from '@/core/device/info';
import { partOfWidth, scale } from '@/core/kit/scale';

const skin = (partOfWidth(0.88) - scale(20)) / 3;

const onPhones = {
  discover: { size: partOfWidth(0.18), gap: partOfWidth(0.03) },
  skin: { width: skin - scale(1), height: (skin * 4) / 3 },
  album: { width: partOfWidth(0.28), height: partOfWidth(0.28) },
  score: { width: partOfWidth(0.265), height: partOfWidth(0.342) },
};

/**
 * Sizes of the pictures. On tablets they follow the window's shorter side, and skins are missing.
 */
export function useSizes(): Omit<typeof onPhones, 'skin'> & { skin?: typeof onPhones.skin } {
  const { width, height } = useWindowDimensions();
  if (info.layout === 'phone') return onPhones;
  const side = Math.min(width, height) - 100;
  const unit = side / 720;
  return {
    discover: { size: side * 0.145, gap: side * 0.024 },
    album: { width: 137 * unit, height: 137 * unit },
    score: { width: 137 * unit, height: 176.73 * unit },
  };
}
