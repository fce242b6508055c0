import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { verticalGradient } from '@/core/kit/gradient';
import { useAppState } from '@/core/state';
import { fade } from './fade';

/** The cover's colours, as a breath of light on the white ground behind the disc. */
export function Ambience() {
  const artwork = useAppState((state) => state.artwork);
  return (
    <View aria-hidden style={styles.place}>
      <Image source={artwork} blurRadius={40} transition={400} style={StyleSheet.absoluteFill} />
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
});
