import { useState } from 'react';

import { Image } from './Image';
import { addressOf, type ImageProps, type ImageSource } from './images';

export type ReloadableImageProps = Omit<ImageProps, 'onError'> & {
  /** How many times a failed picture is loaded again. */
  tryTimes?: number;
  /** Picture to show when this one still fails, or when there is none. */
  fallback?: ImageSource;
};

export function ReloadableImage({ tryTimes = 3, fallback, ...image }: ReloadableImageProps) {
  const address = addressOf(image.source);
  const [failures, setFailures] = useState({ address, times: 0 });
  const times = failures.address === address ? failures.times : 0;
  const lastTime = fallback ? tryTimes + 1 : tryTimes;
  const isMissing = !address && typeof image.source !== 'number';
  return (
    <Image
      {...image}
      key={times}
      source={fallback && (isMissing || times > tryTimes) ? fallback : image.source}
      onError={() => times < lastTime && setFailures({ address, times: times + 1 })}
    />
  );
}
