import type { StyleProp, ViewStyle } from 'react-native';

export interface Camera {
  hasBackCamera(): Promise<boolean>;
  isAllowed(): Promise<boolean>;
  /** Lets the system ask the user; false when refused, now or earlier. */
  request(): Promise<boolean>;
}

export interface QrCameraProps {
  /** The picture stands still and nothing is read while this is false. */
  isActive: boolean;
  /** The text of the first code seen. It may come again until `isActive` is false. */
  onScan: (text: string) => void;
  /** Says what this is to those who can't see it. */
  label?: string;
  /** Asks for a picture of a code, where there is no camera. */
  pictureLabel?: string;
  style?: StyleProp<ViewStyle>;
}
