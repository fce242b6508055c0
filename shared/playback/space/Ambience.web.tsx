import { StyleSheet, View } from 'react-native';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { useAppState } from '@/core/state';
import { fade } from './fade';

/** The cover's colours, as a breath of light on the white ground behind the disc. */
export function Ambience() {
  const artwork = useAppState((state) => state.artwork);
  return (
    <View aria-hidden style={styles.place}>
      <Image source={artwork} style={styles.light} />
      <View style={[StyleSheet.absoluteFill, verticalGradient(...fade)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '72%',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  light: {
    position: 'absolute',
    left: '-20%',
    top: '-20%',
    width: '140%',
    height: '130%',
    filter: 'blur(max(56px, 8vw)) saturate(1.6)',
  } as object,
});
