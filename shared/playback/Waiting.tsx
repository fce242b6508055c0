import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/kit/theme';
import { Moving, useMover } from './moving';

interface RingProps {
  size: number;
  width: number;
}

/** A light that goes round the sign of a sound that is awaited. */
export function WaitingRing({ size, width }: RingProps) {
  const ring = useMover('turn');
  useEffect(() => ring.goRound(0, 900), [ring]);
  return (
    <View style={styles.place}>
      <Moving
        mover={ring}
        style={[styles.ring, { width: size, height: size, borderRadius: size, borderWidth: width }]}
      />
    </View>
  );
}

/** Says that a track is being loaded, and that a press stops it. */
export function StopLoading({ size }: { size: number }) {
  const side = size * 0.3;
  return (
    <View style={[styles.sign, { width: size, height: size, borderRadius: size }]}>
      <View style={[styles.square, { width: side, height: side }]} />
      <WaitingRing size={size} width={RING} />
    </View>
  );
}

const RING = 2;

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  ring: { borderColor: 'transparent', borderTopColor: colors.leaf },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: `inset 0 0 0 ${RING}px ${colors.leafMist}`,
  },
  square: { borderRadius: 2, backgroundColor: colors.leafInk },
});
