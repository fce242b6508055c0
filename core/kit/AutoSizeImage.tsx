import { useEffect, useState } from 'react';

import { Image, measureImage } from './Image';
import { addressOf, openSide, type ImageProps, type ImageSize, type ImageSource } from './images';
import { useReconnected } from './useReconnected';

const TRIES = 4;

/** Sizes that were measured, so that a picture has its room from the first frame the next time. */
const known = new Map<string | number, ImageSize>();

async function measure(source: string | number) {
  let size = known.get(source) ?? null;
  for (let times = 0; !size && times < TRIES; times++) size = await measureImage(source);
  if (size) known.set(source, size);
  return size;
}

/** How long others wait for the size of a picture that doesn't come, in ms. */
const PATIENCE = 3000;

/**
 * Whether the room that these pictures take is known, for what stands below them. Pictures that are
 * added later hold nothing back.
 */
export function useMeasured(sources: readonly string[]): boolean {
  const key = sources.map(addressOf).join('\n');
  const [isMeasured, setMeasured] = useState(false);
  useEffect(() => {
    if (key === '') return;
    const done = () => setMeasured(true);
    const timer = setTimeout(done, PATIENCE);
    void Promise.all(key.split('\n').map(measure)).then(done);
    return () => clearTimeout(timer);
  }, [key]);
  return isMeasured || key === '';
}

/** Asks for a picture's size, once if it comes; null until it is known. */
export function useImageSize(source: ImageSource): ImageSize | null {
  const key = typeof source === 'number' ? source : addressOf(source);
  const [measured, setMeasured] = useState<{ key: unknown; size: ImageSize | null }>();
  const [round, setRound] = useState(0);
  useReconnected(measured?.size === null, () => setRound(round + 1));
  useEffect(() => {
    let isCurrent = true;
    measure(key).then((size) => {
      if (isCurrent) setMeasured({ key, size });
    });
    return () => {
      isCurrent = false;
    };
  }, [key, round]);
  return known.get(key) ?? (measured?.key === key ? measured.size : null);
}

type AutoImageProps = Omit<ImageProps, 'source'> & { source: ImageSource };

/**
 * As wide as asked and as high as the picture needs, at most `maxHeight`. It takes no room until
 * its size is known.
 */
export function AutoHeightImage({
  width,
  maxHeight,
  ...image
}: AutoImageProps & { width: number; maxHeight?: number }) {
  const size = useImageSize(image.source);
  const height = size ? openSide(width, size.width, size.height, maxHeight) : 0;
  return <Image resizeMode="contain" {...image} style={[image.style, { width, height }]} />;
}

/** As high as asked and as wide as the picture needs. */
export function AutoWidthImage({ height, ...image }: AutoImageProps & { height: number }) {
  const size = useImageSize(image.source);
  const width = size ? openSide(height, size.height, size.width) : 0;
  return <Image resizeMode="contain" {...image} style={[image.style, { width, height }]} />;
}

/** @public */
export { AutoHeightImage as ImageAutoHeight, AutoWidthImage as ImageAutoWidth };
