/*
 * Draws the chess board in layers: the wood, the lines, a touch target for each point, the frame
 * of the computer's hint, the pieces and the edge. Targets, hint and pieces get their place from
 * one function and the same metrics, so they share their centres. The hint and the pieces let
 * touches through, so a press on a piece reaches the target beneath it, which reports row and
 * column to the caller. Nothing is remembered here: the caller changes the game and passes it in
 * again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import wood from '@/assets/pictures/games/chess-board.webp';
import { chessLines, chessPiece, disc } from '@/assets/drawings/draw/gamePieces.mjs';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { Drawing, type Shape } from '../Drawing';
import type { ChessGame } from './game';
import type { BoardMetrics } from './measures';
import {
  isRedPiece,
  isValidMoveForBoard,
  PIECE_GLYPHS,
  pieceAt,
  type ChessBoard,
  type ChessMove,
} from './rules';

interface BoardProps {
  game: ChessGame;
  metrics: BoardMetrics;
  /**
   * Handed to the memoised targets as it is, so it should stay the same function from one drawing
   * to the next; a new one makes them all draw again.
   */
  onPress: (row: number, col: number) => void;
}

/** The wooden board, seen from above, with its pieces. */
export function Board({ game, metrics, onPress }: BoardProps) {
  const { board, selected, aiMoveHint, lastMove, turn } = game;
  const { gap, gapY, boardW: width, boardH: height } = metrics;
  // Asked for every point on each drawing, so the test for a selection comes first and spares the
  // rules when nothing is selected. Targets get the bare boolean, which doesn't change for most
  // points as the selection moves.
  const isOpen = (row: number, col: number) =>
    selected !== undefined &&
    isValidMoveForBoard(board, turn, selected.row, selected.col, row, col);
  return (
    <View style={[styles.panel, { width, height }]}>
      <Image source={wood} style={{ position: 'absolute', width, height }} />
      <Lines metrics={metrics} />
      {board.map((cells, row) =>
        cells.map((code, col) => (
          <Target
            key={`${row} ${col}`}
            row={row}
            col={col}
            code={code}
            metrics={metrics}
            isSelected={selected?.row === row && selected.col === col}
            isOpen={isOpen(row, col)}
            onPress={onPress}
          />
        )),
      )}
      {aiMoveHint && (
        <View
          style={[
            styles.hint,
            placeOf(metrics, aiMoveHint.row, aiMoveHint.col, 0.72 * gap, 0.72 * gapY),
          ]}
        />
      )}
      {board.map((cells, row) =>
        cells.map((code, col) => {
          // An empty point has the code '' and gets no piece. Its target above still takes
          // touches.
          if (!code) return null;
          // A piece that has just come carries the move's values in its key. It is thereby mounted
          // anew with `cameBy` set, while the other pieces keep a key of point and code and stay
          // as they are.
          const hasCome = lastMove?.toRow === row && lastMove.toCol === col;
          return (
            <Piece
              key={`${row} ${col} ${hasCome ? Object.values(lastMove).join('') : code}`}
              row={row}
              col={col}
              code={code}
              metrics={metrics}
              isSelected={selected?.row === row && selected.col === col}
              cameBy={hasCome ? lastMove : undefined}
            />
          );
        }),
      )}
      <View style={styles.edge} />
    </View>
  );
}

/** The place of something that lies on a point. */
const placeOf = (
  { insetX, insetY, gap, gapY }: BoardMetrics,
  row: number,
  col: number,
  width: number,
  height = width,
) => ({
  left: insetX + col * gap - width / 2,
  top: insetY + row * gapY - height / 2,
  width,
  height,
});

function Lines({ metrics }: { metrics: BoardMetrics }) {
  const { gap, gapY, insetX, insetY, boardW, boardH } = metrics;
  // Counts the points row by row, nine to a row: index 67 is column 4 (67 % 9) of row 7. All the
  // dots are joined into one path, so they make a single shape.
  const dots = Array.from({ length: 90 }, (_, index) =>
    disc(insetX + (index % 9) * gap, insetY + Math.floor(index / 9) * gapY, 2),
  );
  const shapes = [
    ...(chessLines(metrics) as Shape[]),
    { d: dots.join(''), fill: given('#3a2210'), opacity: 0.5 },
  ];
  return <Drawing shapes={shapes} width={boardW} height={boardH} style={styles.lines} />;
}

/**
 * Rows and columns count from 0 in the code but from 1 in speech: row 9, column 0 is read as
 * 第10行第1列.
 */
const pointName = (row: number, col: number) => `第${row + 1}行第${col + 1}列`;
const pieceName = (code: string) => `${isRedPiece(code) ? '红' : '黑'}${PIECE_GLYPHS[code]}`;

/** A move that was just played, for those who don't see it. */
export function moveName(board: ChessBoard, { fromRow, fromCol, toRow, toCol }: ChessMove) {
  // The piece is looked up where the move ends, so `board` must be the one after the move. On the
  // board before it, that point would be empty or hold the piece about to be taken.
  const piece = pieceName(pieceAt(board, toRow, toCol));
  return `${piece}，${pointName(fromRow, fromCol)}到${pointName(toRow, toCol)}`;
}

interface OnPoint {
  row: number;
  col: number;
  code: string;
  metrics: BoardMetrics;
  isSelected: boolean;
}

interface TargetProps extends OnPoint {
  /** The selected piece may go here. */
  isOpen: boolean;
  onPress: (row: number, col: number) => void;
}

/**
 * A point of the board: takes its touches, and says what stands there. There are 90, so a move must
 * not draw all of them again.
 */
const Target = memo(function Target(props: TargetProps) {
  const { row, col, code, metrics, isSelected, isOpen, onPress } = props;
  // The parts that don't apply are `false` and are filtered out before the rest is joined, so no
  // stray commas are read.
  const words = [
    pointName(row, col),
    code ? pieceName(code) : '空',
    isSelected && '已选中',
    isOpen && '可走',
  ];
  // A target is one gap wide and one `gapY` high around its point, so neighbours meet without
  // overlapping. The mark for an open point lies under the piece, so on an occupied point it must
  // be wider than the piece to be seen: 37.8 around a piece of 30.
  return (
    <Pressable
      role="button"
      aria-label={words.filter(Boolean).join('，')}
      onPress={() => onPress(row, col)}
      style={[styles.target, placeOf(metrics, row, col, metrics.gap, metrics.gapY)]}
    >
      {isOpen && <View style={[styles.open, code !== '' && takenRing(metrics.pieceSize)]} />}
    </Pressable>
  );
});

/** Around a piece that may be taken. */
const takenRing = (pieceSize: number) => ({
  width: pieceSize * 1.26,
  height: pieceSize * 1.26,
  backgroundColor: 'transparent',
  borderWidth: 2,
});

interface PieceProps extends OnPoint {
  /** The move that has just brought it here. */
  cameBy?: ChessMove;
}

const Piece = memo(function Piece(props: PieceProps) {
  const { row, col, code, metrics, isSelected: selected, cameBy } = props;
  // With gaps of 43 and 45, insets of 22 and 29 and a size of 30, the piece on row 7, column 4 has
  // its middle at 194, 344 and its corner at 179, 329.
  const { pieceSize: size, glyphSize, gap, gapY } = metrics;
  const side = isRedPiece(code) ? 'red' : 'black';
  const shapes = chessPiece(PIECE_GLYPHS[code], side, size, { selected, glyphSize }) as Shape[];
  // The piece is laid out on its new point at once and only starts displaced by the way it came.
  // From column 7 to column 4 of the same row, with a gap of 43, x starts at 129 and y at 0.
  // Without `cameBy` there is no displacement.
  const from = cameBy && {
    x: (cameBy.fromCol - col) * gap,
    y: (cameBy.fromRow - row) * gapY,
  };
  return (
    <Motion
      from={from}
      to={{}}
      ms={200}
      style={[styles.piece, placeOf(metrics, row, col, size), cameBy && styles.moving]}
    >
      <Drawing shapes={shapes} width={size} height={size} room={size * 0.15} isCentred />
    </Motion>
  );
});

/**
 * The piece that moves has `zIndex` 1, so it slides over the others, and the edge has 2, so it
 * stays on top of that piece too.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: 14, overflow: 'hidden', backgroundColor: given('#f3d6a2') },
  lines: { position: 'absolute' },
  target: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  open: {
    width: 12,
    height: 12,
    borderRadius: 999,
    ...given({ backgroundColor: '#b52e24', borderColor: '#b52e24' }),
    opacity: 0.55,
  },
  hint: {
    position: 'absolute',
    borderRadius: 6,
    borderWidth: 2,
    ...given({ borderColor: 'rgba(192,57,43,0.72)', backgroundColor: 'rgba(192,57,43,0.1)' }),
    pointerEvents: 'none',
  },
  piece: { position: 'absolute', pointerEvents: 'none' },
  moving: { zIndex: 1 },
  edge: {
    ...StyleSheet.absoluteFill,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: given('#b98a55'),
    pointerEvents: 'none',
    zIndex: 2,
  },
});
