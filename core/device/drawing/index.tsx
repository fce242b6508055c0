import { useImperativeHandle, useMemo, useRef } from 'react';
import { Platform } from 'react-native';
import { parse, Svg, type XmlAST } from 'react-native-svg';
import type { DrawingProps } from './types';

export type * from './types';

/** Escaped signs of a text, the one that escapes the others last. */
const signs = { '&lt;': '<', '&gt;': '>', '&quot;': '"', '&amp;': '&' };

/** Puts signs in place of their escapes, which the parser leaves in the texts. */
function readEscapes(part: XmlAST): XmlAST {
  part.children = part.children.map((child) =>
    typeof child === 'string'
      ? Object.entries(signs).reduce((text, [escape, sign]) => text.replaceAll(escape, sign), child)
      : readEscapes(child),
  );
  return part;
}

/** A vector drawing that can also be had as a picture. */
export function Drawing({ svg, units: [across, down], width, label, ref }: DrawingProps) {
  const surface = useRef<Svg>(null);
  const content = useMemo(() => parse(`<svg>${svg}</svg>`, readEscapes)?.children, [svg]);
  useImperativeHandle(ref, () => ({
    toPng: (pixelWidth, height) =>
      new Promise((resolve) => {
        if (!surface.current) resolve('');
        // An iPhone would enlarge the paper alone, so its picture is as large as on the screen.
        else if (Platform.OS === 'ios') surface.current.toDataURL(resolve);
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
