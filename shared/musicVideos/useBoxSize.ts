import { useWindowDimensions } from 'react-native';

/** Size of the player: as wide as the page, but a low window keeps room for what stands below. */
export function useBoxSize() {
  const { width, height } = useWindowDimensions();
  return { width, height: Math.min((width * 9) / 16, height * 0.6) };
}
