import type { ImageSource } from '@/core/kit/images';
import type { TextRow } from '@/core/state/language';
import { bubble } from '@/shared/scenes/bubbles';
import { lines, type Pair, type Piece } from '@/shared/scenes/pieces';

type Box = Parameters<typeof bubble>;

interface Figure {
  at: Pair;
  size: Pair;
  picture: ImageSource;
  name: TextRow;
  parts?: Piece['parts'];
  fit?: Piece['fit'];
  /** Form, place and scale of the bubble, seen from the figure. */
  bubble: Box;
  /** Place and scale for English, which takes more room; the same as the others when left out. */
  englishBubble?: readonly [at: Pair, scale: number];
  says: readonly TextRow[];
}

/** Somebody who says something when touched. */
export const figure = ({ bubble: box, englishBubble, says, ...piece }: Figure): Piece => ({
  ...piece,
  speech: {
    lines: lines(...says),
    bubble: bubble(...box),
    englishBubble: englishBubble && bubble(box[0], ...englishBubble),
  },
});
