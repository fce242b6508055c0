import { useImperativeHandle, useMemo, useRef } from 'react';
import { parse, Svg } from 'react-native-svg';
import type { DrawingProps } from './types';

export type * from './types';

/** A vector drawing that can also be had as a picture. */
export function Drawing({ svg, units: [across, down], width, label, ref }: DrawingProps) {
  const surface = useRef<Svg>(null);
  const content = useMemo(() => parse(`<svg>${svg}</svg>`)?.children, [svg]);
  useImperativeHandle(ref, () => ({
    toPng: (pixelWidth, height) =>
      new Promise((resolve) => {
        if (!surface.current) resolve('');
        else surface.current.toDataURL(resolve, { width: pixelWidth, height });
      }),
  }));
  return (
    <Svg
      ref={surface}
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      width={width}
      height={(width * down) / across}
      viewBox={`0 0 ${across} ${down}`}
    >
      {content}
    </Svg>
  );
}
