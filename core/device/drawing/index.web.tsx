import { useImperativeHandle } from 'react';
import type { DrawingProps } from './types';

export type * from './types';

/** A vector drawing that can also be had as a picture. */
export function Drawing({ svg, units: [across, down], width, label, ref }: DrawingProps) {
  const box = `0 0 ${across} ${down}`;
  useImperativeHandle(ref, () => ({
    async toPng(pixelWidth, height) {
      const picture = new Image();
      const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${pixelWidth}" height="${height}" viewBox="${box}">${svg}</svg>`;
      picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(text)}`;
      await picture.decode();
      const canvas = document.createElement('canvas');
      canvas.width = pixelWidth;
      canvas.height = height;
      canvas.getContext('2d')!.drawImage(picture, 0, 0, pixelWidth, height);
      return canvas.toDataURL('image/png').split(',')[1] ?? '';
    },
  }));
  return (
    <svg
      role="img"
      aria-label={label}
      width={width}
      height={(width * down) / across}
      viewBox={box}
      style={{ display: 'block' }}
      dangerouslySetInnerHTML={{ __html: svg }}
    />
  );
}
