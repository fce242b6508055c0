import type { StyleProp, ViewStyle } from 'react-native';

export interface Camera {
  hasBackCamera(): Promise<boolean>;
  isAllowed(): Promise<boolean>;
  /** Lets the system ask the user; false when refused, now or earlier. */
  request(): Promise<boolean>;
}

export interface QrCameraProps {
  /** While this is false, the camera's picture stands still and nothing is read. */
  isActive: boolean;
  /** The text of the first code seen. It may come again until `isActive` is false. */
  onScan: (text: string) => void;
  /** What the camera's picture is called for screen readers. */
  label?: string;
  /** Label of the button that asks for a picture of a code, where there is no camera. */
  pictureLabel?: string;
  style?: StyleProp<ViewStyle>;
}
