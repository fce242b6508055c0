import { Image as CachedImage } from 'expo-image';
import { useState } from 'react';
import { Image as PlatformImage } from 'react-native';
import { toUri } from '@/core/device/files/address';
import {
  addressOf,
  PICTURE_FADE_MS,
  type ImageProps,
  type ImageSize,
  type ImageSource,
} from './images';
import { useReconnected } from './useReconnected';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A picture that is still in memory is there at once when it comes back. */
const comesOnce = { duration: PICTURE_FADE_MS, skipOnCacheHit: 'memory' } as const;
const comesAtOnce = { ...comesOnce, skipOnCacheHit: 'all' } as const;

/** Files of the app's own have plain names; the platform takes escaped ones. */
function toShowable(source: ImageProps['source']) {
  if (typeof source === 'number') return source;
  const address = addressOf(source);
  return address.startsWith('file:') ? toUri(address) : address;
}

/** A picture from the server or the app, kept once loaded. It fades in and is never a grey box. */
export function Image({ isAwaited, ...props }: ImageProps) {
  const { source, resizeMode = 'cover', label, onError, ...rest } = props;
  const [{ round, hasFailed }, setTry] = useState({ round: 0, hasFailed: false });
  useReconnected(hasFailed, () => setTry({ round: round + 1, hasFailed: false }));
  return (
    <CachedImage
      {...rest}
      key={round}
      source={toShowable(source) || null}
      contentFit={fits[resizeMode]}
      cachePolicy="memory-disk"
      transition={isAwaited ? comesAtOnce : comesOnce}
      onError={() => {
        setTry({ round, hasFailed: true });
        onError?.();
      }}
      accessible={!!label}
      accessibilityLabel={label}
    />
  );
}

/** A picture's size in pixels, or nothing when it can't be learned. */
export async function measureImage(source: ImageSource): Promise<ImageSize | null> {
  if (typeof source === 'number') {
    const { width, height } = PlatformImage.resolveAssetSource(source) ?? {};
    return width && height ? { width, height } : null;
  }
  try {
    const picture = await CachedImage.loadAsync(addressOf(toShowable(source)));
    const { width, height } = picture;
    picture.release();
    return { width, height };
  } catch {
    return null;
  }
}
