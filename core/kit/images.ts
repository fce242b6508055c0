import type { StyleProp, ImageStyle } from 'react-native';
import { encrypted } from '@/core/device/encrypted';

/**
 * Source of a picture: an address, a record with one, or a picture of the app's own (`require`).
 */
export type ImageSource = string | number | { uri?: string; width?: number; height?: number };

/** How long a picture takes to come, once it has loaded. */
export const PICTURE_FADE_MS = 200;

export type ImageSize = { width: number; height: number };

export type ImageProps = {
  source?: ImageSource | null;
  style?: StyleProp<ImageStyle>;
  /** "contain" shows the whole picture, "cover" fills the box, "stretch" distorts. */
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Radius of the blur, in points. */
  blurRadius?: number;
  /**
   * Loads the picture at once, wherever it is on the page, because something waits for it; one that
   * was loaded before doesn't fade in.
   */
  isAwaited?: boolean;
  /** What the picture shows, for screen readers. Leave it out for decoration. */
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
  testID?: string;
};

/** The address from which a picture is loaded; "" for one without any. */
export function addressOf(source: ImageSource | null | undefined): string {
  const address = typeof source === 'object' ? source?.uri : source;
  return typeof address === 'string' ? encrypted(address) : '';
}

/** Length of a picture's other side when one is given, at most `limit` (0: no limit). */
export function openSide(given: number, givenSide: number, openSide: number, limit = 0): number {
  if (!givenSide) return 0;
  const side = (given * openSide) / givenSide;
  return limit > 0 ? Math.min(side, limit) : side;
}
