import { useState } from 'react';

import { Image } from './Image';
import type { ImageProps } from './images';

type ReloadableImageProps = Omit<ImageProps, 'onError'> & {
  /** How many times a failed picture is loaded again. */
  tryTimes?: number;
};

export function ReloadableImage({ tryTimes = 3, ...image }: ReloadableImageProps) {
  const [retries, setRetries] = useState(0);
  return (
    <Image
      {...image}
      key={retries}
      onError={() => setRetries((count) => (count < tryTimes ? count + 1 : count))}
    />
  );
}
