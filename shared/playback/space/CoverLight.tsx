import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** A cover so blurred that only its colours are left. */
export const CoverLight = ({ source }: { source: string }) => (
  <Image source={source} blurRadius={40} transition={400} style={StyleSheet.absoluteFill} />
);
