import type { Ref } from 'react';

export interface DrawingHandle {
  /**
   * The drawing as a PNG in Base64; "" when it couldn't be made. An iPhone gives it the size that it
   * has on the screen, in its own pixels.
   */
  toPng(width: number, height: number): Promise<string>;
}

export interface DrawingProps {
  /** What stands within the `svg` element. Texts in it must be escaped. */
  svg: string;
  /** Width and height of the drawing's own units. */
  units: readonly [width: number, height: number];
  width: number;
  /** The drawing's name for screen readers. */
  label: string;
  ref?: Ref<DrawingHandle>;
}
