import type { StyleProp, ImageStyle } from 'react-native';

/** An address, a record with one, or a picture of the app's own (`require`). */
export type ImageSource = string | number | { uri?: string; width?: number; height?: number };

export type ImageSize = { width: number; height: number };

export type ImageProps = {
  source?: ImageSource | null;
  style?: StyleProp<ImageStyle>;
  /** "contain" shows the whole picture, "cover" fills the box, "stretch" distorts. */
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** How far its points run into each other. */
  blurRadius?: number;
  /** What the picture shows, for screen readers. Leave it out for decoration. */
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
  testID?: string;
};

export function addressOf(source: ImageSource | null | undefined): string {
  if (typeof source === 'string') return source;
  return typeof source === 'object' ? (source?.uri ?? '') : '';
}

/** The open side of a picture whose other side is given, at most `limit` (0: no limit). */
export function openSide(given: number, givenSide: number, openSide: number, limit = 0): number {
  if (!givenSide) return 0;
  const side = (given * openSide) / givenSide;
  return limit > 0 ? Math.min(side, limit) : side;
}
