import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import fishing from '@/assets/pictures/scenes/gardenPanels/fishing.webp';
import wishes from '@/assets/pictures/scenes/gardenPanels/wishes.webp';
import { Image } from '@/core/kit/Image';
import { C } from './look';
import { GARDEN_MAPS } from './maps';

/** The places as they look from near by, and where these pictures lie on the map. */
const details = {
  fishing: { picture: fishing, x: 739, y: 524, width: 251, height: 120 },
  wishes: { picture: wishes, x: 20, y: 61, width: 406, height: 193 },
};

const HEIGHT = 136;

interface OriginalMapDetailProps {
  place: keyof typeof details;
  children?: ReactNode;
}

/** A place of the garden from near by, with something over its middle. */
export function OriginalMapDetail({ place, children }: OriginalMapDetailProps) {
  const [width, setWidth] = useState(320);
  const map = GARDEN_MAPS.default;
  const spot = map.spots.find(({ id }) => id === place)!;
  const scale = Math.max(width / (spot.width + 50), HEIGHT / (spot.height + 40));
  const { picture, ...part } = details[place];
  const lie = (area: { x: number; y: number; width: number; height: number }) => ({
    left: width / 2 + (area.x - spot.x - spot.width / 2) * scale,
    top: HEIGHT / 2 + (area.y - spot.y - spot.height / 2) * scale,
    width: area.width * scale,
    height: area.height * scale,
  });
  return (
    <View style={styles.banner} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Image
        source={map.image}
        resizeMode="stretch"
        style={[styles.picture, lie({ x: 0, y: 0, width: map.width, height: map.height })]}
      />
      <Image source={picture} resizeMode="stretch" style={[styles.picture, lie(part)]} />
      {children}
      <View style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: HEIGHT,
    marginBottom: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
  },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: C.line,
    pointerEvents: 'none',
  },
  picture: { position: 'absolute' },
});
