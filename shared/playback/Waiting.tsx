import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/kit/theme';
import { Moving, useMover } from './moving';

interface RingProps {
  size: number;
  width: number;
  /** The colour of the way it goes. */
  track?: string;
}

/** A light that goes round the sign of a sound that is awaited. */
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

/** Says that a track is being loaded, and that a press stops it. */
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
