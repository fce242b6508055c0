import { memo } from 'react';
import { tile, tileBack } from '@/assets/drawings/draw/gamePieces.mjs';
import { Drawing, type Shape } from '../Drawing';
import type { TileSize } from './measures';

interface TileFaceProps {
  type: number;
  size: TileSize;
  selected?: boolean;
}

/** A table holds a hundred tiles, so a move must not draw all of them again. */
export const TileFace = memo(function TileFace({ type, size, selected }: TileFaceProps) {
  const { width, height } = size;
  const shapes = tile(type, size, { selected }) as Shape[];
  return <Drawing shapes={shapes} width={width} height={height} room={height * 0.06} />;
});

interface HiddenTilesProps {
  count: number;
  size: { width: number; height: number; gap: number };
  /** Which way the tiles face: those of the seat across away from us, in a row. */
  facing: 'away' | 'left' | 'right';
}

/** The tiles of another seat, of which only the backs are seen. */
export const HiddenTiles = memo(function HiddenTiles(props: HiddenTilesProps) {
  const { count, size, facing } = props;
  const { width, height, gap } = size;
  const isRow = facing === 'away';
  const shown = Math.min(count, 14);
  const [stepX, stepY] = isRow ? [width + 2 * gap, 0] : [0, height + 2 * gap];
  const back = tileBack(width, height, { facing }) as Shape[];
  const shapes = Array.from({ length: shown }, (_, index) =>
    back.map((shape) => ({ ...shape, at: [index * stepX, index * stepY, 1] })),
  ).flat();
  return (
    <Drawing
      shapes={shapes}
      width={isRow ? shown * stepX : width}
      height={isRow ? height : shown * stepY}
      room={2}
    />
  );
});
