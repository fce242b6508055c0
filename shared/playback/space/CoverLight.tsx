import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The next track's colours pass into one another; the first ones open with the player. */
const comes = { duration: 400, skipOnCacheHit: 'all' } as const;

/** A cover so blurred that only its colours are left. */
export const CoverLight = ({ source }: { source: string }) => (
  <Image source={source} blurRadius={40} transition={comes} style={StyleSheet.absoluteFill} />
);
