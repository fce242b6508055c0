import { useWindowDimensions } from 'react-native';

/** How high a player stands in its page, whichever way the device is held. */
export function usePlayerHeight() {
  const { width, height } = useWindowDimensions();
  return (Math.min(width, height) * 9) / 16;
}
