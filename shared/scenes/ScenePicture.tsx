import { use, useLayoutEffect, useRef } from 'react';
import { Image } from '@/core/kit/Image';
import type { ImageProps } from '@/core/kit/images';
import { AwaitContext } from './scene';

type ScenePictureProps = Pick<ImageProps, 'source' | 'style' | 'resizeMode'>;

/** A picture that the scene's veil waits for until it shows, or can't be had. */
export function ScenePicture(picture: ScenePictureProps) {
  const awaitPicture = use(AwaitContext);
  const arrive = useRef(() => {});
  useLayoutEffect(() => {
    const end = awaitPicture();
    arrive.current = end;
    return end;
  }, [awaitPicture]);
  return (
    <Image
      resizeMode="contain"
      {...picture}
      isAwaited
      onLoad={() => arrive.current()}
      onError={() => arrive.current()}
    />
  );
}
