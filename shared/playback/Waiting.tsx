import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/kit/theme';
import { Moving, useMover } from '@/core/kit/moving';

interface RingProps {
  size: number;
  width: number;
  /** Colour of the ring on which the light runs. */
  track?: string;
}

/** A light that runs around a button while its sound is loading. */
export function WaitingRing({ size, width, track = 'transparent' }: RingProps) {
  const ring = useMover('turn');
  useEffect(() => ring.goRound(0, 900), [ring]);
  return (
    <View style={styles.place}>
      <Moving
        mover={ring}
        style={{
          width: size,
          height: size,
          borderRadius: size,
          borderWidth: width,
          borderColor: track,
          borderTopColor: colors.leaf,
        }}
      />
    </View>
  );
}

/** The sign of a track that is loading. A press on it stops the loading. */
export function StopLoading({ size }: { size: number }) {
  const side = size * 0.3;
  return (
    <View style={[styles.sign, { width: size, height: size }]}>
      <View style={[styles.square, { width: side, height: side }]} />
      <WaitingRing size={size} width={2} track={colors.leafMist} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  sign: { alignItems: 'center', justifyContent: 'center' },
  square: { borderRadius: 2, backgroundColor: colors.leafInk },
});
