import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

import playingBars from '@/assets/pictures/player/bars.webp';
import hole from '@/assets/pictures/player/cd-hole.svg';
import light from '@/assets/pictures/player/cd-light.svg';
import loadingCover from '@/assets/pictures/player/cover-loading.webp';
import { info } from '@/core/device/info';

import { Image } from './Image';
import { PICTURE_FADE_MS } from './images';
import { ReloadableImage } from './ReloadableImage';
import { scale } from './scale';
import { colors } from './theme';

const phoneShadow = (spread: number) =>
  `0 0 0 ${spread / 2}px #d4d4d4, 0 0 ${spread / 2}px ${spread}px #e4e4e4`;
const tabletShadow = (spread: number) => `0 1px ${spread}px ${spread / 2}px #00000018`;

const android = {
  disc: scale(44),
  cover: PixelRatio.roundToNearestPixel(scale(42.4)),
  hole: scale(9),
  rim: scale(0.2),
  speaker: scale(16),
  shadow: phoneShadow(1.8),
};
const ios = {
  ...android,
  disc: scale(46),
  cover: scale(44),
  hole: scale(10),
  shadow: phoneShadow(2),
};
const tablet = { disc: 48, cover: 46, hole: 10, rim: 0.2, speaker: 16, shadow: tabletShadow(3) };
const compactTablet = {
  disc: 36,
  cover: 34,
  hole: 8,
  rim: 0.2,
  speaker: 14,
  shadow: tabletShadow(2),
};

const sizes = info.layout === 'tablet' ? tablet : info.os === 'ios' ? ios : android;

type CDCoverProps = {
  cover_uri: string;
  playing?: boolean;
  /** Has an effect on tablets only. */
  compact?: boolean;
};

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** An audio's cover as a small compact disc, with a moving speaker on it while it plays. */
export function CDCover({ cover_uri, playing = false, compact = false }: CDCoverProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const size = compact && info.layout === 'tablet' ? compactTablet : sizes;
  const layer = [styles.layer, circle(size.cover)];
  const holeStyle = [styles.layer, styles.hole, circle(size.hole), { borderWidth: size.rim }];
  return (
    <View
      style={[
        styles.disc,
        circle(size.disc),
        isLoaded ? { boxShadow: size.shadow } : styles.waiting,
      ]}
      aria-hidden
    >
      {!isLoaded && <Image source={loadingCover} style={layer} />}
      <ReloadableImage
        source={cover_uri}
        style={layer}
        onLoad={() => setTimeout(() => setIsLoaded(true), PICTURE_FADE_MS)}
      />
      <Image source={light} resizeMode="stretch" style={layer} />
      <Image source={hole} resizeMode="stretch" style={holeStyle} />
      {playing && (
        <View style={[layer, styles.speaker]}>
          <Image
            source={playingBars}
            resizeMode="contain"
            style={{ width: size.speaker, height: size.speaker }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  waiting: { backgroundColor: colors.mist },
  layer: { position: 'absolute', overflow: 'hidden' },
  hole: { backgroundColor: 'white', borderColor: '#767676' },
  /** Dims the disc, as the white speaker couldn't be seen on its white hole. */
  speaker: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(21,28,24,0.42)',
  },
});
