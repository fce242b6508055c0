import {
  usePanGesture as useGesture,
  type PanGesture,
  type PanGestureConfig,
} from 'react-native-gesture-handler';

interface Config extends PanGestureConfig {
  /** With "pan-y", browsers go on scrolling up and down what the gesture lies on. */
  touchAction?: 'pan-y';
}

/**
 * The library's own hook; only its types leave `touchAction` out. Its detector takes it too, but
 * forgets it whenever the gesture changes, and then nothing scrolls any more.
 */
export const usePanGesture: (config: Config) => PanGesture = useGesture;
